import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { useKeptPage } from '../../core/keptPages';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { ChoiceDialog } from './ChoiceDialog';
import { Question } from './Question';

interface LeaveQuestion {
  question: TextKey;
  /** What the button says that keeps the page. */
  stay: TextKey;
  picture: ImageSourcePropType;
}

/** Asks before a page is closed that the customer would miss. What follows it may take its place. */
export function useLeaveQuestion(isAsked: boolean, { question, stay, picture }: LeaveQuestion) {
  const navigation = useNavigation();
  useKeptPage(isAsked);
  const [wayOut, setWayOut] = useState<NavigationAction>();
  usePreventRemove(isAsked, ({ data: { action } }) => {
    if (action.type === 'RESET') navigation.dispatch(action);
    else setWayOut(action);
  });

  return (
    <ChoiceDialog
      isVisible={!!wayOut}
      label={strings(question)}
      picture={picture}
      choices={[
        { title: strings('Leave'), onPress: () => wayOut && navigation.dispatch(wayOut) },
        { title: strings(stay), onPress: () => setWayOut(undefined) },
      ]}
    >
      <Question>{strings(question)}</Question>
    </ChoiceDialog>
  );
}
