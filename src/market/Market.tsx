/*
 * Shows the front page of one ad department, from which the customer moves on to lists, a single
 * kind or the ad form. Three requests, for kinds, banners and newest ads, run separately, so one
 * that is slow or fails doesn't hold back the others. Searching, picking a kind and asking for all
 * ads go through `openAds`, which leads to `CatAd` with this department's id.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getCategoryBanners, getSubCategory } from '../catalogue/catalogueRequests';
import { AdBannerDarvo } from '../components/cards/AdBannerDarvo';
import { MarketTop } from '../components/headers/MarketTop';
import { SectionHeaderMarket } from '../components/headers/SectionHeaderMarket';
import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { LoadFailed } from '../components/lists/LoadFailed';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import type { Routes, ScreenProps } from '../core/routing/routes';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, defultStyles } from '../core/theme/Theme';
import { adForm } from './adForm';
import { getAds } from './adRequests';
import { AdRow } from './AdRow';

/** A department of ads: its kinds, the newest ads, and the way to an ad of one's own. */
export function Market({ navigation, route }: ScreenProps<'Market'>) {
  const { id: category_id } = route.params.department;
  // Just the text being typed. Nothing on this page is filtered by it; it goes along to `CatAd`
  // when the search is submitted.
  const [search, setSearch] = useState('');
  const kinds = useAnswer(getSubCategory, category_id);
  // Banners are optional: while they load, or if they fail, the list is empty and the page shows
  // no sign of it.
  const banners = useAnswer(getCategoryBanners, category_id).data ?? [];
  // The heading and row for these ads appear only if at least one came back. `reload` is also what
  // the row calls after an action on an ad.
  const ads = useAnswer(getAds, { category_id });

  // Adds a filter to the department: picking kind 12 in department 3 opens `{ category_id: 3,
  // sub_category_id: 12 }`, and no argument opens the whole department. Values in `more` win over
  // the department's id, as they are spread last.
  const openAds = (more?: Partial<Routes['CatAd']>) =>
    navigation.navigate('CatAd', { category_id, ...more });

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={defultStyles.containerNew}
      contentContainerStyle={styles.page}
    >
      <MarketTop search={search} setSearch={setSearch} onSearch={() => openAds({ search })} />
      <Touchable onPress={() => navigation.navigate(...adForm({ category_id }))} style={styles.add}>
        <SVG source="AddAd" width={20} height={20} />
        <Text style={textStyles.name}>{strings('Add ad')}</Text>
      </Touchable>
      {kinds.failure && !kinds.data && (
        <LoadFailed text={errorText(kinds.failure)} onRetry={kinds.reload} />
      )}
      {!!kinds.data?.length && (
        <View style={styles.kinds}>
          {kinds.data.map(({ id, name, image }) => (
            <Touchable
              key={id}
              onPress={() => openAds({ sub_category_id: id })}
              style={styles.kind}
            >
              <Picture uri={image} contentFit="cover" style={styles.picture} />
              <Text style={[textStyles.name, styles.name]}>{name}</Text>
            </Touchable>
          ))}
        </View>
      )}
      {banners.map(({ image, page }, index) => (
        <AdBannerDarvo
          key={index}
          imageUri={image}
          onPress={page === 'create_ad' ? () => navigation.navigate(...adForm()) : undefined}
        />
      ))}
      <Loaded answer={ads}>
        {(newest) =>
          newest.length > 0 && (
            <View>
              <SectionHeaderMarket
                title={strings('Recent ads')}
                iconSvgName="AdMArket"
                isAll
                onPress={() => openAds()}
                style={styles.heading}
              />
              <AdRow ads={newest} onDoneAction={ads.reload} />
            </View>
          )
        }
      </Loaded>
    </ScrollView>
  );
}

/**
 * Three kinds at 30% take 90% of a row, leaving room for two gaps of 12 but not for a fourth kind.
 * `flexGrow` then fills the row, so two kinds left on the last row take about half each.
 */
const styles = StyleSheet.create({
  page: { gap: 16 },
  add: {
    alignSelf: 'center',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    borderWidth: 2,
    borderColor: darvoMyColors.primary,
    borderRadius: 24,
    backgroundColor: '#FFFFFF',
  },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16 },
  kind: { width: '30%', flexGrow: 1, gap: 8 },
  picture: { aspectRatio: 1, borderRadius: 12, backgroundColor: '#FFFCF3' },
  name: { textAlign: 'center' },
  heading: { marginHorizontal: 16 },
});
