import { appState } from './appState';
import { phoneStorage } from './phoneStorage';
import { push } from './push';
import { showBanner } from './standIn/banner';

export type LocalNotification = {
  id: string;
  title?: string;
  body?: string;
  android?: { channelId: string; pressAction?: { id: string } };
  ios?: Record<string, unknown>;
  data?: Record<string, string>;
};

export const ChannelImportance = { HIGH: 'HIGH', DEFAULT: 'DEFAULT' } as const;
export const RepeatFrequency = { NONE: 'NONE', DAILY: 'DAILY' } as const;
export const NotificationEventType = {
  DELIVERED: 'DELIVERED',
  PRESS: 'PRESS',
  ACTION_PRESS: 'ACTION_PRESS',
} as const;

type ValueOf<Table> = Table[keyof Table];
export type NotificationTrigger = {
  /** Milliseconds since the epoch. */
  timestamp: number;
  repeatFrequency: ValueOf<typeof RepeatFrequency>;
};
export type PlannedNotification = { notification: LocalNotification; trigger: NotificationTrigger };
export type NotificationEvent = {
  type: ValueOf<typeof NotificationEventType>;
  detail: { notification?: LocalNotification & { remote?: unknown } };
};
type Handler = (event: NotificationEvent) => unknown;

const PLANNED = 'plannedNotifications';
const DAY = 86_400_000;

const foregroundHandlers = new Set<Handler>();
let backgroundHandler: Handler | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const isPlanned = (one: Partial<PlannedNotification> | null) =>
  typeof one?.notification?.id === 'string' && typeof one.trigger?.timestamp === 'number';

/** Read as the app starts, so a damaged list counts as what is left of it. */
const getPlanned = (): PlannedNotification[] => {
  try {
    return JSON.parse(phoneStorage.getString(PLANNED) ?? '[]').filter(isPlanned);
  } catch {
    return [];
  }
};

const setPlanned = (planned: PlannedNotification[]) => {
  phoneStorage.set(PLANNED, JSON.stringify(planned));
  wait();
};

const tell = (type: NotificationEvent['type'], notification: LocalNotification) => {
  const event = { type, detail: { notification } };
  if (appState.current !== 'active') backgroundHandler?.(event);
  else for (const handler of [...foregroundHandlers]) handler(event);
};

const display = async (notification: LocalNotification) => {
  if ((await push.getPermission()) !== 'granted') return;
  const { id, title, body } = notification;
  showBanner({ id, title, body, onPress: () => tell('PRESS', notification) });
  tell('DELIVERED', notification);
};

const deliver = () => {
  const now = Date.now();
  const planned = getPlanned();
  const due = planned.filter(({ trigger }) => trigger.timestamp <= now);
  if (due.length) {
    const again = due
      .filter(({ trigger }) => trigger.repeatFrequency === 'DAILY')
      .map(({ notification, trigger }) => {
        const days = Math.floor((now - trigger.timestamp) / DAY) + 1;
        return { notification, trigger: { ...trigger, timestamp: trigger.timestamp + days * DAY } };
      });
    setPlanned([...planned.filter((one) => !due.includes(one)), ...again]);
    for (const { notification } of due) display(notification);
  } else wait();
};

const wait = () => {
  clearTimeout(timer);
  const next = Math.min(...getPlanned().map(({ trigger }) => trigger.timestamp));
  // A timer can't be set further ahead than 24 days.
  if (next < Number.POSITIVE_INFINITY)
    timer = setTimeout(deliver, Math.min(Math.max(next - Date.now(), 0), DAY));
};
wait();

/** The phone's scheduler: one planned notification for each id. */
export const localNotifications = {
  async createChannel(_channel: {
    id: string;
    name: string;
    importance: ValueOf<typeof ChannelImportance>;
  }): Promise<void> {},

  async display(notification: LocalNotification): Promise<void> {
    await display(notification);
  },

  async schedule(notification: LocalNotification, trigger: NotificationTrigger): Promise<string> {
    const others = getPlanned().filter((planned) => planned.notification.id !== notification.id);
    setPlanned([...others, { notification, trigger }]);
    return notification.id;
  },

  getPlanned: async (): Promise<PlannedNotification[]> => getPlanned(),

  async cancel(id: string): Promise<void> {
    setPlanned(getPlanned().filter(({ notification }) => notification.id !== id));
  },

  async cancelAll(): Promise<void> {
    phoneStorage.remove(PLANNED);
    clearTimeout(timer);
  },

  /** The notification whose press launched the app: a browser launches none so. */
  getInitial: async (): Promise<{ notification: LocalNotification } | null> => null,

  onForegroundEvent(handler: Handler): () => void {
    foregroundHandlers.add(handler);
    return () => foregroundHandlers.delete(handler);
  },

  onBackgroundEvent(handler: Handler) {
    backgroundHandler = handler;
  },
};
