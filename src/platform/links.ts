import { Linking, Platform } from 'react-native';
import { phoneStorage } from './phoneStorage';
import { SERVER } from './server';

type Listener = (url: string) => void;

const OWN_SCHEME = 'pairlo://';
const listeners = new Set<Listener>();

/** Opens an address with the system. One of the app's own comes back to the app. */
export const openLink = async (url: string): Promise<void> => {
  if (url.startsWith(OWN_SCHEME)) for (const listener of listeners) listener(url);
  else await Linking.openURL(url);
};

/** Links into the app that come while it runs. Gives the function that ends the subscription. */
export const onLink = (listener: Listener): (() => void) => {
  listeners.add(listener);
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => {
    listeners.delete(listener);
    subscription?.remove();
  };
};

export const getInitialLink = async (): Promise<string | null> =>
  (await Linking.getInitialURL()) ?? null;

const isInvitation = (url: string) => /\/invite(\?|$)/.test(url);

const LAUNCHING = 'launchingInvitation';
const launched = getInitialLink().then((url) => {
  if (url && isInvitation(url)) phoneStorage.set(LAUNCHING, url);
});

// Two phones in one browser are two names of this machine.
const PARTNER_HOST: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };

/** Where the partner's phone is, if this browser plays both. */
export const partnersOrigin = () => {
  if (Platform.OS !== 'web' || !PARTNER_HOST[location.hostname]) return undefined;
  const address = new URL(location.origin);
  address.hostname = PARTNER_HOST[address.hostname] ?? address.hostname;
  return address.origin;
};

export type SharedLink = {
  /** The web address that it leads to. */
  link: string;
  domainUriPrefix: string;
  android: { packageName: string };
  ios: { bundleId: string; appStoreId: string };
  analytics: { campaign: string; content: string };
  navigation: { forcedRedirectEnabled: boolean };
  /** What a chat shows below it. */
  social: { title: string; descriptionText: string; imageUrl: string };
};

export const invitationLinks = {
  /** The link to share: what opens the app on the partner's phone, which in the browser is the other name. */
  async shorten({ link: address }: SharedLink): Promise<string> {
    const path = `/invite${address.slice(address.indexOf('?'))}`;
    if (Platform.OS !== 'web') return OWN_SCHEME + path;
    const link = new URL(SERVER || location.origin);
    link.hostname = PARTNER_HOST[link.hostname] ?? link.hostname;
    return link.origin + path;
  },

  /** What `getInitial` will tell, once its guest has signed up. */
  getWaiting: (): string | undefined => phoneStorage.getString(LAUNCHING),

  /** The invitation that launched the app. It is told once, and waits for that through restarts. */
  async getInitial(): Promise<string | null> {
    await launched;
    const invitation = invitationLinks.getWaiting() ?? null;
    phoneStorage.remove(LAUNCHING);
    return invitation;
  },

  subscribe: (listener: Listener): (() => void) =>
    onLink((url) => {
      if (isInvitation(url)) listener(url);
    }),
};
