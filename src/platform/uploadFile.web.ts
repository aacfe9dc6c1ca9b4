import type { PickedPicture } from './pictures';

/** Browsers send a file only as a file object; a path there is a data: or blob: address. */
export async function uploadFile(path: string, mime: string, name: string): Promise<object> {
  const contents = await (await fetch(path)).arrayBuffer();
  return new File([contents], name, { type: mime });
}

/** The path says nothing of a name here. */
export const uploadPicture = ({ path, mime = 'image/jpeg' }: PickedPicture) =>
  uploadFile(path, mime, mime.replace('image/', 'picture.'));
