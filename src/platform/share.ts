import { Share } from 'react-native';

export type ShareContent = {
  title?: string;
  message?: string;
  /** An address, or a picture as its file or data address. */
  url?: string;
};

/** Completes when the share sheet has closed: true when the content was shared. */
export const share = async ({ title, message, url }: ShareContent): Promise<boolean> => {
  const content = url ? { title, message, url } : { title, message: message ?? '' };
  const { action } = await Share.share(content, { dialogTitle: title });
  return action === Share.sharedAction;
};
