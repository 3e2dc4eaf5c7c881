import { encryptedStorage } from './encryptedStorage';

test('texts are sealed with one key, however the first calls meet and whatever the keychain does', async () => {
  const keychain = jest.requireMock('expo-secure-store');
  jest.spyOn(keychain, 'getItemAsync').mockRejectedValueOnce(new Error('Phone is locked'));
  await expect(encryptedStorage.setItem('ticket', 'lost')).rejects.toThrow('Phone is locked');

  const texts = Object.entries({ ticket: '€ 2,50 \u{1f68b}', account: 'x'.repeat(100_000) });
  await Promise.all(texts.map(([name, text]) => encryptedStorage.setItem(name, text)));

  for (const [name, text] of texts) expect(await encryptedStorage.getItem(name)).toBe(text);
  expect(await encryptedStorage.getItem('absent')).toBeNull();
});
