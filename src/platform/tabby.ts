/*
 * Hands Tabby's kit its public key; nothing is checked or kept here.
 */
import { Tabby } from 'tabby-react-native-sdk';

export const setTabbyKey = (publicKey: string) => Tabby.setApiKey(publicKey);
