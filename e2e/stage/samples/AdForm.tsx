/*
 * Puts the video field of an ad in a two-screen stack, so that the recorder can open as a page of
 * its own beside the form.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { AdVideo } from '../../../src/market/AdVideo';
import { RecordVideo } from '../../../src/market/RecordVideo';
import type { DeviceFile } from '../../../src/platform/uploadFile';
import { Page } from './Page';

const Stack = createNativeStackNavigator();

function Form() {
  // Stays undefined until AdVideo reports a file through onChange; the choice lives as long as
  // Form stays mounted.
  const [video, setVideo] = useState<DeviceFile>();
  return (
    <Page>
      <AdVideo value={video} onChange={setVideo} />
    </Page>
  );
}

/** The video of an ad, and the page that records it. */
export const AdForm = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Form" component={Form} />
    <Stack.Screen name="RecordVideo" component={RecordVideo as never} />
  </Stack.Navigator>
);
