import { useEffect } from 'react';
import { notificationService } from '#/app/notifications/notificationService';
import { triggerNotificationService } from '#/app/notifications/triggerNotificationService';

/** For reminders that come or are pressed while no page is there. */
export const listenInBackground = () =>
  notificationService.onBackgroundEvent(
    triggerNotificationService.handleBackgroundTriggerNotification,
  );

/** For those of somebody who is signed in. */
export const useReminders = () =>
  useEffect(() => {
    triggerNotificationService.handleInitialTriggerNotification();
    const unsubscribe = notificationService.onForegroundEvent(
      triggerNotificationService.handleForegroundTriggerNotification,
    );
    return () => {
      unsubscribe();
    };
  }, []);
