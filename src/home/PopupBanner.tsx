/*
 * Lays a window with pictures to swipe through over the screen, each of which can be pressed. It
 * shows only while its screen has the focus and there are banners, so it hides when another screen
 * comes to the front and returns if the list is still filled. The owner holds the list: closing
 * here only calls back.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { ModalWindow } from '../platform/ModalWindow';
import type { Banner } from './records';

interface PopupBannerProps {
  /**
   * An empty list keeps the window hidden. The condition tests the length after useIsFocused(),
   * because && would otherwise skip the hook for an empty list, and hooks must run on every
   * render.
   */
  banners: Banner[];
  onPress: (banner: Banner) => void;
  onClose: () => void;
  /** The back key. Without it only a tap on a banner or on the cross closes them. */
  onBack?: () => void;
}

/** Banners over the whole home, one a page. They wait for customers who have gone on before they came. */
export const PopupBanner = ({ banners, onPress, onClose, onBack }: PopupBannerProps) => (
  <ModalWindow
    isVisible={useIsFocused() && banners.length > 0}
    label={strings('Offers')}
    onClose={onBack}
  >
    <SafeAreaProvider>
      <SafeAreaView style={styles.backdrop}>
        <Touchable small label={strings('Close')} onPress={onClose} style={styles.close}>
          <SVG source="CloseIcon" color={myColors.white} />
        </Touchable>
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          style={styles.pages}
        >
          {banners.map((banner, index) => (
            <Touchable
              key={index}
              label={`${strings('Offers')} ${index + 1}`}
              style={styles.page}
              onPress={() => {
                // Closing comes first, so that the window is already on its way out when the
                // banner's own action runs.
                onClose();
                onPress(banner);
              }}
            >
              <Picture uri={banner.image} contentFit="contain" style={styles.picture} />
            </Touchable>
          ))}
        </ScrollView>
      </SafeAreaView>
    </SafeAreaProvider>
  </ModalWindow>
);

/**
 * The picture's 60 is the margin of 30 on both sides of the pages. Paging moves by the width of
 * the scroll view, so the two must agree: a screen of 390 gives pages and pictures of 330.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.6)' },
  pages: { flex: 1, marginVertical: 40, marginHorizontal: 30 },
  page: { flex: 1 },
  picture: { flex: 1, width: screenWidth - 60 },
  close: {
    zIndex: 1,
    position: 'absolute',
    top: 20,
    end: 15,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: myColors.primary,
  },
});
