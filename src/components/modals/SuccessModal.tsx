import { Image, StyleSheet, View } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { screenWidth, w } from '../../core/theme/sizing';
import { useMyColors } from '../../core/theme/Theme';
import { Button } from '../buttons/Button';
import { PngImages } from '../PngImages';
import { Text } from '../Text';
import { Dialog } from './Dialog';

interface SuccessCardProps {
  title?: string;
  description?: string;
  leftTitle?: string;
  leftAction?: () => void;
  rightTitle?: string;
  rightAction?: () => void;
  /** "List" stacks the buttons; otherwise they stand in a row, which has room for one. */
  renderBtn?: 'List' | '';
}

interface SuccessModalProps extends SuccessCardProps {
  isVisible?: boolean;
  onClose?: () => void;
}

/** A notice with one or two buttons, in front of everything else. */
export const SuccessModal = ({ isVisible, onClose, ...card }: SuccessModalProps) => (
  <Dialog isVisible={isVisible} label={card.title} onClose={onClose} backdrop={GREEN}>
    <SuccessCard {...card} />
  </Dialog>
);

const GREEN = '#264A2B';

/** The same notice inside a page. */
export const SuccessNotice = (card: SuccessCardProps) => (
  <View style={styles.page}>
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
  const { primary } = useMyColors();
  const stacked = renderBtn === 'List';
  const box = stacked ? [styles.stackedButton, { borderColor: primary }] : styles.button;
  const label = stacked ? styles.stackedLabel : styles.label;

  return (
    <View style={styles.card}>
      <Image source={PngImages.LogoNew} style={styles.logo} accessible={false} />
      <Text style={styles.title}>{title}</Text>
      {!!description && <Text style={styles.description}>{description}</Text>}
      <View style={stacked ? styles.list : styles.row}>
        {!!leftTitle && (
          <Button
            title={leftTitle}
            onPress={leftAction}
            style={box}
            titleStyle={[label, { color: primary }]}
          />
        )}
        {!!rightTitle && (
          <Button
            title={rightTitle}
            onPress={rightAction}
            style={[box, { backgroundColor: primary }]}
            titleStyle={[label, styles.white]}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: GREEN },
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
  row: { flexDirection: 'row', marginTop: 20 },
  list: { marginTop: 20, gap: 12 },
  button: { width: screenWidth - w(48), maxWidth: '100%', minHeight: 45, borderRadius: 8 },
  stackedButton: { width: 250, minHeight: 45, borderWidth: 1, borderRadius: 8 },
  label: { fontFamily: myfonts.Regular, fontSize: w(16) },
  stackedLabel: { fontFamily: myfonts.Regular, fontSize: w(17) },
  white: { color: '#FFFFFF' },
});
