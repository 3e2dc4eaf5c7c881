import { Injector, Service } from './Injector';

class Address {
  constructor(readonly text: string) {}
}

@Service(Address)
class Mailbox {
  constructor(readonly address: Address) {}
}

@Service(Mailbox, Injector)
class Postman {
  constructor(
    readonly mailbox: Mailbox,
    readonly injector: Injector,
  ) {}
}

test('every service exists once and receives the registry’s own instances', () => {
  const injector = new Injector();
  injector.bindTo(Address, new Address('Kade 1'));

  const postman = injector.resolve(Postman);

  expect(postman.mailbox.address.text).toBe('Kade 1');
  expect(postman.mailbox).toBe(injector.resolve(Mailbox));
  expect(postman.injector).toBe(injector);
});

test('a function is called once, also when its result is still pending', async () => {
  const injector = new Injector();
  const refresh = jest.fn(async (_: Injector) => 'done');

  const results = await Promise.all([injector.resolve(refresh), injector.resolve(refresh)]);

  expect(results).toEqual(['done', 'done']);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(refresh).toHaveBeenCalledWith(injector);
});
