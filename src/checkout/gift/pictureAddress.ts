import type { PickedPicture } from '../../platform/pictures';

/** Its contents, if they are known: the phone may have deleted its file by the time they are needed. */
export const pictureAddress = ({ path, mime = 'image/jpeg', data }: PickedPicture) =>
  data ? `data:${mime};base64,${data}` : path;
