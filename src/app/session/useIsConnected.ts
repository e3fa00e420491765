import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { useCouple } from './useCouple';

/** Whether there is a partner, who has not left. */
export const useIsConnected = () =>
  useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple()).status === 'CONNECTED';
