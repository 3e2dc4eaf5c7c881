import { GetDisruptionAlert } from './legDisruptions';

test('each disruption of a leg has a text, in the language asked for where it can', () => {
  const disruptions = [
    { key: 'a', texts: { nl: 'Vertraging', en: 'Delays' } },
    { key: 'b', texts: { nl: 'Werkzaamheden' } },
    { key: 'c', texts: {} },
  ];
  const alerts = GetDisruptionAlert({
    disruptions,
    operatorName: '',
    language: 'en',
    emptyDisruptionMessage: 'No text',
  });
  expect(alerts.map(({ message }) => message)).toEqual(['Delays', 'Werkzaamheden', 'No text']);
  expect(GetDisruptionAlert({ operatorName: '', language: 'nl', emptyDisruptionMessage: 'No text' })).toEqual([]);
});
