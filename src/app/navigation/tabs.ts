import { branch } from '#/app/routes/branch';

export const QnATabNavigator = branch(
  async () => (await import('#/features/questionList/QnATabNavigator')).QnATabNavigator,
);
export const CalendarStackNavigator = branch(
  async () => (await import('./CalendarStackNavigator')).CalendarStackNavigator,
);
export const SettingStackNavigator = branch(
  async () => (await import('./SettingStackNavigator')).SettingStackNavigator,
);
