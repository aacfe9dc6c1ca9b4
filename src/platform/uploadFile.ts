import type { PickedPicture } from './pictures';

/** A file that the customer has chosen, as `uploadFile` takes it. */
export interface DeviceFile {
  path: string;
  mime: string;
  name: string;
}

/** A file of the device as a field of a multipart request. */
export const uploadFile = async (path: string, mime: string, name: string): Promise<object> => ({
  uri: path,
  type: mime,
  name,
});

export const uploadPicture = ({ path, mime = 'image/jpeg' }: PickedPicture) =>
  uploadFile(path, mime, path.slice(path.lastIndexOf('/') + 1));
