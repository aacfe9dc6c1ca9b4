import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChooseLocation } from '../components/buttons/ChooseLocation';
import { AddPictureTile } from '../components/cards/AddPictureTile';
import { PictureTile } from '../components/cards/PictureTile';
import { ImagePickerModal } from '../components/modals/ImagePickerModal';
import { after } from '../core/after';
import { strings } from '../core/localisation/Localization';
import { useBusy } from '../core/useBusy';
import type { AdPicture } from './adDraft';

interface AdImagesProps {
  /** The main one first. */
  images: readonly AdPicture[];
  /** Pictures may take long to read, and others change meanwhile. */
  onChange: (change: (images: readonly AdPicture[]) => AdPicture[]) => void;
}

/** The pictures of an ad in its form. */
export function AdImages({ images, onChange }: AdImagesProps) {
  const [isPicking, setIsPicking] = useState(false);
  // The next picture slides under the finger.
  const [remove] = useBusy(async (image: AdPicture) => {
    onChange((all) => all.filter((other) => other !== image));
    await after(400);
  });
  const pick = () => setIsPicking(true);

  return (
    <View style={styles.section}>
      <View style={styles.tiles}>
        {images.map((image, index) => (
          <PictureTile
            key={index}
            uri={typeof image === 'string' ? image : image.path}
            onDelete={() => remove(image)}
            choice={{
              title: strings('main picture'),
              on: index === 0,
              onChange: () => onChange((all) => [image, ...all.filter((other) => other !== image)]),
            }}
          />
        ))}
        {!images.length && <AddPictureTile title={strings('Add Images')} onPress={pick} />}
      </View>
      {images.length > 0 && (
        <ChooseLocation
          title={strings('add more')}
          iconSvgName="CameraAd"
          width={171}
          onPress={pick}
          style={styles.more}
        />
      )}
      <ImagePickerModal
        multi
        noSpecificSize
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
        onSuccess={(picked) => onChange((all) => [...all, ...[picked].flat()])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  more: { alignSelf: 'center' },
});
