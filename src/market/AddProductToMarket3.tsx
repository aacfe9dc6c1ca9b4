/*
 * Collects the pictures and the video link as a step of its own. It creates no draft: the held one
 * arrives in the route, and the same params go on to the next step, so both steps work on one
 * value.
 */
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { Needed } from '../components/fields/Needed';
import { useMissing } from '../components/fields/useMissing';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import type { ScreenProps } from '../core/routing/routes';
import { missingInMedia, useDraft } from './adDraft';
import { AdFormPage } from './AdFormPage';
import { AdImages } from './AdImages';
import { useCloseElsewhere } from './useCloseElsewhere';

/** The step that asks for the pictures and a link to a video alone. */
export function AddProductToMarket3({ navigation, route }: ScreenProps<'AddProductToMarket3'>) {
  const { draft: held } = route.params;
  const [draft, change] = useDraft(held);
  // Worked out anew from the draft on each render.
  const [marks, showMissing] = useMissing(missingInMedia(draft));
  useCloseElsewhere(route.params);

  const goOn = () => {
    // A lack both marks its place on the page and stops the step, with its text as a message.
    // Without one, the way on is free.
    const lack = showMissing();
    if (lack) showError(lack.text);
    else navigation.navigate('AddProductToMarket4', route.params);
  };

  // An emptied link is an empty text and not undefined, so it stays empty. With a plain or in
  // place of the double question marks, clearing the field would bring back the link that the ad
  // had before.
  return (
    <AdFormPage marks={marks} next={{ title: strings('next'), onPress: goOn }}>
      <AdImages held={held} />
      <Needed name="videoLink" style={{ marginHorizontal: 16 }}>
        <CustomInputMarket
          headerTitle={strings('Do you have a video link?')}
          placeholder={strings('Add the link to the video here')}
          iconSvgName="Video"
          keyboardType="url"
          returnKeyType="done"
          value={draft.videoLink ?? draft.ad?.video ?? ''}
          onChangeText={(videoLink) => change({ videoLink })}
        />
      </Needed>
    </AdFormPage>
  );
}
