import { HeaderBackButton } from '@react-navigation/elements';
import type * as Phone from './headerBack';

export const headerBack: typeof Phone.headerBack = (name) => ({
  headerLeft: (props) => props.canGoBack && <HeaderBackButton {...props} accessibilityLabel={name()} />,
});
