import { onLink } from '#/platform/links';
import { localNotifications } from '#/platform/localNotifications';
import { notificationService } from './notificationService';
import { triggerNotificationService } from './triggerNotificationService';

const reminder = { id: '20300501', title: 'Picnic', body: 'Today', data: {} };

test('a reminder is rewritten in place', async () => {
  const date = new Date(Date.now() + 60_000);
  await notificationService.addTriggerNotification({ notificationDetail: reminder, date });
  const change = (notificationId: string) =>
    notificationService.updateTriggerNotification({
      newNotificationDetail: { title: '', body: 'Tomorrow' },
      notificationId,
      date,
    });
  await change(reminder.id);
  await expect(change('another')).rejects.toThrow('No notification found.');
  const planned = await notificationService.retrieveAllTriggerNotifications();
  expect(planned.map(({ notification }) => notification)).toEqual([
    { ...reminder, body: 'Tomorrow' },
  ]);
  await notificationService.cancelAllTriggerNotifications();
});

test('the reminder that launched the app opens its page once, however often somebody signs in', async () => {
  const opened: string[] = [];
  const unsubscribe = onLink((url) => opened.push(url));
  const notification = { ...reminder, data: { notificationType: 'TIME_CAPSULE' } };
  jest.spyOn(localNotifications, 'getInitial').mockResolvedValue({ notification });
  await triggerNotificationService.handleInitialTriggerNotification();
  await triggerNotificationService.handleInitialTriggerNotification();
  expect(opened).toEqual(['pairlo://memo']);
  unsubscribe();
});
