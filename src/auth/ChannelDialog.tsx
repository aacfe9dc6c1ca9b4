/*
 * Shows a dialog with the channels a code can be sent by and hands the pressed one to the caller.
 * It keeps no state of its own: visibility, the flags and the current choice come in as props, and
 * changes go out through `onClose` and `onChoose`. While the flags load, a loader takes the place
 * of the buttons; afterwards `offeredChannels` decides which buttons appear.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../components/buttons/Button';
import { Loader } from '../components/lists/Loader';
import { Dialog } from '../components/modals/Dialog';
import { PictureButton } from '../components/PictureButton';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { Answer } from '../core/requests/useAnswer';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { offeredChannels, type CodeChannel, type CodeChannelFlags } from './codeChannels';

interface ChannelDialogProps {
  isVisible: boolean;
  channels: Answer<CodeChannelFlags>;
  /**
   * Undefined until a channel is picked; SMS then gets the marked border, though no button counts
   * as selected.
   */
  chosen?: CodeChannel;
  onChoose: (channel: CodeChannel) => void;
  onClose: () => void;
}

/**
 * Needs an entry for each channel, because `titles[channel]` is read without a fallback.
 */
const titles = { sms: 'SMS', whatsapp: 'WhatsApp' } as const;

/** Asks by which way the code that resets a password is to come. */
export function ChannelDialog({
  isVisible,
  channels,
  chosen,
  onChoose,
  onClose,
}: ChannelDialogProps) {
  // Closes first and reports second, so the caller's `onClose` has run before `onChoose` does. The
  // cross calls `onClose` alone and leaves the earlier choice as it was.
  const choose = (channel: CodeChannel) => {
    onClose();
    onChoose(channel);
  };

  return (
    <Dialog
      isVisible={isVisible}
      label={strings('Send Code Via')}
      onClose={onClose}
      backdrop="rgba(0, 0, 0, 0.5)"
      style={styles.card}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {strings('Send Code Via')}
        </Text>
        <PictureButton
          source={PngImages.Close}
          label={strings('Close')}
          onPress={onClose}
          imageStyle={styles.close}
        />
      </View>
      {channels.loading ? (
        <View style={styles.wait}>
          <Loader closeOpacity />
        </View>
      ) : (
        offeredChannels(channels.data).map((channel) => (
          <Button
            key={channel}
            title={strings(titles[channel])}
            selected={channel === chosen}
            onPress={() => choose(channel)}
            style={[styles.option, channel === (chosen ?? 'sms') && styles.marked]}
            titleStyle={styles.optionTitle}
          />
        ))
      )}
    </Dialog>
  );
}

/**
 * The waiting area is as tall as two options with the card's gap between them, 52 + 12 + 52 = 116,
 * so the card need not change its height when two channels arrive.
 */
const styles = StyleSheet.create({
  card: {
    width: screenWidth - 32,
    gap: 12,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontFamily: myfonts.Medium, fontSize: 18, color: '#171717' },
  close: { width: 12, height: 12 },
  wait: { height: 116 },
  option: { height: 52, borderWidth: 1, borderColor: '#E5E5E5', borderRadius: 8 },
  marked: { borderColor: '#0A4C26' },
  optionTitle: { fontFamily: myfonts.Regular, fontSize: 16, color: '#171717' },
});
