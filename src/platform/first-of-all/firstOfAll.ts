// What has to be loaded before anything of the app.
import 'react-native-gesture-handler';
