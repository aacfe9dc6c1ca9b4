/*
 * Loads one ad by its id and shows it in sections, with actions that depend on whether the viewer
 * owns it and on its status. `MarketProduct` holds the request and the header, while `AdPage`
 * draws the loaded ad and reports scrolling back up, so that the header can turn from floating
 * buttons into a solid band. Changes end in the same `reload`: a new status, a comment or a reply
 * fetches the ad again instead of patching it here. Cancelling is the exception, as it closes the
 * page.
 */
import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCustomer } from '../auth/customer';
import { fullName } from '../auth/fullName';
import { CustomButton } from '../components/buttons/CustomButton';
import { ImageBackButton } from '../components/buttons/ImageBackButton';
import { SectionHeaderMarket } from '../components/headers/SectionHeaderMarket';
import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { PictureViewer } from '../components/modals/PictureViewer';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings, type TextKey } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { Navigation, ScreenProps } from '../core/routing/routes';
import { useClosePage } from '../core/routing/useClosePage';
import { useOnReturn } from '../core/routing/useOnReturn';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, defultStyles, myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { webLink } from '../core/webPages';
import { pointOf } from '../location/pointOnMap';
import { openLink } from '../platform/openLink';
import { ContactBar, OwnerBar } from './AdActions';
import { AdFields } from './AdFields';
import { AdMenu } from './AdMenu';
import { AdPictures } from './AdPictures';
import { getAd } from './adRequests';
import { AdRow } from './AdRow';
import { ageText, isOver, isOwnAd, unverifiedNumbers } from './adRules';
import { ChooseLocationDarvo } from './ChooseLocationDarvo';
import { CommentCard } from './CommentCard';
import type { Ad } from './records';
import { SellerCard } from './SellerCard';
import { useAdChanges } from './useAdChanges';
import { useAddComment } from './useAddComment';

/** An ad, with the ways to whoever has posted it. */
export function MarketProduct({ navigation, route }: ScreenProps<'MarketProduct'>) {
  // Used twice: as padding for the page and as the offset of the floating header, because an
  // absolutely placed view ignores its parent's padding.
  const { top } = useSafeAreaInsets();
  const ad = useAnswer(getAd, route.params.adId);
  // Turns true beyond an offset of 80. The header then gets a white background and takes presses
  // itself, where before it let them through to the pictures.
  const [isScrolled, setIsScrolled] = useState(false);
  // Picks up what was changed on a page opened from here, such as a number verified in
  // `VerifyCode`.
  useOnReturn(ad.reload);

  return (
    <View style={[defultStyles.container, { paddingTop: top }]}>
      <StatusBar style="dark" />
      <View
        style={[styles.header, ad.data && [styles.floating, { top }], isScrolled && styles.band]}
      >
        <ImageBackButton navigation={navigation} />
        {ad.data && <AdMenu ad={ad.data} />}
      </View>
      <Loaded answer={ad}>
        {(data) => <AdPage ad={data} reload={ad.reload} onScroll={setIsScrolled} />}
      </Loaded>
    </View>
  );
}

interface AdPageProps {
  ad: Ad;
  /**
   * Fetches the whole ad again; the new data arrives through `ad`.
   */
  reload: () => void;
  /** Gets whether more than pictures lies below the header. */
  onScroll: (isScrolled: boolean) => void;
}

/**
 * Drawn inside `Loaded`, so its hooks can count on an ad being there.
 */
