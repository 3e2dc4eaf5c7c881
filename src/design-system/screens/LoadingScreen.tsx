import { Spinner } from '../spinner/Spinner';
import { spinnerStyles } from '../style/placeStyles';
import { Screen } from './Screen';

export function LoadingScreen() {
  return (
    <Screen>
      <Spinner style={spinnerStyles.screenSpinner} />
    </Screen>
  );
}
