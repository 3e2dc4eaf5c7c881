import { simplify } from './matching';
import type { Place } from './place';

/** What else people type, in Dutch or English, for a name that has this in it. */
const otherWords: [inName: RegExp, words: string][] = [
  [/centraal/, 'central cs'],
  [/binnenstad|^zoutwaag/, 'centrum city centre center downtown'],
  [/dierenpark/, 'dierentuin zoo'],
  [/stadion/, 'stadium'],
  [/museum|planetarium|scheepswerf/, 'museum'],
  [/ziekenhuis/, 'ziekenhuis hospital'],
  [/schouwburg|theater|komedie/, 'theater theatre'],
  [/concertzaal|poppodium/, 'muziek music concert hall'],
  [/bioscoop/, 'film cinema'],
  [/bibliotheek/, 'library'],
  [/universiteit|hogeschool/, 'university'],
  [/school /, 'school'],
  [/stadhuis/, 'gemeentehuis town city hall'],
  [/zwembad/, 'swimming pool'],
  [/ijsbaan/, 'ice rink'],
  [/winkelhof/, 'winkelcentrum shopping mall'],
  [/markt$/, 'markt market'],
  [/park$/, 'park'],
  [/^p r /, 'parkeren parking'],
  [/^veer /, 'pont ferry'],
];

/** The words beside its name by which a place is found: its kind, and its name in other words. */
export function searchWordsOf({ displayName, type, transportLocationType }: Place): string {
  if (type === 'Street') return '';
  const name = simplify(displayName);
  const words = otherWords.filter(([inName]) => inName.test(name)).map(([, each]) => each);
  if (type === 'Stop') words.push('halte stop');
  if (type === 'Station') {
    words.push('station', transportLocationType === 'TrainStation' ? 'treinstation train' : 'metrostation subway');
  }
  return words.join(' ');
}
