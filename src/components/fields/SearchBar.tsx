import { NavigationContext } from '@react-navigation/native';
import { use, useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { movedOn } from '../../platform/movedOn';
import { SVG } from '../icons/SVG';
import { TextInput } from '../TextInput';
import { FieldBox } from './FieldBox';

interface SearchBarProps {
  search?: string;
  setSearch?: (text: string) => void;
  /** The search button. */
  onSearch?: () => void;
  /** The return key, or a keyboard that closes over a changed text. Without it they do as the button. */
  onEndEditing?: () => void;
  /** For a bar that shows because the customer wants to type. */
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Added to the bar's box. */
  styleBorder?: StyleProp<ViewStyle>;
}

/** It only holds the text: what is searched, and when, is the caller's. */
export function SearchBar({
  search,
  setSearch,
  onSearch,
  onEndEditing = onSearch,
  autoFocus,
  style,
  styleBorder,
}: SearchBarProps) {
  const navigation = use(NavigationContext);
  const finished = useRef(search);

  const finish = (tell?: () => void) => {
    finished.current = search;
    tell?.();
  };
  const leave = (blur: object) => {
    // Whoever goes on to something else doesn't want to be taken to a search.
    const isLeft = movedOn(blur) || navigation?.isFocused() === false;
    if (!isLeft && search !== finished.current) finish(onEndEditing);
  };

  return (
    <View style={style}>
      <FieldBox style={[styles.box, styleBorder]}>
        <SVG
          source="Search"
          width={20}
          height={20}
          accessibilityLabel={strings('Search')}
          onPress={() => finish(onSearch)}
        />
        <TextInput
          autoFocus={autoFocus}
          value={search}
          onChangeText={setSearch}
          onSubmitEditing={() => finish(onEndEditing)}
          onBlur={({ nativeEvent }) => leave(nativeEvent)}
          placeholder={strings('What are you looking for?')}
          placeholderTextColor="#898989"
          returnKeyType="done"
          style={styles.text}
        />
      </FieldBox>
    </View>
  );
}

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
