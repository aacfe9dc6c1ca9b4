import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useCustomer } from '../auth/customer';
import { GuestPage } from '../auth/GuestPage';
import { getSubCategory } from '../catalogue/catalogueRequests';
import { CustomButtonDarvo } from '../components/buttons/CustomButtonDarvo';
import { ChooseItemList } from '../components/choices/ChooseItemList';
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { Needed } from '../components/fields/Needed';
import { useFieldOrder } from '../components/fields/useFieldOrder';
import { useMissing } from '../components/fields/useMissing';
import { CommonHeader } from '../components/headers/CommonHeader';
import { SectionHeader } from '../components/headers/SectionHeader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { useLeaveQuestion } from '../components/modals/useLeaveQuestion';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useCountry } from '../core/AppSettings';
import { heldValue } from '../core/heldValue';
import { strings, type TextKey } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { errorText } from '../core/request';
import type { Navigation, ScreenProps } from '../core/routes';
import { useOrigin, useWhileHere } from '../core/server';
import { closeSheet, openSheet } from '../core/sheets';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, defultStyles, myColors } from '../core/theme/Theme';
import { useAnswer } from '../core/useAnswer';
import { draftOf, isFilled, missingInForm, newDraft, useDraft } from './adDraft';
import { AdFieldInput } from './AdFieldInput';
import { AdFormPage } from './AdFormPage';
import { AdImages } from './AdImages';
import { getFields } from './adRequests';
import { AdVideo } from './AdVideo';
import type { Ad } from './records';

/** Writes an ad, or changes one. */
export function AddProductToMarket1({ navigation, route }: ScreenProps<'AddProductToMarket1'>) {
  const { server } = useOrigin();
  const { ad, category_id } = useWhileHere(route.params) ?? {};
  if (!useCustomer()) {
    return (
      <SafeAreaView style={defultStyles.container}>
        <CommonHeader navigation={navigation} />
        <GuestPage />
      </SafeAreaView>
    );
  }
  // Another server has other categories.
  return <AdForm key={`${server} ${ad?.id}`} ad={ad} category_id={category_id} />;
}

function AdForm({ ad, category_id: known }: { ad?: Ad; category_id?: number }) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { id: countryId } = useCountry();
  const [start] = useState(() => (ad ? draftOf(ad, countryId) : newDraft(known)));
  const [held] = useState(() => heldValue(start));
  const [draft, change] = useDraft(held);
  const { category_id = 0, kind, values } = draft;

  const kinds = useAnswer(category_id ? getSubCategory : undefined, category_id);
  const fields = useAnswer(kind ? getFields : undefined, category_id, kind?.id ?? 0);
  const [marks, showMissing] = useMissing([
    ...missingInForm(draft, fields.data ?? []),
    fields.failure && { row: 'fields', text: errorText(fields.failure) },
  ]);
  const leaveQuestion = useLeaveQuestion(isFilled(draft, start), {
    question: 'Leave your ad? What you have written will be lost.',
    stay: 'Back to the ad',
    picture: PngImages.LogoNew,
  });

  const chooseCategory = async () => {
    const id = await openSheet('ad-category', { chosenId: held.get().category_id });
    const { category_id: current } = held.get();
    if (id && id !== current) change({ category_id: id, kind: undefined });
    // Without a category there is nothing to fill in.
    if (!id && !current && navigation.isFocused()) navigation.goBack();
  };
  const askForCategory = useEffectEvent(chooseCategory);
  const isAsked = isFocused && !category_id;
  useEffect(() => {
    if (!isAsked) return;
    askForCategory();
    return () => void closeSheet('ad-category');
  }, [isAsked]);

  const goOn = () => {
    const lack = showMissing();
    if (lack) return showError(lack.text);
    if (fields.data)
      navigation.navigate('AddProductToMarket4', { draft: held, fields: fields.data });
  };

  const inOrder = useFieldOrder('title', 'place', 'description', 'price');
  const field = (name: Parameters<typeof inOrder>[0], title: TextKey) => ({
    ...inOrder(name),
    headerTitle: strings(title),
    placeholder: strings(title),
    value: draft[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });

  return (
    <>
      <AdFormPage
        marks={marks}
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
              title={kind ? `${strings('product kind')} (${kind.name})` : strings('product kind')}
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
        {fields.loading && <ActivityIndicator color={myColors.blue2} />}
        {fields.failure && (
          <Needed name="fields" style={styles.row}>
            <LoadFailed text={errorText(fields.failure)} onRetry={fields.reload} />
          </Needed>
        )}
        {fields.data?.map((one) => (
          <Needed key={one.id} name={one.id} style={styles.row}>
            <AdFieldInput
              field={one}
              entry={values[one.id]}
              onChange={(entry) => {
                const { [one.id]: _former, ...others } = held.get().values;
                change({ values: entry ? { ...others, [one.id]: entry } : others });
              }}
            />
          </Needed>
        ))}
        <Needed name="images" style={styles.row}>
          <SectionHeader title={strings('Product images')} isRequired style={styles.heading} />
          <AdImages
            images={draft.images}
            onChange={(update) => change({ images: update(held.get().images) })}
          />
        </Needed>
        <View style={styles.row}>
          <AdVideo value={draft.video} onChange={(video) => change({ video })} />
        </View>
        <CustomButtonDarvo title={strings('next')} loading={fields.loading} onPress={goOn} />
        {ad && (
          <CustomButtonDarvo
            opionalButton
            title={strings('Go to previous step')}
            onPress={navigation.goBack}
          />
        )}
      </AdFormPage>
      {leaveQuestion}
    </>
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
  heading: { marginBottom: 12 },
});
