import { StackActions } from '@react-navigation/native';
import type { PageName, Params } from './params';

type Arguments<Name extends PageName> = undefined extends Params[Name]
  ? [params?: Params[Name]]
  : [params: Params[Name]];

// The library's own take any name and any parameters.
export const push = <Name extends PageName>(name: Name, ...[params]: Arguments<Name>) =>
  StackActions.push(name, params as object | undefined);

export const replace = <Name extends PageName>(name: Name, ...[params]: Arguments<Name>) =>
  StackActions.replace(name, params as object | undefined);
