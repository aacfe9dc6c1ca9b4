/*
 * Lays out the typing, resending and confirming of a one-time code. Code and channel live in
 * `entry`, which the caller's hook provides; the form only wires it to the boxes, the resend part
 * and the button. When the screen has focus and no channel is chosen, the form opens the channel
 * sheet by itself, and the answer goes to `entry.choose`. The same sheet opens again when the
 * channel's name is pressed.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { Text } from '../components/Text';
import type { TextInputHandle } from '../components/TextInput';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { openSheet } from '../core/routing/sheets';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { offeredChannels, type CodeChannelFlags } from './codeChannels';
import { OTPInput } from './OTPInput';
import { PageTitle } from './PageTitle';
import { ResendCode } from './ResendCode';
import { CODE_LENGTH, type CodeEntry } from './useCodeEntry';

interface CodeFormProps {
  title?: string;
  line?: string;
  /**
   * Shared by the boxes, `ResendCode` and the confirm button, so all of them have to get the same
   * entry.
   */
  entry: CodeEntry;
  /** Where nothing is known, both channels are offered. */
  channels?: CodeChannelFlags;
  /** Between the boxes. */
  gap?: number;
  /** Stands under the heading. */
  children?: ReactNode;
}

/** Asks how the code is to come, and takes it. */
export function CodeForm({
  title = strings('Confirm phone number'),
  line = strings('You need to enter a 4-digit code that we sent to your phone number'),
  entry,
  channels,
  gap,
  children,
}: CodeFormProps) {
  const field = useRef<TextInputHandle>(null);

  // Passes only the offered channels to the sheet and waits until it answers. Focus comes last, so
  // the keyboard is not called up while the sheet is still open; `?.` covers a form that has been
  // unmounted in the meantime.
  const askChannel = async () => {
    const offered = offeredChannels(channels);
    const answer = await openSheet('code-channels-sheet', {
      showSms: offered.includes('sms'),
      showWhatsapp: offered.includes('whatsapp'),
    });
    entry.choose(answer);
    field.current?.focus();
  };

  const isFocused = useIsFocused();
  // As an effect event this reads the latest `entry` and `channels` without making them
  // dependencies. Listed as such, a changed entry would run the effect again and could open the
  // sheet a second time while no channel is chosen.
  const askFirst = useEffectEvent(() => {
    if (!entry.channel) askChannel();
  });
  // Runs when focus changes: coming back to the screen without a channel asks again, coming back
  // with one does nothing.
  useEffect(() => {
    if (isFocused) askFirst();
  }, [isFocused]);

  return (
    <View style={styles.form}>
      <PageTitle text={title} line={line} />
      {children}
      <View style={styles.channel}>
        <Text style={styles.text}>{strings('Code will be send by')} </Text>
        <Touchable small onPress={askChannel}>
          <Text style={[styles.text, styles.channelName]}>{entry.channelName}</Text>
        </Touchable>
      </View>
      <OTPInput
        ref={field}
        value={entry.code}
        onChange={entry.type}
        length={CODE_LENGTH}
        gap={gap}
      />
      <ResendCode entry={entry} />
      <PrimaryButton title={strings('Confirm')} onPress={entry.confirm} loading={entry.checking} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', gap: 24 },
  channel: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  text: { fontFamily: myfonts.Regular, fontSize: 14, lineHeight: 24, color: myColors.textPrimary },
  channelName: { textDecorationLine: 'underline', color: myColors.primary },
});
