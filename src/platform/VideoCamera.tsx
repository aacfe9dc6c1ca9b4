import { Camera, CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import type { DeviceFile } from './uploadFile';
import { nameIn } from './videos';

export interface VideoLimits {
  seconds: number;
  bytes: number;
}

export interface VideoRecorder {
  /** Records until it is stopped or reaches a limit; rejects when nothing was recorded. */
  record: () => Promise<DeviceFile>;
  stop: () => void;
}

export interface VideoCameraProps {
  limits: VideoLimits;
  /** Gets what records once the camera can. */
  onReady: (recorder: VideoRecorder) => void;
}

/** What the camera sees. It asks for camera and microphone, and tells where a refusal can be undone. */
export function VideoCamera({ limits, onReady }: VideoCameraProps) {
  const camera = useRef<CameraView>(null);
  const [access, setAccess] = useState<Access>();

  useEffect(() => {
    askForAccess().then(setAccess);
  }, []);
  const askAgain = async () => {
    const { granted, canAskAgain } = await Camera.getCameraPermissionsAsync();
    if (granted || canAskAgain) setAccess(await askForAccess());
    else await Linking.openSettings();
  };

  if (access === 'refused') {
    return (
      <View style={styles.refused}>
        <LoadFailed text={strings('Kalvora may not use your camera')} onRetry={askAgain} />
      </View>
    );
  }
  return (
    access && (
      <CameraView
        ref={camera}
        mode="video"
        videoQuality="720p"
        videoBitrate={bitRate(limits)}
        mute={access === 'silent'}
        onCameraReady={() => onReady(recorderOf(camera.current!, limits))}
        style={styles.camera}
      />
    )
  );
}

/** Without the microphone, videos are silent. */
type Access = 'refused' | 'silent' | 'full';

async function askForAccess(): Promise<Access> {
  if (!(await Camera.requestCameraPermissionsAsync()).granted) return 'refused';
  return (await Camera.requestMicrophonePermissionsAsync()).granted ? 'full' : 'silent';
}

/** So low that a video lasts as long as it may before it is too big; the rest is for its sound. */
const bitRate = ({ seconds, bytes }: VideoLimits) => Math.floor((bytes * 8 * 0.85) / seconds);

const recorderOf = (camera: CameraView, { seconds, bytes }: VideoLimits): VideoRecorder => ({
  async record() {
    const video = await camera.recordAsync({
      maxDuration: seconds,
      maxFileSize: bytes,
      // iOS keeps to a bit rate only if it is told how to encode.
      codec: 'avc1',
    });
    if (!video) throw new Error('no camera');
    const name = nameIn(video.uri);
    return {
      path: video.uri,
      mime: name.endsWith('.mov') ? 'video/quicktime' : 'video/mp4',
      name,
    };
  },
  stop: () => camera.stopRecording(),
});

const styles = StyleSheet.create({
  camera: { flex: 1 },
  refused: { flex: 1, justifyContent: 'center' },
});
