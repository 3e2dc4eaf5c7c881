/*
 * Walks through the tabs by press, by address and by browser history, and checks that the selected
 * tab, the address and the reports to the gateway agree. The selected tab is read from its
 * accessible name, in which ', tab' sets the main tabs apart from other elements with that role.
 * Several steps depend on the exact history built up before them, so an extra or missing
 * navigation shows up as the wrong tab after going back.
 */
import { expect, test } from './harness/test';

test('through the tabs and back, as the gateway counts it', async ({ app, gateway }) => {
  await app.open();
  // A function, because the address has to be read afresh after each navigation.
  const address = () => new URL(app.page.url()).pathname;
  expect(address()).toBe('/planner/dashboard');

  for (const tab of ['Vertrektijden', 'Kaart', 'Tickets', 'Meer']) {
    await app.press(`${tab}, tab`);
    await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(
      new RegExp(`^${tab}`),
    );
    await app.takesPicture(tab);
  }
  expect(address()).toBe('/menu');
  // This second press must add no history entry; otherwise going back below would land on Meer
  // again instead of Tickets.
  await app.press('Meer, tab');

  await app.page.goBack();
  await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(/^Tickets/);
  expect(address()).toBe('/tickets/travel');
  await app.page.goBack();
  await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(/^Kaart/);

  // The start of the session is listed by its action name, since that report has no url to put
  // first.
  const reports = () => gateway.asked('/analytics').map(({ query }) => query.url ?? query.action_name);
  await expect
    .poll(reports)
    .toEqual([
      'Session/Start',
      ...['departures/departuresScreen', 'map/mapScreen', 'shop/travelTickets', 'menu/overview'].map(routeUrl),
      ...['shop/travelTickets', 'map/mapScreen'].map(routeUrl),
    ]);
});

function routeUrl(path: string): string {
  return `velunoapp://appNavigator/${path}`;
}

test('a tab is found as it was left, and pressing it again changes nothing', async ({ app }) => {
  await app.open('menu');
  await app.opensDeveloperMenu();
  await app.press('Test screens');
  await app.press('Icons overview');
  const header = app.page.getByRole('heading', { name: 'Icons overview' }).filter({ visible: true });
  await expect(header).toBeVisible();
  await app.press('Kaart, tab');
  await expect(header).toBeHidden();
  await app.press('Meer, tab');
  // The tab is already selected now, and the press must not send its stack back to the first
  // screen.
  await app.press('Meer, tab');
  await expect(header).toBeVisible();

  await app.page.goBack();
  await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(/^Kaart/);
  // Forward returns to Meer with the icons still on top, so Terug has one screen to leave and ends
  // at the list of test screens.
  await app.page.goForward();
  await app.press('Terug');
  await expect(
    app.page.getByRole('heading', { name: 'Test Screens', exact: true }).filter({ visible: true }),
  ).toBeVisible();
});

test('back from the widget settings leads to where they were opened', async ({ app, page }) => {
  const openSettings = async () => {
    // Both names of the button are accepted, so the helper works whether widgets are still to be
    // added or can be edited.
    await app.press(/^Widgets (toevoegen|bewerken)$/);
    await app.sees('Mijn Widgets');
  };
  await app.open();
  await openSettings();
  await page.getByTestId('unused-widget-route').click();
  await app.press('Terug');
  await app.sees('Favoriete routes');
  expect(new URL(page.url()).pathname).toBe('/planner/dashboard');

  await openSettings();
  // The browser's own back has to lead to the same place as the button in the app did above.
  await page.goBack();
  await app.sees('Favoriete routes');
  await app.press('Meer, tab');
  await app.sees('Voorkeuren');
  await app.press('Reisplanner, tab');

  // Left by a change of tab this time, the settings are found again under Meer, and Terug then
  // leads to the menu instead of the dashboard.
  await openSettings();
  await app.press('Kaart, tab');
  await app.press('Meer, tab');
  await app.sees('Mijn Widgets');
  await app.press('Terug');
  await app.sees('Voorkeuren');
});

test('a gateway that never counts is not felt', async ({ app, gateway }) => {
  gateway.order('/analytics', { delayMillis: 60_000 });
  await app.open();
  await app.press('Kaart, tab');
  await app.press('Meer, tab');
  await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(/^Meer/);
  // Three screens have been opened by now, yet one request went out: while its answer is held back
  // for 60 seconds, later reports wait instead of piling up.
  expect(gateway.asked('/analytics')).toHaveLength(1);
});

/**
 * The order matters to the test below. The unknown address comes last and falls back to the
 * planner, so one step back from there must give Meer.
 */
const links = {
  'departures/realtime-departures': 'Vertrektijden',
  'map/around-me': 'Kaart',
  'tickets/buy/': 'Tickets',
  'menu?screen=debugInfo': 'Meer',
  'nowhere/at/all': 'Reisplanner',
};

test('addresses open their tab, also in place of another, and outlive a reload', async ({ app }) => {
  const selected = app.page.getByRole('tab', { selected: true, name: ', tab' });
  for (const [path, tab] of Object.entries(links)) {
    await app.open(path);
    await expect(selected).toHaveAccessibleName(new RegExp(`^${tab}`));
  }
  await app.page.goBack();
  await expect(selected).toHaveAccessibleName(/^Meer/);
  await app.page.reload();
  await expect(selected).toHaveAccessibleName(/^Meer/);
  await app.press('Kaart, tab');
  // History has to work after the reload too: Kaart was added on top of the reloaded page, and
  // back returns to it.
  await app.page.goBack();
  await expect(selected).toHaveAccessibleName(/^Meer/);
});

test('what a traveller picks or plans stays out of the address', async ({ app }) => {
  await app.open();
  await app.press('Naar:');
  await expect(app.page.getByTestId('text-input').filter({ visible: true })).toBeVisible();
  // The picker covers the tabs, yet the address below is still that of the dashboard, without
  // query or hash.
  await expect(app.page.getByRole('tablist')).toBeHidden();
  const { pathname, search, hash } = new URL(app.page.url());
  expect([pathname, search, hash]).toEqual(['/planner/dashboard', '', '']);

  await app.page.reload();
  await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(/^Reisplanner/);
  await app.press('Naar:');
  // Although the address did not change, opening the picker counts as a step in the history. Role
  // locators skip hidden elements, so finding the selected tab shows that the picker has closed.
  await app.page.goBack();
  await expect(app.page.getByRole('tab', { selected: true, name: ', tab' })).toHaveAccessibleName(/^Reisplanner/);
});
