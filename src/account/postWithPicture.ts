import { ApiClient, type Fields } from '../core/requests/ApiClient';
import type { PickedPicture } from '../platform/pictures';
import { uploadPicture } from '../platform/uploadFile';

/** Sends fields, and the picture that may come with them. */
export const postWithPicture = async (path: string, fields: Fields, picture?: PickedPicture) =>
  picture
    ? ApiClient.post(path, { ...fields, image: await uploadPicture(picture) }, ApiClient.withFiles)
    : ApiClient.post(path, fields);
