import type { PickedPicture, PictureOptions } from './pictures';
import type { DeviceFile } from './uploadFile';

/** The browser asks for the camera itself. */
export const askForCamera = async () => true;

const CANCELLED = new Error('cancelled');
export const isCancelled = (error: unknown) => error === CANCELLED;

/** A file chooser stands in for the gallery, and on phones the camera opens for `capture`. */
export function chooseFiles(
  attributes: { accept?: string; capture?: string; multiple?: boolean } = {},
) {
  const chooser = Object.assign(document.createElement('input'), {
    type: 'file',
    accept: 'image/*',
    ...attributes,
  });
  return new Promise<File[]>((chosen, cancelled) => {
    chooser.onchange = () => chosen([...chooser.files!]);
    chooser.oncancel = () => cancelled(CANCELLED);
    chooser.click();
  });
}

/** A file as it is. */
export async function chooseFile(attributes: {
  accept: string;
  capture?: string;
}): Promise<DeviceFile> {
  const [file] = await chooseFiles(attributes);
  const { name, type } = file!;
  // Choosers also offer all other files.
  const isAccepted = attributes.accept
    .split(',')
    .some((accepted) => type.startsWith(accepted.replace('*', '')));
  if (!isAccepted) throw new Error(`not accepted: ${type}`);
  return { path: URL.createObjectURL(file!), mime: type, name };
}

/** Cuts the middle out of a picture when it is cropped; otherwise it is only made smaller. */
async function prepare(file: File, { cropping, size }: PictureOptions): Promise<PickedPicture> {
  const picture = await createImageBitmap(file);
  const { width, height } = size ?? picture;
  const scales = [width / picture.width, height / picture.height];
  const scale = cropping ? Math.max(...scales) : Math.min(1, ...scales);
  const drawn = { width: picture.width * scale, height: picture.height * scale };

  const canvas = document.createElement('canvas');
  Object.assign(canvas, cropping ? { width, height } : drawn);
  canvas
    .getContext('2d')!
    .drawImage(
      picture,
      (canvas.width - drawn.width) / 2,
      (canvas.height - drawn.height) / 2,
      drawn.width,
      drawn.height,
    );
  const path = canvas.toDataURL('image/jpeg', 0.9);
  return { path, mime: 'image/jpeg', data: path.slice(path.indexOf(',') + 1) };
}

export const takePicture = async (options: PictureOptions) =>
  prepare((await chooseFiles({ capture: 'environment' }))[0]!, options);

export const choosePicture = async (options: PictureOptions) =>
  prepare((await chooseFiles())[0]!, options);

export const choosePictures = async (options: PictureOptions) => {
  const files = await chooseFiles({ multiple: true });
  return Promise.all(files.map((file) => prepare(file, options)));
};
