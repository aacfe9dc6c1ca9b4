/*
 * Records one video and hands it to the form that opened the page, through the callback in the
 * route parameters. The camera is mounted only while the page has focus. Its recorder arrives
 * through onReady, its result or failure goes to onEnd, and the page then passes the video on and
 * closes, or shows an error and stays.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '../components/buttons/BackButton';
import { Button } from '../components/buttons/Button';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useClosePage } from '../core/routing/useClosePage';
import { textStyles } from '../core/theme/textStyles';
import { defultStyles, myColors } from '../core/theme/Theme';
import { isCancelled } from '../platform/pictures';
import type { DeviceFile } from '../platform/uploadFile';
import { VideoCamera, type VideoRecorder } from '../platform/VideoCamera';

/**
 * Both limits go to the camera; the size comes to 10,485,760 bytes.
 */
const LIMITS = { seconds: 30, bytes: 10 * 1024 * 1024 };

/** Gives a form the video that is recorded here. */
export function RecordVideo({ navigation, route }: ScreenProps<'RecordVideo'>) {
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const close = useClosePage();

  // Focus is asked of the navigation object at the moment the recording ends. The isFocused value
  // above belongs to the render in which the recording began and would be out of date here.
  const finish: RecorderProps['onEnd'] = (video) => {
    // Leaving the page ends a recording, too, and then nobody wants it.
    if (!navigation.isFocused()) return;
    if (!video) return showError(strings('Nothing was recorded'));
    route.params.onRecorded(video);
    close();
  };

  return (
    <View style={defultStyles.container}>
      <View style={[styles.back, { top: top + 8 }]}>
        <BackButton navigation={navigation} />
      </View>
      {isFocused && <Recorder onEnd={finish} />}
    </View>
  );
}

interface RecorderProps {
  /** Gets nothing when nothing was recorded. */
  onEnd: (video?: DeviceFile) => void;
}

/** The camera, and the button that starts and stops it. */
function Recorder({ onEnd }: RecorderProps) {
  // Empty until the camera reports ready, and there is no button before that.
  const [camera, setCamera] = useState<VideoRecorder>();
  // The promise of record() lasts as long as the recording, so the busy flag also tells which
  // button to show. Stopping delivers no video itself; that comes from this pending call.
  const [record, isRecording] = useBusy(async () => {
    try {
      onEnd(await camera?.record());
    } catch (error) {
      // A cancelled recording ends silently, while other failures reach the page as an end without
      // a video.
      if (!isCancelled(error)) onEnd();
    }
  });

  return (
    <>
      <VideoCamera limits={LIMITS} onReady={setCamera} />
      {camera && (
        <Button
          title={strings(isRecording ? 'Stop Recording' : 'Start Recording')}
          onPress={isRecording ? camera.stop : record}
          style={styles.button}
          titleStyle={textStyles.button}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', start: 16, zIndex: 1 },
  button: {
    position: 'absolute',
    start: 0,
    end: 0,
    // Above the tab bar.
    bottom: 140,
    height: 52,
    backgroundColor: myColors.red2,
  },
});
