/** What the phone has recorded, for tests and for a look into it: `pairloPhone` in the console. */
export type PhoneRecord = {
  analytics: { service: string; call: string; values: unknown[] }[];
  crashes: {
    error: unknown;
    extra?: unknown;
    fingerprint?: string[];
    user?: { id?: string; coupleCode?: string; locale?: string };
    environment?: string;
    release?: string;
  }[];
  breadcrumbs: { category: string; data?: Record<string, unknown> }[];
};

const KEPT = 500;

declare global {
  var pairloPhone: PhoneRecord | undefined;
}

globalThis.pairloPhone ??= { analytics: [], crashes: [], breadcrumbs: [] };

export const record = <Kind extends keyof PhoneRecord>(
  kind: Kind,
  entry: PhoneRecord[Kind][number],
) => {
  const entries = globalThis.pairloPhone?.[kind] as (typeof entry)[] | undefined;
  entries?.push(entry);
  if (entries && entries.length > KEPT) entries.shift();
};
