/*
 * Draws the ways to pay that the server allows, in its order, as a group of radios. Each id is
 * looked up in a table of titles and logos, of which the market has its own version, and an id
 * without an entry is skipped. Below the chosen method a nested group offers saved cards or
 * instalments. All choices belong to the parent: they come in as props and go out through the
 * callbacks, so a card stays chosen while another method is open. The only thing remembered here
 * is the last known total.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { RadioRing } from '../components/choices/RadioRing';
import { SVG } from '../components/icons/SVG';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { marketChosen, useWhiteBox } from '../components/whiteBox';
import { useIsMarket } from '../core/AppType';
import { joinParts } from '../core/localisation/joinParts';
import { isRTL, strings, type TextKey } from '../core/localisation/Localization';
import { useLastKnown } from '../core/requests/useLastKnown';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { TabbySnippet } from '../platform/TabbySnippet';
import { PaymentMethod, type InstalmentOption, type SavedCard } from './records';

const { CashOnDelivery, CreditCard, Tamara, Tabby, Fatoorah } = PaymentMethod;

/**
 * Shared by both methods that take cards outside the market; the market shows a single logo for
 * each.
 */
const cardLogos = ['VisaLogo', 'MasterLogo', 'GooglePayLogo', 'ApplePayLogo'];

interface Look {
  title: TextKey;
  logos?: string[];
}

/**
 * The two types do different work. The annotation lets any number from the server be looked up and
 * makes the result possibly undefined, while satisfies demands an entry for each PaymentMethod, so
 * a new one can't be forgotten here.
 */
const methods: Record<number, Look | undefined> = {
  [CashOnDelivery]: { title: 'Cash on Delivery', logos: ['Cash'] },
  [CreditCard]: { title: 'Credit/Debit Card', logos: cardLogos },
  [Tamara]: { title: 'Tamara', logos: ['Tamara'] },
  [Tabby]: { title: 'Tabby' },
  [Fatoorah]: { title: 'Fatoorah', logos: cardLogos },
} satisfies Record<PaymentMethod, Look>;

/** The market draws them in one line each. */
const marketMethods: typeof methods = {
  ...methods,
  [CashOnDelivery]: { title: 'CashonDelivery', logos: ['Cash'] },
  [CreditCard]: { title: 'OnlinePayment', logos: ['Visa'] },
  [Fatoorah]: { title: 'Fatoorah', logos: ['Visa'] },
};

/**
 * Stands for a card that isn't saved yet. Its id 0 is falsy, which is how the list picks the title
 * "Add a New Card", and no saved card may share it. The parent gets this object through
 * onChooseCard like any other card.
 */
const newCard: SavedCard = { id: 0 };

interface PaymentOptionsProps {
  /** The ids of those that the server allows. Unknown ones are left out. */
  paymentMethods: number[];
  /** Without them the card is asked for later. */
  creditCards?: SavedCard[];
  /** Nobody pays with Tamara without them. */
  instalments?: InstalmentOption[];
  /** What is to be paid, if it is known at the moment. */
  total?: number;
  /**
   * While it is undefined, the titles of all the methods are red to show that a choice is missing.
   */
  method?: number;
  /**
   * Compared by id, so it need not be the same object as the one in creditCards.
   */
  card?: SavedCard;
  instalment?: InstalmentOption;
  onChooseMethod: (method: number) => void;
  /**
   * Goes together with creditCards: without this callback a press on a card does nothing.
   */
  onChooseCard?: (card: SavedCard) => void;
  /**
   * Goes together with instalments in the same way.
   */
  onChooseInstalment?: (instalment: InstalmentOption) => void;
}

