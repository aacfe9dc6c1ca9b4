/*
 * Presents a shop in up to three sections: its description, a table of facts and its branches.
 * Each section decides from the shop's data whether it appears. An empty description or fact list
 * removes its section, but branches behave differently: a missing list hides the section, while an
 * empty one keeps the heading and says that there is no data. A branch with coordinates also
 * offers a button that opens the map.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopBranch, ShopContents } from '../../catalogue/shopRequests';
import { SectionHeader2 } from '../../components/headers/SectionHeader2';
import { SVG } from '../../components/icons/SVG';
import { NoData } from '../../components/lists/NoData';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { openLocationOnMap } from '../../platform/openLocationOnMap';

/** What a shop tells of itself, and where it is found. */
export const AboutShop = ({ shop: { description, info, branches } }: { shop: ShopContents }) => (
  <View style={styles.sections}>
    {!!description && (
      <Section title="Abstract">
        <Text style={[styles.card, textStyles.paragraph]}>{description}</Text>
      </Section>
    )}
    {info.length > 0 && (
      <Section title="About Shop">
        {info.map(({ key, value }, index) => (
          <View key={index} style={styles.card}>
            <Text style={textStyles.remark}>{key}</Text>
            <Text style={[textStyles.name, styles.value]}>{value}</Text>
          </View>
        ))}
      </Section>
    )}
    {branches && (
      <Section title="branches">
        {branches.map((branch, index) => (
          <Branch key={index} branch={branch} />
        ))}
        {!branches.length && <NoData top />}
      </Section>
    )}
  </View>
);

/**
 * Takes a translation key and looks it up here, so callers pass the key and not finished text. The
 * children follow the heading directly, spaced by the section's gap.
 */
const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionHeader2 title={strings(title)} />
    {children}
  </View>
);

/**
 * The map button needs both coordinates to be non-zero, since 0 counts as absent here: a branch at
 * latitude 0 gets no button. The name defaults to an empty string when undefined, which keeps the
 * button's spoken label a valid text. That label includes the name, so that several map buttons
 * can be told apart by a screen reader.
 */
const Branch = ({ branch: { name = '', lat, lng } }: { branch: ShopBranch }) => (
  <View style={styles.card}>
    <Text style={[textStyles.name, styles.name]}>{name}</Text>
    {!!lat && !!lng && (
      <Touchable
        small
        label={strings('Show {{name}} on the map', { name })}
        onPress={() => openLocationOnMap({ lat, lng })}
        style={styles.map}
      >
        <Text style={styles.mapText}>{strings('the map')}</Text>
        <SVG source="Location" width={16} height={16} color={darvoMyColors.textColorInWhiteBG} />
      </Touchable>
    )}
  </View>
);

/**
 * The card style serves the description, the facts and the branches alike, so a change to it
 * affects all three. Within a card, the automatic start margin pushes a fact's value to the far
 * end, and the flexible branch name does the same for the map button.
 */
const styles = StyleSheet.create({
  sections: { gap: 24 },
  section: { gap: 8 },
  card: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 12,
    backgroundColor: myColors.white,
  },
  value: { flexShrink: 1, marginStart: 'auto' },
  name: { flex: 1 },
  map: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: darvoMyColors.lightPrimary,
  },
  mapText: { ...textStyles.name, color: darvoMyColors.textColorInWhiteBG },
});
