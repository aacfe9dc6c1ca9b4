/*
 * Lets the customer put together a filter and hands it to the page that opened this one. All
 * choices gather in one local `filter`, and they reach `onDone` only when the button is pressed,
 * so going back by other means changes nothing. The kind of ad decides which fields are loaded,
 * and what is sought in them is held by the id of each field.
 */
import { useLayoutEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { SubCategoryChips } from '../catalogue/SubCategoryChips';
import { CustomButtonDarvo } from '../components/buttons/CustomButtonDarvo';
import { PriceFilter } from '../components/choices/PriceFilter';
import { PrimaryDepartmanetCardBlue } from '../components/choices/PrimaryDepartmanetCard';
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { HeaderText6 } from '../components/headers/HeaderTexts';
import { SectionHeader } from '../components/headers/SectionHeader';
import { SVG } from '../components/icons/SVG';
import { LoadFailed } from '../components/lists/LoadFailed';
import { useCountry } from '../core/AppSettings';
import { hasOwnMarket } from '../core/countries';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { useLastKnown } from '../core/requests/useLastKnown';
import type { ScreenProps } from '../core/routing/routes';
import { useClosePage } from '../core/routing/useClosePage';
import { useTitle } from '../core/routing/useTitle';
import { useAppSelector } from '../core/store/appStore';
import { screenWidth } from '../core/theme/sizing';
import { defultStyles, myColors } from '../core/theme/Theme';
import { AdFieldSearch } from './AdFieldSearch';
import type { AdFilter, FieldSearch } from './adFilter';
import { getFields } from './adRequests';

/** Gives a list of ads what narrows and orders it. */
export function AdsFilter({ navigation, route }: ScreenProps<'AdsFilter'>) {
  // With `sub_category_id` the list is already limited to one kind. The choice of kinds is then
  // hidden and its fields are loaded straight away, while `subCategory` stays out of the filter.
  const { category_id, sub_category_id, onDone } = route.params;
  const { currentEmirate, currentRegion } = useAppSelector(({ address }) => address);
  const country = useCountry();
  const hasAreas = hasOwnMarket(country.id);
  // Stays undefined in a country without a market of its own, where the section for the area is
  // hidden too. The filter then begins without a region.
  const ownArea = hasAreas ? currentRegion : undefined;
  // The page begins with the own area alone, not with a filter that is already in use.
  const [filter, setFilter] = useState<AdFilter>({ region: ownArea });
  const { subCategory, fields: sought, region, prices, order } = filter;

  // A reset empties the fields but leaves them there.
  const kindId = useLastKnown(sub_category_id ?? subCategory?.id);
  // Until a kind is known there is no request to make, so the hook gets undefined in place of one.
  // The 0 merely fills the argument and isn't sent, as `getFields` is passed only with a real id.
  const fields = useAnswer(kindId ? getFields : undefined, category_id, kindId ?? 0);

  // Merges a choice into the latest state. A key that is given as undefined overwrites what was
  // held, and that is how choosing another kind drops the fields of the former one.
  const change = (choice: AdFilter) => setFilter((held) => ({ ...held, ...choice }));
  // Merges one level deeper, so a field keeps its value while another is edited: with { 2: { from:
  // '2' } } held, `seek(4, 2)` gives { 2: { from: '2' }, 4: 2 }. It also works before any field
  // has been set, as spreading undefined adds nothing.
  const seek = (id: number, value: FieldSearch) =>
    setFilter((held) => ({ ...held, fields: { ...held.fields, [id]: value } }));

  useTitle(strings('Filter'));
  // The button in the header is set before the page is painted. `reset` holds on to `ownArea`, so
  // the options have to be set again when that changes, or a reset would bring back the former
  // area.
  useLayoutEffect(() => {
    // Replaces the whole filter instead of merging, so the kind, the prices and the order go as
    // well. `kindId` still remembers the last kind: if that one is pressed again, values typed
    // after the reset are kept.
    const reset = () => setFilter({ region: ownArea });
    navigation.setOptions({
      headerRight: () => (
        <HeaderText6 text={strings('Reset')} color={myColors.red2} onPress={reset} />
      ),
    });
  }, [navigation, ownArea]);

  const chooseArea = () =>
    navigation.navigate('ChooseArea', {
      emirate: currentEmirate,
      country,
      // Touches the region alone. Everything chosen before the page of areas was opened is still
      // there afterwards.
      onSelectArea: (area) => change({ region: area }),
    });

  const close = useClosePage();
  const done = () => {
    // The filter is handed over before the page closes, so the list below already has it when it
    // comes into view.
    onDone(filter);
    close();
  };

  return (
    <View style={defultStyles.container}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {hasAreas && (
          <View style={styles.section}>
            <SectionHeader title={strings('area')} isRequired style={styles.inset} />
            <CustomInputMarket
              editable={false}
              onPress={chooseArea}
              placeholder={strings('Region')}
              value={region?.name}
              leftComponet={() => <SVG source="Goto" width={20} height={20} />}
              style={styles.inset}
              inputViewStyle={styles.wide}
            />
          </View>
        )}
        {!sub_category_id && (
          <View style={styles.section}>
            <SubCategoryChips
              departmentId={category_id}
              chosenId={subCategory?.id}
              onChoose={(chosen) =>
                // Another kind has other fields.
                change({
                  subCategory: chosen,
                  fields: chosen.id === kindId ? filter.fields : undefined,
                })
              }
            />
          </View>
        )}
        {fields.loading && <ActivityIndicator color={myColors.blue2} />}
        {fields.failure && <LoadFailed text={errorText(fields.failure)} onRetry={fields.reload} />}
        {fields.data?.map((field) => (
          <AdFieldSearch
            key={field.id}
            field={field}
            sought={sought?.[field.id]}
            onChange={(value) => seek(field.id, value)}
          />
        ))}
        <View style={styles.section}>
          <SectionHeader title={strings('Filter by price')} style={styles.inset} />
          <PriceFilter prices={prices} onChange={(limits) => change({ prices: limits })} />
        </View>
        <View style={styles.section}>
          <SectionHeader title={strings('sort by')} style={styles.inset} />
          <PrimaryDepartmanetCardBlue
            title={strings('lowest price')}
            checked={order === 'ASC'}
            onPress={() => change({ order: 'ASC' })}
            style={styles.order}
          />
          <PrimaryDepartmanetCardBlue
            title={strings('highest price')}
            checked={order === 'DESC'}
            onPress={() => change({ order: 'DESC' })}
            style={styles.order}
          />
        </View>
      </ScrollView>
      <CustomButtonDarvo
        title={strings('filter results')}
        buttoWidth={screenWidth - 32}
        onPress={done}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The content has no horizontal padding. Each part sets its own margin of 16 where it wants one,
 * which leaves the kinds free to use the full width.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 20 },
  section: { gap: 12 },
  inset: { marginHorizontal: 16 },
  wide: { width: '100%' },
  order: { width: 'auto', minHeight: 49, marginHorizontal: 16 },
  button: { marginVertical: 12 },
});
