import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType } from 'react';
import { backToOpener } from '@/app/navigation/backToOpener';
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { loadOrThrow } from '@/platform/modules/loadOrThrow';
import { defaultNavigationHeaderOptions } from './navigationHeader';
import { screenLayout } from './screenLayout';

interface Props<Screens extends ScreenTable> {
  screens: Screens;
  initialRouteName: keyof Screens & string;
  screenOptions?: NativeStackNavigationOptions;
  layout?: StackLayout;
}

/** A frame round the whole stack, which stays while the screens in it change. */
export type StackLayout = ComponentProps<typeof Stack.Navigator>['layout'];

const Stack = createNativeStackNavigator<ParamListBase>();

/** A stack with the app's header, in which each screen loads and fails alone. */
export function ScreenStack<Screens extends ScreenTable>({
  screens,
  initialRouteName,
  screenOptions = defaultNavigationHeaderOptions,
  layout,
}: Props<Screens>) {
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={screenOptions}
      layout={layout}
      screenLayout={screenLayout}
      screenListeners={backToOpener}
    >
      {Object.entries(screens).map(([name, { screen, options }]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={() => loadOrThrow(screen as () => ComponentType)}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
}
