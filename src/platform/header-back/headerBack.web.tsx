import { HeaderBackButton } from '@react-navigation/elements';
import type * as Phone from './headerBack';

export const headerBack: typeof Phone.headerBack = (name, arrow) => ({
  headerLeft: (props) =>
    props.canGoBack && <HeaderBackButton {...props} accessibilityLabel={name()} backImage={arrow} />,
  // The header leaves less room beside a long title than the button takes.
  headerTitleContainerStyle: { paddingHorizontal: 12 },
});
