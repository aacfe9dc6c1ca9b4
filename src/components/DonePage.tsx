/*
 * Draws the closing page of something that was sent off: a heading, a text that is announced, an
 * optional drawing and two buttons that lead on. The colours come from the caller or else from the
 * theme, and together with the kind of app they decide which buttons are used. When the page loses
 * focus it closes itself, so that going back doesn't lead to it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useIsMarket } from '../core/AppType';
import { useClosePage } from '../core/routing/useClosePage';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors, useMyColors } from '../core/theme/Theme';
import { AlertText } from './AlertText';
import { CustomButton } from './buttons/CustomButton';
import { CustomButtonDarvo } from './buttons/CustomButtonDarvo';
import { Text } from './Text';

/**
 * Both fields are spread straight into the buttons, so their names have to match the props of
 * either kind of button.
 */
interface Way {
  title: string;
  onPress: () => void;
}

interface DonePageProps {
  title: string;
  /**
   * Read out when the page shows, and again whenever it changes.
   */
  text: string;
  /** The text explains more than that all is well. */
  isAdvice?: boolean;
  /** A drawing. */
  children?: ReactNode;
  /** Where to go on: first where most will. */
  ways: readonly [Way, Way];
  /** In place of those of the section. */
  colors?: Record<'title' | 'button' | 'buttonText' | 'outlined', string | undefined>;
}

/** Says that something has been sent off, and where to go on. Whoever has left it doesn't find it again. */
export function DonePage({
  title,
  text,
  isAdvice = false,
  children,
  ways: [first, second],
  colors: ownColors,
}: DonePageProps) {
  const palette = useMyColors();
  const isMarket = useIsMarket();
  // Own colours replace the whole set. One that is undefined in there stays undefined and doesn't
  // fall back on the theme.
  const colors = ownColors ?? {
    title: palette.textColorInWhiteBG,
    button: palette.buttonPrimary,
    buttonText: palette.buttonPrimaryText,
    outlined: palette.activeTabNavColor,
  };
  const { addListener } = useNavigation();
  // The effect event calls the closing function of the latest render, so the listener needn't be
  // added anew when that function changes.
  const close = useEffectEvent(useClosePage());
  // addListener gives back the function that removes the listener, and the effect returns it as
  // its cleanup.
  useEffect(() => addListener('blur', () => close()), [addListener]);

  // Own colours lead to the plain buttons in a market too, since the market's first button is
  // given no colour here.
  return (
    <SafeAreaView style={defultStyles.container}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.texts}>
          <Text role="heading" style={[styles.text, styles.title, { color: colors.title }]}>
            {title}
          </Text>
          <AlertText style={[styles.text, isAdvice && styles.advice]}>{text}</AlertText>
        </View>
        {children}
        {isMarket && !ownColors ? (
          <View style={styles.buttons}>
            <CustomButtonDarvo {...first} />
            <CustomButtonDarvo {...second} opionalButton color={colors.outlined} />
          </View>
        ) : (
          <View style={styles.buttons}>
            <CustomButton
              {...first}
              color={colors.buttonText}
              style={{ backgroundColor: colors.button }}
            />
            <CustomButton
              {...second}
              color={colors.outlined}
              style={[styles.outlined, { borderColor: colors.outlined }]}
            />
          </View>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * With flexGrow a short page fills the screen, so its parts can spread out evenly, while a longer
 * one scrolls. The advice style stands after the text style and brings 30 on 38 down to 18 on 28.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 8,
    padding: 16,
  },
  texts: { gap: 15 },
  text: {
    fontFamily: myfonts.Regular,
    fontSize: 30,
    lineHeight: 38,
    textAlign: 'center',
    color: myColors.black,
  },
  title: { fontFamily: myfonts.Medium },
  advice: { fontSize: 18, lineHeight: 28 },
  buttons: { gap: 16 },
  outlined: { borderWidth: 1, backgroundColor: myColors.white },
});
