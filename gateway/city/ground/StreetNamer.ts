import type { Random } from '../random';
import type { District, Style } from './districts';
import { streetThemes, type Theme } from './streetThemes';

const longEndings = ['laan', 'weg', 'straat', 'dreef'];
const shortEndings = ['hof', 'pad', 'plein'];
const endings: Record<Style, string[]> = {
  oldTown: ['straat', 'steeg', 'gang', 'markt', 'poort', 'hof'],
  terraces: ['straat', 'straat', 'laan', 'kade', 'hof', 'plantsoen'],
  garden: ['laan', 'straat', 'hof', 'singel', 'weg', 'plantsoen'],
  modern: ['dreef', 'laan', 'hof', 'veld', 'straat', 'oord'],
  harbour: ['weg', 'straat', 'kade', 'pier'],
  village: ['straat', 'weg', 'laan', 'hof', 'pad', 'akker'],
};

/** Gives every street of a town a name of its own, from the theme of its neighbourhood. */
export class StreetNamer {
  private readonly given = new Set<string>();

  constructor(
    private readonly random: Random,
    /** The names of the main roads. */
    private readonly reserved: ReadonlySet<string>,
  ) {}

  nameFor(district: District, metres: number): string {
    const preferred = metres > 500 ? longEndings : metres < 110 ? shortEndings : endings[district.style];
    for (let attempt = 0; attempt < 12; attempt++) {
      const name = this.compose(district.theme, this.random.pick(preferred));
      if (this.take(name, district.town)) return name;
    }
    return this.firstFree(district);
  }

  private compose(theme: Theme, ending: string): string {
    const stems = streetThemes[theme].split(' ');
    return `${this.random.pick(stems)}${ending}`;
  }

  private firstFree({ theme, town, style }: District): string {
    for (const prefix of ['', 'Korte ', 'Lange ', 'Nieuwe ', 'Oude ', 'Eerste ', 'Tweede ', 'Derde ']) {
      for (const stem of streetThemes[theme].split(' ')) {
        for (const ending of [...endings[style], ...longEndings, ...shortEndings]) {
          const name = `${prefix}${stem}${ending}`;
          if (this.take(name, town)) return name;
        }
      }
    }
    throw new Error(`No street names left for the theme ${theme}`);
  }

  private take(name: string, town: string): boolean {
    const key = `${town}/${name}`;
    if (this.reserved.has(name) || this.given.has(key)) return false;
    this.given.add(key);
    return true;
  }
}
