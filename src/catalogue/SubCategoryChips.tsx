/*
 * Asks for the sub-categories of a department and offers them as a row of chips under a title. The
 * choice belongs to the parent, which passes the chosen id down and hears of a tap through
 * onChoose.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { ChipRow } from '../components/choices/ChipRow';
import { SectionHeader } from '../components/headers/SectionHeader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { myColors } from '../core/theme/Theme';
import { getSubCategory } from './catalogueRequests';
import type { SubCategory } from './records';

interface SubCategoryChipsProps {
  departmentId: number;
  /**
   * Undefined while nothing is chosen.
   */
  chosenId?: number;
  onChoose: (subCategory: SubCategory) => void;
}

/** The sub-categories of a department, one of which is chosen; nothing where it has none. */
export function SubCategoryChips({ departmentId, chosenId, onChoose }: SubCategoryChipsProps) {
  // Until an answer is there the list is empty, so an empty list alone does not mean that the
  // department has no parts. Only with loading and failure ruled out does the section disappear;
  // after a failure the title stays, with a way to retry.
  const { data = [], loading, failure, reload } = useAnswer(getSubCategory, departmentId);
  if (!loading && !failure && !data.length) return null;

  return (
    <>
      <SectionHeader title={strings('Filter by subsection')} style={styles.title} />
      {failure && <LoadFailed text={errorText(failure)} onRetry={reload} />}
      <ChipRow
        chips={data}
        chosenId={chosenId}
        onChoose={onChoose}
        before={loading && <ActivityIndicator color={myColors.blue2} style={styles.spinner} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 16 },
  spinner: { height: 44 },
});
