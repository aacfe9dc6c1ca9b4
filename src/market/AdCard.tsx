/*
 * Draws an ad as a card that opens its page, with a button in its corner that depends on who
 * looks: options for the owner, a bookmark for anybody else. The corner's label and action are
 * built once and go both to cardActions, for the pressable face, and to the button drawn over it.
 * What the owner chooses in the options modal leads to the form or to useAdChanges, and the status
 * which that hook returns decides whether the card counts as sold or removed.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useCustomer } from '../auth/customer';
import { useLoginPrompt } from '../auth/useLoginPrompt';
import { HeartButton } from '../components/buttons/HeartButton';
import { cardActions, offeredByCard } from '../components/cardActions';
import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Portrait } from '../components/Portrait';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { useBookmark } from '../product/useFavourite';
import { adForm } from './adForm';
import { AdOptionsModal } from './AdOptionsModal';
import { isOwnAd, viewsText } from './adRules';
import type { Ad } from './records';
import { SoldMark } from './SoldMark';
import { useAdChanges } from './useAdChanges';

interface AdCardProps {
  ad: Ad;
  /** Its width, if it doesn't stand in a row. */
  style?: StyleProp<ViewStyle>;
  /** Called once the owner has marked it sold or removed it. */
  onDoneAction?: () => void;
}

/** An ad in a list. Its owner changes it here, anybody else can bookmark it. */
export function AdCard({ ad, style, onDoneAction }: AdCardProps) {
  const { push, navigate } = useNavigation<Navigation>();
  const priceText = usePrice();
  // Worked out on each render from what useCustomer gives. It settles the corner's label, its
  // action and which button is drawn.
  const isOwn = isOwnAd(ad, useCustomer());
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  // Hooks can't depend on a condition, so bookmark and changes are both set up whoever looks.
  // isOwn then chooses which of them the card offers.
  const [isMarked, turnBookmark] = useBookmark(ad);
  // The sold mark, the options and the removed state go by this status and not by a field of the
  // ad.
  const { status, isChanging, markSold, remove } = useAdChanges(ad, onDoneAction);
  // A removed ad is still drawn for as long as the list holds it, but its face loses the corner's
  // action, and its owner the options button too.
  const isRemoved = status === 'canceled';
  // The modal is rendered with every card, but only the owner's corner sets this to true, so for
  // others it stays closed.
  const [hasOptions, setHasOptions] = useState(false);

  // The labels are built from the name, hence its fallback to an empty text. A price can be
  // missing or 0, and then neither the label nor a tag tells one. The double negation below
  // matters: a bare 0 would be rendered outside a Text, which React Native refuses.
  const { id, name = '', price, images, user, created_at, is_special, views } = ad;
  // dayjs takes undefined for now, so an ad without a date would seem posted today. null gives an
  // invalid date instead, which the isValid check below keeps from being formatted.
  const date = dayjs(created_at ?? null);
  // Both shapes need a label and an onPress, as the code below uses either without asking which it
  // is. The label names the ad, because a list has many such buttons and they would else all sound
  // the same.
  const corner = isOwn
    ? { label: `${strings('Options')}, ${name}`, onPress: () => setHasOptions(true) }
    : {
        label: strings(isMarked ? 'Unlike {{name}}' : 'Like {{name}}', { name }),
        onPress: whenSignedIn(turnBookmark),
      };

  // The corner button is a sibling of the pressable face and lies over it, so a press on it
  // doesn't open the ad as well.
  return (
    <View style={[styles.card, style]}>
      <Touchable
        label={joinParts(
          [name, !!price && priceText(price), status === 'sold' && strings('Sold')],
          ', ',
        )}
        onPress={() => push('MarketProduct', { adId: id })}
        {...(isRemoved ? {} : cardActions(corner))}
        style={styles.face}
      >
        <View>
          <Picture uri={images[0]} contentFit="cover" style={styles.picture} />
          {status === 'sold' && <SoldMark ad={ad} />}
          <View style={styles.tags}>
            {is_special && (
              <Text style={[styles.tag, styles.featured]}>{strings('Featured Ad')}</Text>
            )}
            {!!price && (
              <Text allowFontScaling={false} style={styles.tag}>
                {priceText(price)}
              </Text>
            )}
          </View>
        </View>
        <View style={styles.texts}>
          <Text style={textStyles.smallRemark}>
            {joinParts([strings('Posted At'), date.isValid() && date.format('DD/MM/YYYY')], ' ')}
          </Text>
          <Text numberOfLines={2} style={[textStyles.name, styles.name]}>
            {name}
          </Text>
        </View>
        <View style={styles.poster}>
          <Portrait uri={user?.image} size={28} />
          <View style={styles.person}>
            <Text style={textStyles.smallRemark}>{strings('Posted by')}</Text>
            <View style={styles.ends}>
              <Text style={textStyles.smallRemark}>{user?.first_name}</Text>
              <View style={styles.views}>
                <SVG source="Views" width={14} height={14} />
                <Text style={textStyles.smallRemark}>{viewsText(views)}</Text>
              </View>
            </View>
          </View>
        </View>
      </Touchable>
      {isOwn && !isRemoved && (
        <Touchable
          {...offeredByCard}
          {...corner}
          small
          aria-busy={isChanging}
          style={styles.corner}
        >
          {isChanging ? <ActivityIndicator /> : <SVG source="OptionsDots" />}
        </Touchable>
      )}
      {!isOwn && (
        <HeartButton
          {...offeredByCard}
          look="bookmark"
          name={name}
          liked={isMarked}
          onPress={corner.onPress}
          style={styles.corner}
        />
      )}
      <AdOptionsModal
        isVisible={hasOptions}
        isSold={status === 'sold'}
        onClose={() => setHasOptions(false)}
        editeAd={() => navigate(...adForm({ ad }))}
        changeAdStatus={(change) => (change === 'SOLD' ? markSold() : remove())}
      />
      {loginPrompt}
    </View>
  );
}

/**
 * The width of 184 is for cards in a row. AdGrid passes its own, which wins because it comes later
 * in the style list. Hiding the overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: 184,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  picture: { height: 168, backgroundColor: myColors.gray7 },
  tags: { position: 'absolute', bottom: 8, start: 8, gap: 4, alignItems: 'flex-start' },
  tag: {
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    fontFamily: myfonts.SemiBold,
    fontSize: 14,
    lineHeight: 24,
    color: '#000000',
    backgroundColor: '#FFFFFF',
  },
  featured: { fontSize: 12, lineHeight: 20, color: '#FFFFFF', backgroundColor: myColors.red },
  // All cards of a row are as high as the highest.
  face: { flexGrow: 1 },
  texts: { flexGrow: 1, gap: 4, padding: 8 },
  // Two lines, whatever the ad is called: a row would else move the page while it is swiped.
  name: { minHeight: 38 },
  poster: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderTopWidth: 1,
    borderColor: myColors.cardBorder,
  },
  person: { flex: 1 },
  // The views go below a long name.
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 6,
  },
  views: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  corner: { position: 'absolute', top: 8, end: 8 },
});
