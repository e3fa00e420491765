import { appState } from './appState';
import { permission } from './permission';
import { phoneStorage } from './phoneStorage';
import { openPushLine } from './pushLine';
import { showBanner } from './standIn/banner';
import { words } from './standIn/words';

export type PushMessage = {
  id: string;
  /** Texts only, as the server sends them; the notification's `title` and `body` are among them. */
  data: Record<string, string>;
};

type Listener<Value> = (value: Value) => void;

const listeners = {
  message: new Set<Listener<PushMessage>>(),
  opened: new Set<Listener<PushMessage>>(),
  tokenRefresh: new Set<Listener<string>>(),
  reconnect: new Set<Listener<number>>(),
};
let onBackgroundMessage: Listener<PushMessage> | undefined;
let stop: (() => void) | undefined;
let currentSession: string | undefined;

const subscribe =
  <Value>(set: Set<Listener<Value>>) =>
  (listener: Listener<Value>): (() => void) => {
    set.add(listener);
    return () => set.delete(listener);
  };

const tell = <Value>(set: Set<Listener<Value>>, value: Value) => {
  for (const listener of [...set]) listener(value);
};

const TOKEN = 'pushToken';

const notifications = permission('pushPermission', {
  title: words.mayNotify,
  refuse: words.refuse,
  allow: words.allow,
});

const receive = async (message: PushMessage) => {
  if (appState.current === 'active') return tell(listeners.message, message);
  onBackgroundMessage?.(message);
  const { title, body } = message.data;
  if ((title || body) && (await notifications.get()) === 'granted')
    showBanner({ id: message.id, title, body, onPress: () => tell(listeners.opened, message) });
};

export const push = {
  /** Whose pushes this phone gets: the stored session token, or nothing when signed out. */
  setSession(session: string | undefined) {
    if (session === currentSession) return;
    currentSession = session;
    stop?.();
    stop = session
      ? openPushLine(session, {
          receive,
          onReconnect: (silence) => tell(listeners.reconnect, silence),
        })
      : undefined;
  },

  async getToken(): Promise<string> {
    const known = phoneStorage.getString(TOKEN);
    if (known) return known;
    const token = `phone-${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
    phoneStorage.set(TOKEN, token);
    // The first one is no other token than before.
    if (known === '') tell(listeners.tokenRefresh, token);
    return token;
  },

  async deleteToken(): Promise<void> {
    phoneStorage.set(TOKEN, '');
  },

  requestPermission: notifications.request,
  getPermission: notifications.get,

  /** The app's page of the system settings, as far as notifications go. */
  openSettings: () => notifications.openSettings(words.notifications),

  /** A message that came while the app was in the foreground. */
  onMessage: subscribe(listeners.message),
  /** A press on the notification of a message. */
  onOpened: subscribe(listeners.opened),
  onTokenRefresh: subscribe(listeners.tokenRefresh),
  /** The phone listens again after a break of so many milliseconds, in which the app may have missed news. */
  onReconnect: subscribe(listeners.reconnect),
  /** One handler for messages that come in the background; a new one replaces it. */
  setBackgroundHandler(handler: Listener<PushMessage>) {
    onBackgroundMessage = handler;
  },
  /** The message whose notification launched the app: a browser launches none so. */
  getInitialMessage: async (): Promise<PushMessage | null> => null,
};
