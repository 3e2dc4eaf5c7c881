/*
 * Checks that the explanation modal offers a retry when the CMS request fails, by letting a test
 * gateway answer with status 400.
 */
import { screen } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway } from '../../../../../gateway/testGateway';
import { AccessibilityInfoType } from '../../public/stopwise/AccessibilityInfoType';
import { AccessibilityInfoModal } from './AccessibilityInfoModal';

test('an explanation that could not be loaded can be asked for again', async () => {
  const gateway = await startTestGateway();
  gateway.order('/cms/stopwiseexplanationmodal', { status: 400 });
  const app = await startTestApp({ gateway });
  // Holds only what the modal reads from its route, hence the cast where it is passed.
  const route = { params: { options: { type: AccessibilityInfoType.rating } } };
  await drawView(<AccessibilityInfoModal route={route as never} />, app);
  expect(await screen.findByText('Try again')).toBeVisible();
  // Empties the query cache before the gateway closes.
  app.queryClient.clear();
  await gateway.close();
});
