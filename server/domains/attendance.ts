import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {
  ConfigPayload: {
    attendancePebble: () => 3,
  },

  UserStatusNode: {
    isAttendanceAvailable: () => false,
  },
} satisfies Resolvers;
