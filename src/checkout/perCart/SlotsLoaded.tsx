import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import type { DeliverySlot } from '../../cart/records';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { NoData } from '../../components/lists/NoData';
import { errorText } from '../../core/requests/request';
import type { Answer } from '../../core/requests/useAnswer';
import { useMyColors } from '../../core/theme/Theme';

interface SlotsLoadedProps {
  slots?: DeliverySlot[];
  /** What the server says of the last choice. */
  answer: Answer<unknown>;
  children: (slots: DeliverySlot[]) => ReactNode;
}

/** Shows the times of the chosen day once they are certain. */
export function SlotsLoaded({ slots = [], answer, children }: SlotsLoadedProps) {
  const { refreshColor } = useMyColors();
  if (answer.loading) return <ActivityIndicator color={refreshColor} style={styles.loading} />;
  if (answer.failure) {
    return <LoadFailed text={errorText(answer.failure)} onRetry={answer.reload} />;
  }
  return slots.length ? children(slots) : <NoData top />;
}

// As high as the times.
const styles = StyleSheet.create({ loading: { height: 48 } });
