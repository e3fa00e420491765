import { GraphQLError } from 'graphql';

type Code =
  | 'AU0001'
  | 'AU0002'
  | 'CP0001'
  | 'CF0001'
  | 'SP0001'
  | 'SP0002'
  | 'SP0003'
  | 'SP0004'
  | 'SP0005'
  | 'QA0002'
  | 'QA0003';

/** What the server answers to a request that breaks a rule. Any other error is a fault of the server. */
export class Refusal extends GraphQLError {
  constructor(message: string, code: Code = 'CF0001') {
    super(message, { extensions: { code } });
  }
}
