import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** For a screen whose title depends on what it shows. */
export function useHeaderTitle(title: string): void {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
