/*
 * Fills a screen with a spinner while there is nothing else to show.
 */
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';

export function LoadingScreen() {
  return (
    <Screen>
      <Spinner style={spinnerStyles.screenSpinner} />
    </Screen>
  );
}
