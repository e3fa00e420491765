/*
 * Sends a pageview when a step of the editor mounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';

/** Reports that a step has been opened. */
export const useEditorVisit = (step: 'text' | 'emotion' | 'days', fromPage = '') => {
  const report = useEffectEvent(() =>
    track(EventKey.KINLOG_DIARY_INPUT_PAGEVIEW, {
      previous_screen: fromPage,
      current_screen: step,
    }),
  );
  // Runs on mount alone: a later change of step or fromPage sends nothing.
  useEffect(() => report(), []);
};
