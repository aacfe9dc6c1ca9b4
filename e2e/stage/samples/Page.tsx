/*
 * Puts its children in a scrolling column that fills the available height.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

export const Page = ({ children }: { children: ReactNode }) => (
  <ScrollView style={{ flex: 1 }} contentContainerStyle={{ gap: 12, paddingVertical: 16 }}>
    {children}
  </ScrollView>
);
