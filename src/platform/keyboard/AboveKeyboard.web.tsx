import { View } from 'react-native';
import type * as Phone from './AboveKeyboard';

export const AboveKeyboard: typeof Phone.AboveKeyboard = (props) => <View {...props} />;
