import { chooseFiles } from './pictures.web';
import type { VideoFile } from './videos';

export async function chooseVideo(attributes?: { capture: string }): Promise<VideoFile> {
  const [file] = await chooseFiles({ accept: 'video/*', ...attributes });
  const { name, type } = file!;
  // Choosers also offer all other files.
  if (!type.startsWith('video/')) throw new Error(`no video: ${type}`);
  return { path: URL.createObjectURL(file!), mime: type, name };
}
