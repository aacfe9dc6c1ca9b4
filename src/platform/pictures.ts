import { PermissionsAndroid, Platform } from 'react-native';
import ImagePicker, { type Image, type Options } from 'react-native-image-crop-picker';

import { strings } from '../core/localisation/Localization';

export interface PickedPicture {
  /** Its file on the phone. */
  path: string;
  mime?: string;
  /** Its contents in base64, unless it keeps its full size. */
  data?: string | null;
}

export interface PictureOptions {
  cropping: boolean;
  /** The size that it is cropped to, or made to fit into. */
  size?: { width: number; height: number };
}

const optionsFor = ({ cropping, size }: PictureOptions) =>
  ({
    mediaType: 'photo',
    // Twenty photos in full size would fill the memory.
    includeBase64: !!size,
    forceJpg: true,
    cropping,
    ...size,
    compressImageMaxWidth: size?.width,
    compressImageMaxHeight: size?.height,
  }) satisfies Options;

/** Whether the camera may be used. On iOS the picker asks by itself, and for the gallery too. */
export async function askForCamera() {
  if (Platform.OS !== 'android') return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA!, {
    title: strings('Kalvora App needs access to your camera '),
    message: strings('Kalvora App needs access to your camera so you can take awesome pictures.'),
    buttonNeutral: strings('Ask Me Later'),
    buttonNegative: strings('Cancel'),
    buttonPositive: strings('OK'),
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** Whether a choice failed because the customer left it, or may not look into the gallery. */
export const isCancelled = (error: unknown) =>
  /CANCELLED|PERMISSION/.test((error as { code?: string }).code ?? '');

/** A picture from the camera; rejects when the customer cancels, like the two below. */
export const takePicture = (options: PictureOptions): Promise<PickedPicture> =>
  ImagePicker.openCamera(optionsFor(options));

export const choosePicture = (options: PictureOptions): Promise<PickedPicture> =>
  ImagePicker.openPicker(optionsFor(options));

/** The gallery crops one picture only, so several are cropped one after the other. */
export async function choosePictures({ cropping, size }: PictureOptions): Promise<PickedPicture[]> {
  const chosen: Image[] = await ImagePicker.openPicker({
    ...optionsFor({ cropping: false, size }),
    multiple: true,
    maxFiles: 20,
  });
  if (!cropping) return chosen;
  const cropped: PickedPicture[] = [];
  for (const { path } of chosen) {
    cropped.push(await ImagePicker.openCropper({ mediaType: 'photo', path, ...size }));
  }
  return cropped;
}