function AdPage({ ad, reload, onScroll }: AdPageProps) {
  // `isFocused` is asked at the moment of each scroll event, not while rendering, so a covered
  // page leaves the header as it was.
  const { push, isFocused } = useNavigation<Navigation>();
  const close = useClosePage();
  const priceText = usePrice();
  // For a guest the customer is undefined. The result picks the bar at the bottom and decides
  // whether the notices about numbers appear.
  const isOwn = isOwnAd(ad, useCustomer());
  // A cancelled ad leaves nothing to stay for, so the page closes; another status, such as `sold`,
  // loads the ad again. The pictures and the bottom bar read `changes.status` rather than
  // `ad.status`, so both follow the same value.
  const changes = useAdChanges(ad, (status) => (status === 'canceled' ? close() : reload()));
  // Gives two halves that belong together: `write`, for the button, and `panel`, which has to be
  // rendered below for the writing to show.
  const comment = useAddComment({ ad_id: ad.id }, reload);
  // Address of the picture in the viewer, set from the ad's pictures and from picture fields
  // alike. Undefined means that the viewer is closed.
  const [picture, setPicture] = useState<string>();

  // The default lets the name and portrait be read from an ad without a user; the seller section
  // then drops out because the name is empty.
  const { id, name, price, description, user = {}, reviews, created_at } = ad;
  const seller = fullName(user);
  // Fields without a value are dropped first, so an ad with nothing but empty ones gets no heading
  // for them either.
  const fields = ad.fields.filter(({ value }) => value);
  // Kept apart from `place` because the map shows the area without the store's name, falling back
  // to a general label when it is empty.
  const area = joinParts([ad.emirate_id?.name, ad.region_id?.name]);
  const place = joinParts([ad.store_name, area]);
  // Without a usable point the location section is left out; latitude 95 with longitude 500, for
  // instance, gives none.
  const point = pointOf(ad);
  // Both the section and the link depend on this result, not on the raw `ad.video`. A text such as
  // `javascript:alert(1)` therefore gets no section.
  const video = webLink(ad.video ?? '');

  // The bottom bar, the viewer and the comment panel stand outside the `ScrollView`, so they don't
  // scroll away with the sections. Most sections vanish when they have nothing to show, but the
  // comments stay even with none, since they hold the button for adding one. The bar goes once the
  // status counts as over.
  return (
    <>
      <ScrollView
        onScroll={({ nativeEvent }) => {
          // Browsers take a page that another one has just covered for scrolled back.
          if (isFocused()) onScroll(nativeEvent.contentOffset.y > 80);
        }}
        scrollEventThrottle={50}
        style={styles.page}
        contentContainerStyle={styles.sections}
      >
        <AdPictures ad={ad} status={changes.status} isOwn={isOwn} onPress={setPicture} />
        <View style={[styles.section, styles.top]}>
          {!!name && (
            <Text role="heading" style={textStyles.subject}>
              {name}
            </Text>
          )}
          {!!price && <Text style={textStyles.subjectPrice}>{priceText(price)}</Text>}
          {!!place && (
            <View style={styles.place}>
              <SVG source="Location" width={16} height={16} color={myColors.textPrimary} />
              <Text style={[textStyles.remark, styles.placeName]}>{place}</Text>
            </View>
          )}
          <Text style={textStyles.smallRemark}>{ageText(created_at)}</Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
        </View>
        {isOwn && <NumberNotices ad={ad} />}
        {fields.length > 0 && (
          <Section title="Product Details">
            <AdFields fields={fields} onPressPicture={setPicture} />
          </Section>
        )}
        {!!video && (
          <Section title="Video">
            <Touchable role="link" onPress={() => openLink(video)} style={styles.video}>
              <SVG source="Video" color={darvoMyColors.textColorInWhiteBG} />
              <Text style={styles.link}>{video}</Text>
            </Touchable>
          </Section>
        )}
        {point && (
          <Section title="Location">
            <ChooseLocationDarvo
              currentCoordnatess={point}
              text={area || strings('View on map')}
              onPressOnMap={() =>
                push('GetLoactionFromMap', { readonly: true, defaultRegion: point })
              }
            />
          </Section>
        )}
        {!!seller && (
          <Section title="Seller">
            <SellerCard name={seller} image={user.image} date={created_at} />
          </Section>
        )}
        <Section title="Comments" count={reviews.length}>
          {reviews.map((one) => (
            <CommentCard key={one.id} comment={one} adId={id} onSubmitReply={reload} />
          ))}
          <CustomButton
            opionalButton
            title={strings('add a comment')}
            color={myColors.black}
            onPress={comment.write}
            style={styles.comment}
          />
        </Section>
        <AdRow title={strings('Similar Ads')} ads={ad.related_ads} />
      </ScrollView>
      {!isOver(changes.status) &&
        (isOwn ? <OwnerBar ad={ad} {...changes} /> : <ContactBar ad={ad} />)}
      <PictureViewer image={picture} onClose={() => setPicture(undefined)} />
      {comment.panel}
    </>
  );
}

interface SectionProps {
  /**
   * A key, not finished text: `Section` translates it.
   */
  title: TextKey;
  /**
   * Leaving it out shows the title alone, while 0 still shows, as in "Comments (0)".
   */
  count?: number;
  children: ReactNode;
}

const Section = ({ title, count, children }: SectionProps) => (
  <View style={styles.section}>
    <SectionHeaderMarket
      title={count === undefined ? strings(title) : `${strings(title)} (${count})`}
    />
    {children}
  </View>
);

/** Tells owners which of their numbers buyers can't trust yet. */
function NumberNotices({ ad }: { ad: Ad }) {
  const { navigate } = useNavigation();
  // Feeds both the notices and `VerifyCode`, so that page receives the same data whichever notice
  // is pressed.
  const data = unverifiedNumbers(ad);
  const verifyNumbers = () => navigate('VerifyCode', { prevPage: 'AD', data });
  // Yields none, one or two texts. A number that needs no notice leaves a falsy entry, which the
  // filter removes. The two texts differ, so they can serve as keys.
  const notices = [
    data.phone && strings('The phone number associated with this ad is not verified'),
    data.whatsApp && strings('The WhatsApp number linked to this ad is not verified'),
  ].filter((text) => !!text);

  return notices.map((text) => (
    <Touchable key={text} onPress={verifyNumbers} style={styles.notice}>
      <Text style={textStyles.text}>
        {text} <Text style={styles.link}>{strings('Click to verify')}</Text>
      </Text>
    </Touchable>
  ));
}

/**
 * `band` comes after `floating` in the header's style list, so its `pointerEvents` wins. The
 * margin of -8 on `top` cancels the gap of 8 in `sections` (8 - 8 = 0); change one and the other
 * has to follow.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 12 },
  /** Over the pictures. */
  floating: { position: 'absolute', start: 0, end: 0, zIndex: 1, pointerEvents: 'box-none' },
  band: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: myColors.borderLine,
    backgroundColor: '#FFFFFF',
    pointerEvents: 'auto',
  },
  page: { flex: 1, backgroundColor: myColors.bgcolor },
  sections: { gap: 8, paddingBottom: 24 },
  section: { gap: 12, padding: 16, backgroundColor: '#FFFFFF' },
  // Right below the pictures.
  top: { marginTop: -8 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  placeName: { flex: 1 },
  description: { ...textStyles.paragraph, marginTop: 4 },
  video: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  // Browsers would keep room for its longest word.
  link: { ...textStyles.name, flexShrink: 1, minWidth: 0, color: darvoMyColors.textColorInWhiteBG },
  comment: { alignSelf: 'stretch', height: 48, borderRadius: 8, borderColor: myColors.cardBorder },
  notice: { minHeight: 44, padding: 16, backgroundColor: darvoMyColors.yellowLight },
});
