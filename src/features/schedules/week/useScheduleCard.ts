import { useState } from 'react';
import type { Schedule } from '#/features/schedules/useSchedules';

/** The schedule whose card is open. It follows the partner's changes, and stays while the card fades out. */
export const useScheduleCard = (schedules: readonly Schedule[] | undefined) => {
  const [card, setCard] = useState<{ schedule: Schedule; isOpen: boolean }>();
  const present = schedules?.find(({ id }) => id === card?.schedule.id);
  return {
    schedule: present ?? card?.schedule,
    isOpen: Boolean(card?.isOpen && present),
    open: (schedule: Schedule) => setCard({ schedule, isOpen: true }),
    close: () => setCard(card && { ...card, isOpen: false }),
  };
};
