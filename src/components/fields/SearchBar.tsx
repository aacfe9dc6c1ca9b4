import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { SVG } from '../icons/SVG';
import { TextInput } from '../TextInput';
import { FieldBox } from './FieldBox';

interface SearchBarProps {
  search?: string;
  setSearch?: (text: string) => void;
  /** The search button. */
  onSearch?: () => void;
  /** The return key, or a keyboard that closes. */
  onEndEditing?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Added to the bar's box. */
  styleBorder?: StyleProp<ViewStyle>;
}

/** It only holds the text: what is searched, and when, is the caller's. */
export const SearchBar = ({
  search,
  setSearch,
  onSearch = () => {},
  onEndEditing,
  style,
  styleBorder,
}: SearchBarProps) => (
  <View style={style}>
    <FieldBox style={[styles.box, styleBorder]}>
      <SVG
        source="Search"
        width={20}
        height={20}
        accessibilityLabel={strings('Search')}
        onPress={onSearch}
      />
      <TextInput
        value={search}
        onChangeText={setSearch}
        onBlur={onEndEditing}
        placeholder={strings('What are you looking for?')}
        placeholderTextColor="#898989"
        returnKeyType="done"
        style={styles.text}
      />
    </FieldBox>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'rgba(212, 212, 212, 1)',
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  text: {
    flex: 1,
    minWidth: 0,
    height: 48,
    fontFamily: myfonts.Light,
    fontSize: 12,
    color: '#171717',
  },
});
