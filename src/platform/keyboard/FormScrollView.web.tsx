import { ScrollView } from 'react-native';
import type * as Phone from './FormScrollView';

export const FormScrollView: typeof Phone.FormScrollView = (props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
