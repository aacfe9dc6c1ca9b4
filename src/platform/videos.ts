import ImagePicker from 'react-native-image-crop-picker';

/** A file of the device, as `uploadFile` takes it. */
export interface VideoFile {
  path: string;
  mime: string;
  name: string;
}

export const nameIn = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** A video from the gallery; rejects when the customer cancels, as with pictures. */
export async function chooseVideo(): Promise<VideoFile> {
  const { path, mime } = await ImagePicker.openPicker({ mediaType: 'video' });
  return { path, mime, name: nameIn(path) };
}
