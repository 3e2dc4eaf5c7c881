import { takeColumnForWindow } from '../app-window/takeColumnForWindow.web';
import { keepSizesWhileCovered } from '../covered-views/keepSizesWhileCovered.web';

// Sets up `import()` and live reload; all of 'expo' would bring the views' libraries along. Gestures need no set-up.
// Not an import, which would have the type checker go through Expo's sources.
require('expo/src/Expo.fx');

takeColumnForWindow();
keepSizesWhileCovered();
