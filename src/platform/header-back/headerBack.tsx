import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

/**
 * The name and the arrow of the header's way back; phones have their own. A browser's arrow has to be drawn: a picture
 * would queue behind requests that get no answer.
 */
export function headerBack(
  _name: () => string,
  _arrow: () => ReactNode,
): Pick<NativeStackNavigationOptions, 'headerLeft'> {
  return {};
}
