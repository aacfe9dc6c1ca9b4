import { getDocumentAsync } from 'expo-document-picker';

import type { DeviceFile } from './uploadFile';

/** A paper from the phone, written or photographed; rejects when the customer cancels, as with pictures. */
export async function chooseDocument(): Promise<DeviceFile> {
  const { assets } = await getDocumentAsync({ type: ['image/*', 'application/pdf'] });
  const file = assets?.[0];
  if (!file) throw Object.assign(new Error('no document'), { code: 'CANCELLED' });
  return { path: file.uri, mime: file.mimeType ?? 'application/pdf', name: file.name };
}
