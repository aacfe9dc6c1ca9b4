import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** The title in the bar above a screen. */
export function useTitle(title: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
