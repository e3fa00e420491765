import { showActionSheet } from './actionSheet';
import { clipboard } from './clipboard';
import type { ShareContent } from './share';
import { words } from './standIn/words';

const download = (url: string, title = 'Pairlo') => {
  const link = document.createElement('a');
  link.href = url;
  link.download = title;
  link.click();
};

const isPicture = (url?: string) => /^(data|blob):/.test(url ?? '');

const shareWithSystem = async ({ title, message, url }: ShareContent) => {
  if (!url || !isPicture(url)) return navigator.share({ title, text: message, url });
  const picture = await (await fetch(url)).blob();
  const name = `${title ?? 'Pairlo'}.${picture.type.split('/')[1]}`;
  const files = [new File([picture], name, { type: picture.type })];
  if (!navigator.canShare?.({ files })) return download(url, title);
  return navigator.share({ title, text: message, files });
};

const shareHere = ({ title, message, url }: ShareContent) =>
  new Promise<boolean>((resolve) =>
    showActionSheet(
      {
        title: title ?? words.share,
        message: message ?? (isPicture(url) ? undefined : url),
        options: [isPicture(url) ? words.savePicture : words.copy, words.cancel],
        cancelButtonIndex: 1,
      },
      async (index) => {
        if (index === 0 && url && isPicture(url)) download(url, title);
        else if (index === 0) await clipboard.copy([message, url].filter(Boolean).join('\n'));
        resolve(index === 0);
      },
    ),
  );

export const share = async (content: ShareContent): Promise<boolean> => {
  if (!navigator.share) return shareHere(content);
  try {
    await shareWithSystem(content);
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
};
