/*
 * Shows the main step of the ad form, for a new ad as well as for one being changed. AdStart
 * supplies a held draft, and the inputs write into it through change. The category comes first: a
 * sheet asks for it as long as there is none, the kinds are then loaded for it, and KindFields
 * shows what belongs to the kind. The button at the end runs goOn, which is given the check for
 * this step and the name of the next one.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { getSubCategory } from '../catalogue/catalogueRequests';
import { ChooseItemList } from '../components/choices/ChooseItemList';
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { Needed } from '../components/fields/Needed';
import { useFieldOrder } from '../components/fields/useFieldOrder';
import { LoadFailed } from '../components/lists/LoadFailed';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings, type TextKey } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import type { Navigation, ScreenProps } from '../core/routing/routes';
import { closeSheet, openSheet } from '../core/routing/sheets';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { missingInForm, useDraft, type HeldDraft } from './adDraft';
import { AdFormPage } from './AdFormPage';
import { AdImages } from './AdImages';
import { AdStart } from './AdStart';
import { AdVideo } from './AdVideo';
import { KindFields } from './KindFields';
import { useKindFields } from './useKindFields';

/** Writes an ad, or changes one. */
export const AddProductToMarket1 = ({ route }: ScreenProps<'AddProductToMarket1'>) => (
  <AdStart known={route.params}>{(held) => <AdForm held={held} />}</AdStart>
);

function AdForm({ held }: { held: HeldDraft }) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const [draft, change] = useDraft(held);
  const { category_id = 0, kind } = draft;
  // With no category yet, the default of 0 leaves the request undefined, so there is nothing to
  // ask the server for.
  const kinds = useAnswer(category_id ? getSubCategory : undefined, category_id);
  const { fields, marks, goOn } = useKindFields(held, missingInForm, 'AddProductToMarket4');

  const chooseCategory = async () => {
    const id = await openSheet('ad-category', { chosenId: held.get().category_id });
    // Read again after the wait, because the draft may have changed while the sheet was open and
    // the value from the last render would be old.
    const { category_id: current } = held.get();
    // A kind belongs to its category, so it goes when the category does. Going from category 3 to
    // 5 clears the kind, while choosing 3 again leaves the draft alone. Closing the sheet gives no
    // id and changes nothing here. The focus check below keeps a late answer from taking customers
    // back from a page they have moved on to.
    if (id && id !== current) change({ category_id: id, kind: undefined });
    // Without a category there is nothing to fill in.
    if (!id && !current && navigation.isFocused()) navigation.goBack();
  };
  // As an effect event, it sees the latest values without being a dependency, so typing in the
  // form does not open the sheet again.
  const askForCategory = useEffectEvent(chooseCategory);
  // Turns false once a category is chosen or the page loses focus, and true again if customers
  // return with no category.
  const isAsked = isFocused && !category_id;
  useEffect(() => {
    if (!isAsked) return;
    askForCategory();
    // Runs when isAsked turns false and when the page unmounts, so the sheet does not stay open
    // over another page.
    return () => void closeSheet('ad-category');
  }, [isAsked]);

  // The order of the names is the order of the inputs on the page. An input that is moved or added
  // has to be moved or added here too.
  const inOrder = useFieldOrder('title', 'place', 'description', 'price');
  // Makes the props that the four text inputs share. The name is both the key in the draft and the
  // place in the order, so field('price', 'price') shows draft.price and a typed 12 calls change
  // with price set to '12'.
  const field = (name: Parameters<typeof inOrder>[0], title: TextKey) => ({
    ...inOrder(name),
    headerTitle: strings(title),
    placeholder: strings(title),
    value: draft[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });

  // The category button and the kinds work on the same draft. Choosing the kind that is already
  // set is ignored, so it does not count as a change. The list gets null instead of undefined when
  // the kind is not among those loaded.
  return (
    <AdFormPage
      marks={marks}
      next={{ title: strings('next'), loading: fields.loading, onPress: goOn }}
      isFirst={!draft.ad}
      beside={
        <Touchable onPress={chooseCategory} style={styles.categories}>
          <Text style={textStyles.text}>{strings('Go To Categories')}</Text>
        </Touchable>
      }
    >
      {kinds.loading && <ActivityIndicator color={myColors.blue2} />}
      {kinds.failure && <LoadFailed text={errorText(kinds.failure)} onRetry={kinds.reload} />}
      {kinds.data && (
        <Needed name="kind" style={styles.row}>
          <ChooseItemList
            singleChoice
            autoClosed
            isRequired
            headerTitle={strings('product kind')}
            title={
              kind?.name ? `${strings('product kind')} (${kind.name})` : strings('product kind')
            }
            data={kinds.data}
            choosenCards={kinds.data.find(({ id }) => id === kind?.id) ?? null}
            onChooseCard={(chosen) => chosen?.id !== kind?.id && change({ kind: chosen })}
          />
        </Needed>
      )}
      <Needed name="title" style={styles.row}>
        <CustomInputMarket {...field('title', 'ad name')} required />
      </Needed>
      <CustomInputMarket {...field('place', 'place name')} />
      <Needed name="description" style={styles.row}>
        <CustomInputMarket {...field('description', 'ad description')} required textArea />
      </Needed>
      <Needed name="price" style={styles.row}>
        <CustomInputMarket
          {...field('price', 'price')}
          required
          keyboardType="number-pad"
          returnKeyType="done"
        />
      </Needed>
      <KindFields held={held} fields={fields} />
      <AdImages held={held} />
      <View style={styles.row}>
        <AdVideo value={draft.video} onChange={(video) => change({ video })} />
      </View>
    </AdFormPage>
  );
}

const styles = StyleSheet.create({
  categories: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: darvoMyColors.primary,
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  row: { marginHorizontal: 16 },
});
