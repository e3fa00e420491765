import type { FormFile } from './formFile';

export const appendFile = async (
  form: FormData,
  name: string,
  { uri, fileName, mimeType }: FormFile,
) => {
  const content = await (await fetch(uri)).blob();
  form.append(name, new File([content], fileName, { type: mimeType }));
};
