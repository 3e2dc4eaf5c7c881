// What has to happen before anything of the app.
import 'react-native-gesture-handler';
import { keepSplashScreen } from '../splash-screen/splashScreen';

keepSplashScreen();
