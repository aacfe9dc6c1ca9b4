/*
 * Lays a dialog card with a title, a close control and scrolling rows over the screen around it.
 * The caller shows it by rendering it and must stop rendering it when onClose is called, since the
 * panel holds no open state of its own.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { useFrontLayer } from '../platform/useFrontLayer';

interface PlacesPanelProps {
  /** The close control and the back key. */
  onClose: () => void;
  /** Stands still above the rows. */
  search?: ReactNode;
  children?: ReactNode;
}

/** A card with places to choose from, over the screen it stands in. Messages show above it. */
export function PlacesPanel({ onClose, search, children }: PlacesPanelProps) {
  const title = strings('Select Country');
  // The title given here is also the dialog's label and the visible heading, so the three can't
  // drift apart.
  const [layer] = useFrontLayer(onClose, title);

  // With taps 'handled', a row reacts to the first tap even while the keyboard is open; otherwise
  // that tap would only close the keyboard.
  return (
    <View {...layer} role="dialog" aria-modal aria-label={title} style={styles.backdrop}>
      <View style={styles.card}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <SVG source="CloseIcon" accessibilityLabel={strings('Close')} onPress={onClose} />
        </View>
        {search}
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
          {children}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * The card grows with its rows up to 80% of the room below the top padding, and then the rows
 * scroll. The zIndex of 20 stays under the 30 of the busy layer in ChooseAreaAfterMap.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    paddingTop: 100,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(38, 74, 43, 0.4)',
  },
  card: { maxHeight: '80%', borderRadius: 8, backgroundColor: '#FFFFFF' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
  title: { flex: 1, fontFamily: myfonts.Medium, fontSize: 16, lineHeight: 24, color: '#000000' },
  rows: { gap: 13, paddingHorizontal: 12, paddingBottom: 16 },
});
