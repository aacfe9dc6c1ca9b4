/*
 * Lets customers add, replace or delete the video of their ad. The video itself belongs to the
 * parent: picking and deleting both go through onChange, and the new value comes back as a prop.
 * Only whether the picker is open is kept here.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButtonDarvo } from '../components/buttons/CustomButtonDarvo';
import { SectionHeaderRightIcon } from '../components/headers/SectionHeaderRightIcon';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import type { DeviceFile } from '../platform/uploadFile';
import { VideoPlayer } from '../platform/VideoPlayer';
import { VideoPickerModal } from './VideoPickerModal';

interface AdVideoProps {
  value?: DeviceFile;
  /**
   * Called without a video when the present one is deleted.
   */
  onChange: (video?: DeviceFile) => void;
}

/** The one video of an ad, in its form. */
export function AdVideo({ value: video, onChange }: AdVideoProps) {
  const [isPicking, setIsPicking] = useState(false);
  // Screens below others in a stack stay mounted, so without this the video would play on after
  // customers move to the next step.
  const isFocused = useIsFocused();
  const title = strings('Product video');

  // With no video, the icon name is undefined, the player is left out and the button offers to add
  // one. With a video, the header gets its delete icon and the same button offers to update it,
  // and what is picked then replaces the old file.
  return (
    <View style={styles.section}>
      <SectionHeaderRightIcon
        title={title}
        titleStyle={styles.title}
        iconSvgName={video && 'Delete'}
        iconLabel={strings('Delete the video')}
        onPress={() => onChange(undefined)}
      />
      {video && (
        <View style={styles.player}>
          <VideoPlayer path={video.path} title={title} isPaused={!isFocused} />
        </View>
      )}
      <CustomButtonDarvo
        opionalButton
        title={strings(video ? 'Update Video' : 'Add Video')}
        onPress={() => setIsPicking(true)}
        style={styles.button}
      />
      <VideoPickerModal
        isVisible={isPicking}
        onPicked={onChange}
        onClose={() => setIsPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { fontFamily: myfonts.Medium },
  player: { height: 300, backgroundColor: '#000000' },
  button: { width: 'auto', alignSelf: 'stretch' },
});
