import { registerRootComponent } from 'expo';
import { StatusBar } from 'expo-status-bar';
import { Text, View } from 'react-native';

// What a new Expo project shows.

registerRootComponent(() => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Text testID="text">Open up App.tsx to start working on your app!</Text>
    <StatusBar style="auto" />
  </View>
));
