/*
 * Sets the text of a question in paragraph style, either as given or built around an emphasised
 * action.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { Text } from '../Text';

/** What a dialog with two answers asks. */
export const Question = ({ children }: { children: ReactNode }) => (
  <Text style={textStyles.paragraph}>{children}</Text>
);

interface ReallyWantToProps {
  action: string;
  /** What it would be done to. */
  object?: string;
}

/**
 * JSX drops the line break between `action` and `object`, so `object` has to bring its own leading
 * space: "delete" and " this lamb" join to "delete this lamb".
 */
export const ReallyWantTo = ({ action, object = '' }: ReallyWantToProps) => (
  <Question>
    {strings('Do you really want to')} <Text style={styles.strong}>{action}</Text>
    {object}
    {strings('?')}
  </Question>
);

const styles = StyleSheet.create({
  strong: { fontFamily: myfonts.SemiBold },
});
