import { walk } from './harness/walk';

walk('a traveller sets their options, and keeps a place and a route', async ({ app }) => {
  await app.open();
  await app.pressId('show-travel-options');
  await app.pressId('less-walking');
  await app.pressId('show-speed-settings');
  await app.sees('Snelheid met de scooter');
  await app.takesPicture('travel-options');
  await app.press('Sla keuzes op als standaard');

  await app.pressId('route-location-to');
  await app.types('Zwembad De Fuut');
  await app.press(/favoriet.*Zwembad De Fuut/i);
  await app.types('Thuis', 'Naam voor favoriet');
  await app.takesPicture('new-favourite');
  await app.pressId('add-favorite-location');
  await app.press('Annuleren');

  await app.followsLink('velunoapp://menu/favorites');
  await app.sees('Thuis');
  await app.takesPicture('favourites');
  await app.goesBack();
  await app.press('Voorkeuren aanpassen');
  await app.press('Mijn routes');
  await app.press('Route toevoegen');
  await app.pressId('route-from-picker');
  await app.press('Thuis');
  await app.pressId('route-to-picker');
  await app.types('Lindenpark');
  await app.press('Lindenpark');
  await app.takesPicture('new-route');
  await app.pressId('add-route');
  await app.seesId(/^route-.+-drag$/);
});
