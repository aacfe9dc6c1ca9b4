import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { strings, type TextKey } from '../../core/localisation/Localization';
import { useKeptPage } from '../../core/routing/keptPages';
import { ChoiceDialog } from './ChoiceDialog';
import { Question } from './Question';
import { RootWindow } from './RootWindow';

interface LeaveQuestion {
  question: TextKey;
  /** What the button says that keeps the page. */
  stay: TextKey;
  picture: ImageSourcePropType;
}

/** Asks before a page is closed that the customer would miss. What follows it may take its place. */
export function useLeaveQuestion(isAsked: boolean, { question, stay, picture }: LeaveQuestion) {
  const navigation = useNavigation();
  /** What the customer has to agree to. */
  const [leave, setLeave] = useState<() => void>();
  const ask = (then: () => void) => setLeave(() => then);
  useKeptPage(isAsked, ask);
  usePreventRemove(isAsked, ({ data: { action } }) => {
    if (action.type === 'RESET') navigation.dispatch(action);
    else ask(() => navigation.dispatch(action));
  });

  return (
    <RootWindow>
      <ChoiceDialog
        isVisible={!!leave}
        label={strings(question)}
        picture={picture}
        choices={[
          {
            title: strings('Leave'),
            onPress: () => {
              setLeave(undefined);
              leave?.();
            },
          },
          { title: strings(stay), onPress: () => setLeave(undefined) },
        ]}
      >
        <Question>{strings(question)}</Question>
      </ChoiceDialog>
    </RootWindow>
  );
}
