/*
 * Lets whoever posts an ad add, remove and reorder its pictures, which live in the held draft.
 * Their order alone marks the main one: it is whatever stands at index 0. Changes are made to the
 * list that the draft holds at that moment, not to the one last drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChooseLocation } from '../components/buttons/ChooseLocation';
import { AddPictureTile } from '../components/cards/AddPictureTile';
import { PictureTile } from '../components/cards/PictureTile';
import { Needed } from '../components/fields/Needed';
import { SectionHeader } from '../components/headers/SectionHeader';
import { ImagePickerModal } from '../components/modals/ImagePickerModal';
import { after } from '../core/after';
import { strings } from '../core/localisation/Localization';
import { useBusy } from '../core/requests/useBusy';
import { useDraft, type AdPicture, type HeldDraft } from './adDraft';

/** The pictures of an ad in its form, the main one first. */
export function AdImages({ held }: { held: HeldDraft }) {
  const [{ images }, change] = useDraft(held);
  // Pictures may take long to read, and others change meanwhile.
  const onChange = (update: (all: AdPicture[]) => AdPicture[]) =>
    change({ images: update(held.get().images) });
  const [isPicking, setIsPicking] = useState(false);
  // The next picture slides under the finger.
  const [remove] = useBusy(async (image: AdPicture) => {
    // Looks for the picture itself and not its index, which may belong to a neighbour once the
    // list has changed. The removal shows at once, and the wait after it keeps a quick second
    // press from taking the next picture too.
    onChange((all) => all.filter((other) => other !== image));
    await after(400);
  });
  // Serves the tile of an empty list and the button of a filled one. What is picked, one picture
  // or several, is flattened and put at the end, so the main one stays first.
  const pick = () => setIsPicking(true);

  return (
    <Needed name="images" style={styles.section}>
      <SectionHeader isRequired title={strings('Product images')} />
      <View style={styles.tiles}>
        {images.map((image, index) => (
          <PictureTile
            key={index}
            uri={typeof image === 'string' ? image : image.path}
            name={strings('Picture {{number}}', { number: index + 1 })}
            onDelete={() => remove(image)}
            choice={{
              title: strings('main picture'),
              on: index === 0,
              // Of A, B and C, choosing C gives C, A, B: it moves to the front and the others keep
              // their order.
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
    </Needed>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  more: { alignSelf: 'center' },
});
