import { z } from 'zod';
import { create } from 'zustand';
import { SERVER } from './server';

const schema = z.object({
  flags: z.record(z.string(), z.boolean()).catch({}),
  experiments: z.record(z.string(), z.string()).catch({}),
  remoteConfig: z.record(z.string(), z.unknown()).catch({}),
  consent: z.enum(['NOT_REQUIRED', 'REQUIRED', 'OBTAINED']).catch('NOT_REQUIRED'),
  ads: z.enum(['load', 'fail', 'failToShow']).catch('load'),
  update: z.object({ label: z.string(), isMandatory: z.boolean() }).optional().catch(undefined),
});
export type PhoneSettings = z.infer<typeof schema>;

/** What the outside services answer on this phone: the server's settings file, read once. */
export const useSettings = create<PhoneSettings & { isLoaded: boolean }>(() => ({
  ...schema.parse({}),
  isLoaded: false,
}));

export const settingsRead: Promise<PhoneSettings> = (async () => {
  try {
    const answer = await fetch(`${SERVER}/settings`);
    useSettings.setState({ ...schema.parse(await answer.json()), isLoaded: true });
  } catch {
    // The defaults stay.
  }
  return useSettings.getState();
})();
