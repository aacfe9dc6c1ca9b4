import { shareAsync } from 'expo-sharing';
import ReactNativeBlobUtil from 'react-native-blob-util';

const { fs } = ReactNativeBlobUtil;

/** Its path on the phone; in a browser its contents. */
export type PdfFile = string;

const TIME_OUT = 60_000;

/** Rejects when there was no such file, too. */
const remove = (path: string) => fs.unlink(path).catch(() => {});

/**
 * Saves a PDF in the app's own folder, which needs no permission, and rejects when the address answers
 * with anything else; the cause is its HTTP status. An earlier file of that name stays until the new one is complete.
 */
export async function downloadPdf(address: string, name: string): Promise<PdfFile> {
  const arriving = `${fs.dirs.CacheDir}/${name}-${Date.now()}.pdf`;
  const download = ReactNativeBlobUtil.config({ path: arriving }).fetch('GET', address);
  // The library's own limit ends with the first byte on Android.
  const timer = setTimeout(() => download.cancel(), TIME_OUT);
  try {
    const { status } = (await download).info();
    // Four letters hold three of the first 1,024 bytes, in which its mark stands.
    const start = atob((await fs.readFile(arriving, 'base64')).slice(0, 1368));
    if (status !== 200 || !start.includes('%PDF'))
      throw new Error(`no PDF, HTTP ${status}`, { cause: status });

    const path = `${fs.dirs.DocumentDir}/${name}.pdf`;
    await remove(path);
    await fs.mv(arriving, path);
    return path;
  } finally {
    clearTimeout(timer);
    await remove(arriving);
  }
}

export interface ShareOptions {
  /** Also names the file. */
  title: string;
  /** Shown with the file where the share sheet takes both. */
  message: string;
}

/** Opens the share sheet, and rejects when it can't. Leaving the sheet is no failure. */
export async function sharePdf(file: PdfFile, { title }: ShareOptions) {
  // Others get the file under the name that it has here.
  const named = `${fs.dirs.CacheDir}/${title}.pdf`;
  await remove(named);
  await fs.cp(file, named);
  await shareAsync(encodeURI(`file://${named}`), {
    dialogTitle: title,
    mimeType: 'application/pdf',
    UTI: 'com.adobe.pdf',
  });
}
