import { flag, record } from '../core/requests/readers';

/** The ways by which a one-time code can come. */
export type CodeChannel = 'sms' | 'whatsapp';

/** Those that a country, or a new account, allows. */
export interface CodeChannelFlags {
  sms_otp?: boolean;
  whatsapp_otp?: boolean;
}
export const CodeChannelFlags = record<CodeChannelFlags>({ sms_otp: flag, whatsapp_otp: flag });

/** Where none is known to work, both are offered: otherwise no code could be asked for. */
export function offeredChannels({ sms_otp, whatsapp_otp }: CodeChannelFlags = {}): CodeChannel[] {
  const allowed: CodeChannel[] = [];
  if (sms_otp) allowed.push('sms');
  if (whatsapp_otp) allowed.push('whatsapp');
  return allowed.length ? allowed : ['sms', 'whatsapp'];
}