/** The ways to pay an order, with what else there is to choose below the chosen one. */
export function PaymentOptions({
  paymentMethods,
  creditCards,
  instalments,
  total,
  method,
  card,
  instalment,
  onChooseMethod,
  onChooseCard,
  onChooseInstalment,
}: PaymentOptionsProps) {
  // Else all below the instalments would move up and down with every new price.
  const lastTotal = useLastKnown(total);
  const isMarket = useIsMarket();
  const box = useWhiteBox();
  // Only the market gives the logos a colour of its own; elsewhere none is passed.
  const logoColor = isMarket ? darvoMyColors.textColorInWhiteBG : undefined;

  // Cards and instalments get radio groups of their own inside this one, so that a method and one
  // of its options can be checked at the same time. The Tabby instalments don't depend on the
  // choice: they show as soon as a total has been known. When the total is unknown again, they
  // keep the last price and turn invisible.
  return (
    <View role="radiogroup" aria-label={strings('Payment Method')} style={styles.list}>
      {paymentMethods.map((id) => {
        // The empty object lets an unknown id pass: 99 finds no look, so its title is undefined
        // and the next line drops it.
        const { title, logos = [] } = (isMarket ? marketMethods : methods)[id] ?? {};
        if (!title || (id === Tamara && !instalments)) return null;
        // Decides the mark of the radio and also whether cards or instalments open below it.
        const isChosen = id === method;
        return (
          <View key={id} style={[box, styles.method, isMarket && isChosen && marketChosen]}>
            <Radio
              title={strings(title)}
              titleStyle={method === undefined && styles.missing}
              isChosen={isChosen}
              onPress={() => onChooseMethod(id)}
            >
              <View style={styles.logos}>
                {logos.map((logo) => (
                  <SVG key={logo} source={logo} color={logoColor} />
                ))}
                {id === Tabby && (
                  <View style={styles.frame}>
                    <Image source={PngImages.Tabby} style={styles.tabby} />
                  </View>
                )}
              </View>
            </Radio>
            {isChosen && id === CreditCard && creditCards && (
              <View role="radiogroup" aria-label={strings(title)} style={styles.more}>
                {[...creditCards, newCard].map((option) => (
                  <Radio
                    key={option.id}
                    title={option.id ? joinParts([option.card]) : strings('Add a New Card')}
                    isChosen={option.id === card?.id}
                    onPress={() => onChooseCard?.(option)}
                  />
                ))}
              </View>
            )}
            {isChosen && id === Tamara && (
              <View role="radiogroup" aria-label={strings(title)} style={styles.more}>
                {instalments?.map((option) => (
                  <Radio
                    key={option.instalment}
                    title={(isRTL ? option.description_ar : option.description_en) ?? ''}
                    isChosen={option.instalment === instalment?.instalment}
                    onPress={() => onChooseInstalment?.(option)}
                  />
                ))}
              </View>
            )}
            {id === Tabby && lastTotal !== undefined && (
              <View style={total === undefined && styles.outdated}>
                <TabbySnippet price={lastTotal} />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Serves the methods and the nested options alike; only the methods pass children, for their
 * logos, and a style for the title.
 */
interface RadioProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  isChosen: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * The title is also the label, so the row is announced by it and not by the logos inside. In the
 * market the title and the children share one line, elsewhere they are stacked.
 */
const Radio = ({ title, titleStyle, isChosen, onPress, children }: RadioProps) => (
  <Touchable
    role="radio"
    label={title}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.radio}
  >
    <RadioRing checked={isChosen} />
    <View style={[styles.texts, useIsMarket() && styles.line]}>
      <Text style={[textStyles.paragraph, titleStyle]}>{title}</Text>
      {children}
    </View>
  </Touchable>
);

/**
 * The box of a method pads its sides only, and each radio brings its own height and vertical
 * padding, so nested options are spaced like the methods. The opacity of outdated leaves the
 * layout as it is, where removing the view would move all that stands below.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  method: { paddingHorizontal: 16 },
  radio: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  missing: { color: myColors.red },
  logos: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  frame: { padding: 4, borderWidth: 1, borderColor: myColors.cardBorder, borderRadius: 4 },
  tabby: { width: 48, height: 20, resizeMode: 'contain' },
  // It keeps its room only.
  outdated: { opacity: 0 },
  /** Below the title, not below its mark. */
  more: { marginStart: 26, marginBottom: 8 },
});
