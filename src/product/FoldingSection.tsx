import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { barStyles } from '../components/choices/barStyles';
import { Needed } from '../components/fields/Needed';
import type { RowName } from '../components/fields/useMissing';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myColors } from '../core/theme/Theme';

interface FoldingSectionProps {
  title?: string;
  /** What the page calls it when its choice is missing. */
  name?: RowName;
  look?: SectionLook;
  children: ReactNode;
}

/** A part of a product's page that a tap on its title closes and opens. */
export function FoldingSection({
  title = '',
  name,
  look = 'framed',
  children,
}: FoldingSectionProps) {
  const [isOpen, setIsOpen] = useState(true);

  return (
    <View style={styles.section}>
      <Needed name={name}>
        <SingleRow look={look} title={title} expanded={isOpen} onPress={() => setIsOpen(!isOpen)} />
      </Needed>
      {isOpen && <View style={looks[look].box}>{children}</View>}
    </View>
  );
}

interface SingleRowProps {
  look: SectionLook;
  title: string;
  expanded: boolean;
  onPress: () => void;
}

const SingleRow = ({ look, title, expanded, onPress }: SingleRowProps) => (
  // Around the button: a screen reader finds no heading inside one.
  <View role="heading">
    <Touchable
      aria-expanded={expanded}
      onPress={onPress}
      style={[barStyles.bar, expanded && barStyles.expanded, looks[look].bar]}
    >
      <Text style={barStyles.title}>{title}</Text>
      <Image source={expanded ? PngImages.UpArrow : PngImages.DownArrow} style={styles.arrow} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginHorizontal: 16 },
  arrow: { width: 14, height: 14, resizeMode: 'contain' },
});

const looks = {
  framed: StyleSheet.create({
    bar: {},
    box: {
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: myColors.cardBorder,
      borderRadius: 8,
      backgroundColor: myColors.white,
    },
  }),
  /** Its content stands on the page itself, as wide as that. */
  open: StyleSheet.create({
    bar: { borderWidth: 0, borderRadius: 10, backgroundColor: myColors.gray8 },
    box: { marginHorizontal: -16 },
  }),
};
export type SectionLook = keyof typeof looks;
