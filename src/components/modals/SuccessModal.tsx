/*
 * Draws one notice card in two settings: `SuccessModal` puts it in a `Dialog`, `SuccessNotice` in
 * the middle of a page. `useLook` picks the ground and the logo by the current section, while the
 * buttons take their colour from the palette. A button runs only its own action, so a caller that
 * wants the modal gone has to hide it there.
 */
import { Image, StyleSheet, View } from 'react-native';

import { useIsMarket } from '../../core/AppType';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth, w } from '../../core/theme/sizing';
import { useMyColors } from '../../core/theme/Theme';
import { Button } from '../buttons/Button';
import { SVG } from '../icons/SVG';
import { PngImages } from '../PngImages';
import { Text } from '../Text';
import { Dialog } from './Dialog';

interface SuccessCardProps {
  title?: string;
  description?: string;
  /**
   * Decides whether the button exists: with no title or an empty one it is left out, even if
   * `leftAction` is set. `rightTitle` works the same way.
   */
  leftTitle?: string;
  leftAction?: () => void;
  rightTitle?: string;
  rightAction?: () => void;
  /** "List" stacks the buttons; otherwise they stand beside each other. */
  renderBtn?: 'List' | '';
}

interface SuccessModalProps extends SuccessCardProps {
  isVisible?: boolean;
  onClose?: () => void;
}

/** A notice with one or two buttons, in front of everything else. */
export const SuccessModal = ({ isVisible, onClose, ...card }: SuccessModalProps) => (
  <Dialog isVisible={isVisible} label={card.title} onClose={onClose} backdrop={useLook().backdrop}>
    <SuccessCard {...card} />
  </Dialog>
);

/** The same notice inside a page. */
export const SuccessNotice = (card: SuccessCardProps) => (
  <View style={[styles.page, { backgroundColor: useLook().page }]}>
    <SuccessCard {...card} />
  </View>
);

function SuccessCard({
  title,
  description,
  leftTitle,
  leftAction,
  rightTitle,
  rightAction,
  renderBtn = '',
}: SuccessCardProps) {
  // The market's `primary` is too light for texts.
  const { textColorInWhiteBG: color } = useMyColors();
  const { logo } = useLook();
  const stacked = renderBtn === 'List';
  // Shared by both buttons, so they keep the same border and size; the filled one adds its
  // background after it. On a screen 390 wide the row has 390 - 32 - 40 = 318, which makes two
  // buttons 153 each beside the gap of 12, while a single one fills all 318.
  const box = [styles.button, stacked ? styles.stacked : styles.beside, { borderColor: color }];
  const label = stacked ? styles.stackedLabel : styles.label;

  // `!!` turns an empty text into `false`, since React Native takes no bare string inside a
  // `View`.
  return (
    <View style={styles.card}>
      {logo}
      <Text style={styles.title}>{title}</Text>
      {!!description && <Text style={styles.description}>{description}</Text>}
      <View style={stacked ? styles.list : styles.row}>
        {!!leftTitle && (
          <Button
            title={leftTitle}
            onPress={leftAction}
            style={box}
            titleStyle={[label, { color }]}
          />
        )}
        {!!rightTitle && (
          <Button
            title={rightTitle}
            onPress={rightAction}
            style={[box, { backgroundColor: color }]}
            titleStyle={[label, styles.white]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `row` needs its full width because `card` centres its children, which otherwise shrink to their
 * content and leave `flex: 1` nothing to share out.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: screenWidth - 32,
    alignItems: 'center',
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#F5F5F5',
  },
  logo: { width: 87, height: 87, marginBottom: 16 },
  title: { fontFamily: myfonts.Regular, fontSize: w(16), textAlign: 'center', color: '#000000' },
  description: {
    marginTop: 8,
    fontFamily: myfonts.Light,
    fontSize: w(16),
    textAlign: 'center',
    color: '#000000',
  },
  row: { width: '100%', flexDirection: 'row', gap: 12, marginTop: 20 },
  list: { marginTop: 20, gap: 12 },
  button: { minHeight: 45, borderWidth: 1, borderRadius: 8 },
  beside: { flex: 1 },
  stacked: { width: 250 },
  label: { fontFamily: myfonts.Regular, fontSize: w(16) },
  stackedLabel: { fontFamily: myfonts.Regular, fontSize: w(17) },
  white: { color: '#FFFFFF' },
});

/**
 * The logos are elements made once, when the module loads, so this has to stay below `styles`. The
 * meat backdrop is opaque and hides the page behind the modal; the market's lets it show through.
 */
const looks = {
  meat: {
    backdrop: '#264A2B',
    page: '#264A2B',
    logo: <Image source={PngImages.LogoNew} style={styles.logo} accessible={false} />,
  },
  market: {
    backdrop: 'rgba(0, 0, 0, 0.5)',
    page: '#FFFFFF',
    logo: <SVG source="Logo" style={styles.logo} />,
  },
};

/**
 * A hook, so the card follows a change of section. Whatever isn't the market gets the meat look,
 * also while no section is chosen yet.
 */
const useLook = () => looks[useIsMarket() ? 'market' : 'meat'];
