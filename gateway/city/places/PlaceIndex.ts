import type { Place } from './place';

/** Everything that a traveller can search for by name. */
export class PlaceIndex {
  private readonly byId: Map<string, Place>;

  constructor(readonly all: readonly Place[]) {
    this.byId = new Map(all.map((place) => [place.id, place]));
  }

  /** By its id, or by a coordinate id such as "@52.378,4.8997". */
  find(id: string): Place | undefined {
    return this.byId.get(id);
  }

  /** Best first; without types, places of every type. */
  search(query: string, types?: readonly Place['type'][], limit = 20): Place[] {
    const text = query.trim().toLowerCase();
    return this.all
      .filter((place) => !types?.length || types.includes(place.type))
      .filter((place) => place.id.toLowerCase() === text || place.displayName.toLowerCase().includes(text))
      .slice(0, limit);
  }
}
