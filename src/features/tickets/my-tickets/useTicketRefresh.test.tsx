/*
 * Checks that the refresh hook reacts to a returning connection only while its screen is in front.
 * The hook runs in a real native stack, and a spy in place of `askAgain` counts the calls, first
 * with the tickets in front and then with the cart above them.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { onlineManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { Ordering } from '@/features/shop/public/orders/Ordering';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { useTicketRefresh } from './useTicketRefresh';

type Routes = { tickets: undefined; cart: undefined };

const Stack = createNativeStackNavigator<Routes>();
/**
 * Set when `Tickets` renders, so it can be called only after `drawView`.
 */
let openCart: () => void;

function Tickets({ navigation }: NativeStackScreenProps<Routes, 'tickets'>) {
  openCart = () => navigation.navigate('cart');
  useTicketRefresh(true);
  return null;
}

test('an unanswered order is asked after in front only: the cart above tells of its own', async () => {
  const app = await startTestApp();
  const askAgain = jest.spyOn(app.injector.resolve(Ordering), 'askAgain').mockResolvedValue([]);
  await drawView(
    <Stack.Navigator>
      <Stack.Screen name="tickets" component={Tickets} />
      <Stack.Screen name="cart">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    app,
  );

  async function countAfterTunnel() {
    // Drops the calls made on mounting or by an earlier round.
    askAgain.mockClear();
    await act(async () => {
      // `onlineManager` tells its listeners of changes only, so it has to go offline first.
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    });
    return askAgain.mock.calls.length;
  }
  expect(await countAfterTunnel()).toBe(1);
  await act(async () => openCart());
  expect(await countAfterTunnel()).toBe(0);
});
