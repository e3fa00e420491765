import { File } from 'expo-file-system';

export type FormFile = { uri: string; fileName: string; mimeType: string };

/** Adds a file of this phone to a form that is to be sent. */
export const appendFile = async (
  form: FormData,
  name: string,
  { uri, fileName, mimeType }: FormFile,
) => {
  const file = new File(uri);
  // What the phone's `fetch` reads of a part.
  const part = { name: fileName, type: mimeType, bytes: () => file.bytes() };
  form.append(name, part as unknown as Blob);
};
