import ImagePicker from 'react-native-image-crop-picker';

import type { DeviceFile } from './uploadFile';

export const nameIn = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** A video from the gallery; rejects when the customer cancels, as with pictures. */
export async function chooseVideo(): Promise<DeviceFile> {
  const { path, mime } = await ImagePicker.openPicker({ mediaType: 'video' });
  return { path, mime, name: nameIn(path) };
}
