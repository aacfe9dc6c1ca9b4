/*
 * Shows the form for a gift card and works on a draft of it that comes from useGiftCard. Text
 * fields are bound through field, while the switch, the pictures and the picker hand their edits
 * to change. The preview is given the draft, and "Continue" calls keep, which decides whether the
 * draft is accepted and the screen may close. The information panel and the picture picker are
 * opened by two flags that live here and are no part of the card.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserRecord } from '../../auth/records';
import { MainButton } from '../../components/buttons/MainButton';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { FormScroll } from '../../components/fields/FormScroll';
import type { MarkedFieldProps } from '../../components/fields/MarkedField';
import { SectionHeader2 } from '../../components/headers/SectionHeader2';
import { SectionHeaderRightIcon } from '../../components/headers/SectionHeaderRightIcon';
import { SVG } from '../../components/icons/SVG';
import { ImagePickerModal } from '../../components/modals/ImagePickerModal';
import { Text } from '../../components/Text';
import { useGround } from '../../components/useGround';
import { useWhiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { GiftCardPictures } from './GiftCardPictures';
import { GiftCardRow } from './GiftCardRow';
import { GiftInfo } from './GiftInfo';
import { useGiftCard } from './useGiftCard';

interface GiftCardEditorProps {
  /**
   * Its image is offered as the signature picture, and the whole record goes along to the preview.
   * Without it there is no signature tile, and the rest of the form works the same.
   */
  profileData?: UserRecord;
  /** In the look of the section. */
  field: ComponentType<MarkedFieldProps>;
}

/** Writes the gift card of the next order, which only "Continue" keeps. */
export function GiftCardEditor({ profileData, field: Field }: GiftCardEditorProps) {
  const navigation = useNavigation<Navigation>();
  // Given to the video field alone. That field is a CustomInputDarvo in both sections, so it
  // doesn't get its look from the Field that the caller passes in.
  const box = useWhiteBox();
  const { textColorInWhiteBG: color } = useMyColors();
  useTitle(strings('Gift Card Content'));
  // The result of keep matters: the screen goes back only when it is truthy, so a draft that is
  // refused, for example for its video link, stays open for correction. The preview spreads card
  // and not the stored one, and so shows edits that haven't been kept yet. Switching the picture
  // off changes addImageToCard and leaves images alone, so the same picture is there when it is
  // switched on again.
  const { card, change, field, keep } = useGiftCard();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Set by the tile that adds a picture. The picker appends what it gets to card.images, and as
  // that tile is offered only while the list is empty, adding through it takes the list from none
  // to one.
  const [isPicking, setIsPicking] = useState(false);

  // The picker and the information panel stand beside the scrolling form, not in it, so they don't
  // take part in its layout. They stay mounted and are shown through isVisible. The style comes
  // from a hook called in place, so no early return may be put above this line.
  return (
    <View style={useGround()}>
      <FormScroll>
        <SectionHeaderRightIcon
          title={strings('Gift card content')}
          titleStyle={styles.title}
          iconSvgName="ExclmationMark"
          iconLabel={strings('e-gift card')}
          onPress={() => setIsInfoOpen(true)}
          style={styles.header}
        />
        <View style={styles.page}>
          <Labelled title={strings('Gift recipient name')}>
            <Field {...field('recipientName')} placeholder={strings('Gift recipient name')} />
          </Labelled>
          <Labelled title={strings('Message Subject')}>
            <Field
              {...field('messageSubject')}
              inputType="Optional"
              placeholder={strings('Message Subject')}
            />
          </Labelled>
          <Labelled title={strings('The content of the gift message')}>
            <Field
              {...field('message')}
              textArea
              inputType="Optional"
              placeholder={strings('The content of the gift message')}
            />
          </Labelled>
          <Labelled title={strings('Do you want to write your name?')}>
            <Field {...field('yourName')} inputType="Optional" placeholder={strings('Your name')} />
          </Labelled>
          <SectionHeader2
            title={strings('Do you have a video link?')}
            subTitle={strings('Add your gift link')}
            style={styles.section}
          />
          <CustomInputDarvo
            {...field('video')}
            keyboardType="url"
            placeholder={strings('Add the link to the video here')}
            leftComponet={() => <SVG source="Video" color={color} />}
            inputStyle={box}
          />
          <SwitchRow
            title={strings('Show a picture on the card')}
            on={card.addImageToCard}
            expanded={card.addImageToCard}
            onPress={() => change({ addImageToCard: !card.addImageToCard })}
          />
          {card.addImageToCard && (
            <GiftCardPictures
              card={card}
              signature={profileData?.image}
              onAdd={() => setIsPicking(true)}
              onChange={change}
            />
          )}
          <GiftCardRow
            title={strings('See Card Content')}
            onPress={() => navigation.navigate('GiftSticker', { ...card, profileData })}
          />
          <MainButton title={strings('Continue')} onPress={() => keep() && navigation.goBack()} />
        </View>
      </FormScroll>
      <ImagePickerModal
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
        onSuccess={(picture) => change({ images: [...card.images, picture] })}
      />
      <GiftInfo isVisible={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </View>
  );
}

/**
 * Puts a visible title above a field. The title stays when the placeholder has given way to typed
 * text.
 */
const Labelled = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.labelled}>
    <Text style={styles.label}>{title}</Text>
    {children}
  </View>
);

/**
 * The header is as wide as the screen and pads itself, which is why the padding of 16 belongs to
 * the page below it and not to the scroll. The section header gets a horizontal margin of 0 so
 * that it lines up with the fields.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: myColors.gray1 },
  title: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.textPrimary },
  page: { gap: 16, padding: 16 },
  labelled: { gap: 8 },
  label: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
  section: { marginTop: 16, marginHorizontal: 0 },
});
