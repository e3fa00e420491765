import { createElement } from 'react';
import { Alert } from './alert';
import { permission } from './permission';
import type { PhotoPermission, PhotoUse, PickedPhoto } from './photoLibrary';
import { showLayer } from './standIn/layers';
import { words } from './standIn/words';

const QUALITY = 0.5;
/** Three pixels for each unit of the widest screen. */
const LARGEST_SIDE = 1290;

const question = permission('photosPermission', {
  title: words.mayUsePhotos,
  refuse: words.refuse,
  allow: words.allow,
});

const chooseFile = () =>
  new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.hidden = true;
    const settle = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', settle);
    input.addEventListener('cancel', settle);
    document.body.append(input);
    input.click();
  });

const open = async (uri: string) => {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  return picture;
};

/** The browser's own picker can't crop. */
const crop = async (picture: HTMLImageElement) => {
  const { CropSheet } = await import('./standIn/CropSheet');
  const part = await new Promise<{ left: number; top: number; side: number } | undefined>(
    (resolve) =>
      showLayer((close) =>
        createElement(CropSheet, {
          picture,
          onClose(chosen) {
            close();
            resolve(chosen);
          },
        }),
      ),
  );
  if (!part) return undefined;
  const { left, top, side } = part;
  const canvas = document.createElement('canvas');
  canvas.width = Math.min(Math.round(side), LARGEST_SIDE);
  canvas.height = canvas.width;
  const pen = canvas.getContext('2d');
  if (!pen) return undefined;
  // What is transparent would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(picture, left, top, side, side, 0, 0, canvas.width, canvas.height);
  return new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', QUALITY));
};

export const photoLibrary = {
  /** To save a photo, a browser asks nobody. */
  getPermission: async (use: PhotoUse): Promise<PhotoPermission> =>
    use === 'save' ? 'granted' : question.get(),
  requestPermission: async (use: PhotoUse): Promise<PhotoPermission> =>
    use === 'save' ? 'granted' : question.request(),
  openSettings: () => question.openSettings(words.photos),

  async pick(): Promise<PickedPhoto | undefined> {
    const file = await chooseFile();
    if (!file) return undefined;
    const uri = URL.createObjectURL(file);
    try {
      const picture = await open(uri).catch(() => {
        Alert.alert(words.noPicture);
      });
      const photo = picture && (await crop(picture));
      return photo ? { uri: URL.createObjectURL(photo), mimeType: photo.type } : undefined;
    } finally {
      URL.revokeObjectURL(uri);
    }
  },

  async save(url: string, fileName: string): Promise<void> {
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`No photo there: ${answer.status}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await answer.blob());
    link.download = fileName;
    link.click();
    // The browser reads it only after this.
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
};
