/*
 * Draws one section of a product's options inside a FoldingSection, with contents picked by the
 * section's kind. The content components share the props of OptionProps, so a page can put its own
 * in their place through ownContents. The choice comes in from the caller and goes back through
 * onChoose: the contents report the choice alone, and OptionSection adds the section's id. Cards
 * and rows report lists of values, the notes a plain string.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceRows } from '../components/choices/ChoiceRows';
import { CardRow } from '../components/lists/CardRow';
import { NoData } from '../components/lists/NoData';
import { Text } from '../components/Text';
import { TextInput } from '../components/TextInput';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { isWebAddress } from '../core/webPages';
import { openLink } from '../platform/openLink';
import { valuesOf, type Choice } from './choices';
import { FoldingSection, type SectionLook } from './FoldingSection';
import type { ProductOption } from './fullProduct';
import { ShowItemCard } from './ShowItemCard';

export interface OptionProps {
  section: ProductOption;
  choice?: Choice;
  onChoose: (choice: Choice) => void;
}

/**
 * undefined is part of the type so that the lookup of an unknown kind has to be checked.
 */
type Contents = Record<string, ComponentType<OptionProps> | undefined>;

interface OptionSectionProps extends Omit<OptionProps, 'onChoose'> {
  look?: SectionLook;
  /** What a page draws in its own way, by the kind of the section. */
  ownContents?: Contents;
  onChoose: (section: number, choice: Choice) => void;
}

/** A section in which the customer says how the product is wanted; nothing for an unknown kind. */
export function OptionSection({
  section,
  choice,
  look,
  ownContents = {},
  onChoose,
}: OptionSectionProps) {
  const { id, name, description, section_name = '' } = section;
  // The page's own component wins over the common one of the same kind.
  const Content = ownContents[section_name] ?? contents[section_name];
  // Returning here leaves out the title too, so no empty section stands on the page.
  if (!Content) return null;
  return (
    <FoldingSection title={name} name={id} look={look}>
      {!!description && <Text style={styles.description}>{description}</Text>}
      <Content section={section} choice={choice} onChoose={(next) => onChoose(id, next)} />
    </FoldingSection>
  );
}

/**
 * Only for reading: it uses neither choice nor onChoose.
 */
const Paragraph = ({ section }: OptionProps) => (
  <View style={styles.paragraph}>
    {!section.values.length && <NoData top />}
    {section.values.map(({ id, value }) => (
      <Text key={id} style={styles.line}>
        {value}
      </Text>
    ))}
  </View>
);

/** Choices with a picture, and some with a video that shows how it is done. */
function ShowItemCardList({ section, choice, onChoose }: OptionProps) {
  const { push } = useNavigation<Navigation>();
  // At most one card is checked. A press sends a list of just that value, so pressing the checked
  // card again does not clear it.
  const [chosen] = valuesOf(choice);
  // Videos of 'cutting' play on the app's YoutubeView screen; those of another kind, such as
  // 'packaging', go to openLink.
  const playVideo = (video: string) =>
    section.section_name === 'cutting' ? push('YoutubeView', { video }) : openLink(video);

  if (!section.values.length) return <NoData top />;
  return (
    <CardRow
      data={section.values}
      renderItem={(value) => (
        <ShowItemCard
          imageUri={value.image}
          title={value.shop?.name || strings('from kalvora')}
          descriptopn={value.value}
          price={value.price}
          checked={value.id === chosen?.id}
          onPress={() => onChoose([value])}
          onPlayVideo={
            value.vidro && isWebAddress(value.vidro) ? () => playVideo(value.vidro!) : undefined
          }
        />
      )}
    />
  );
}

/**
 * 'list-single' and 'list-single-price' share the prefix and are single choices; 'without' and the
 * 'list-multi' kinds are not. The exclamation mark relies on the component having been found by
 * this very name.
 */
const ChooseItemList = ({ section, choice, onChoose }: OptionProps) => (
  <ChoiceRows
    data={section.values}
    chosen={valuesOf(choice)}
    isSingle={section.section_name!.startsWith('list-single')}
    areParts={section.section_name === 'without'}
    onChoose={onChoose}
  />
);

/**
 * A choice can also be a list of values; for anything but a string the field stays empty.
 */
const AddtionalNotes = ({ section, choice = '', onChoose }: OptionProps) => (
  <TextInput
    multiline
    value={typeof choice === 'string' ? choice : ''}
    onChangeText={onChoose}
    placeholder={section.name}
    placeholderTextColor={myColors.textPrimaryLight}
    aria-label={section.name}
    returnKeyType="done"
    style={styles.notes}
  />
);

/**
 * Has to stay below the components: the ones written as const have no value further up, and this
 * table reads them on load. A new kind needs an entry here, unless a page brings it in
 * ownContents.
 */
const contents: Contents = {
  paragraph: Paragraph,
  cutting: ShowItemCardList,
  packaging: ShowItemCardList,
  without: ChooseItemList,
  'list-single': ChooseItemList,
  'list-single-price': ChooseItemList,
  'list-multi': ChooseItemList,
  'list-multi-price': ChooseItemList,
  textarea: AddtionalNotes,
};

const styles = StyleSheet.create({
  description: {
    paddingTop: 12,
    paddingHorizontal: 16,
    fontFamily: myfonts.Light,
    fontSize: 14,
    color: myColors.textPrimary,
  },
  paragraph: { gap: 8, padding: 16 },
  line: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
  notes: {
    height: 104,
    padding: 16,
    fontFamily: myfonts.Regular,
    fontSize: 16,
    textAlignVertical: 'top',
    color: myColors.textDarkNew,
  },
});
