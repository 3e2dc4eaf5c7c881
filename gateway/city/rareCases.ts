/** A journey that the city tells for this question, by the names of its stops and its planned departure. */
interface RareCase {
  now: string;
  from: string;
  to: string;
  departure: string;
}

const morning = { now: '2026-03-02T08:15:00', from: 'Lindervoort Centraal' };

/** Where a test finds what seldom happens. The first ride also stands among the departures of `from`. */
export const rareCases = {
  /** Tram 7. */
  cancelledTrip: { now: '2026-03-02T08:35:00', from: 'Lijnbaanpier', to: 'Kramsvogellaan', departure: '08:42' },
  /** Bus 27 still runs now, and is cancelled at 10:35. */
  tripCancelledSoon: { now: '2026-03-02T10:31:00', from: 'Vest', to: 'Boskriekdreef', departure: '10:46' },
  /** Tram 1 joins its route further on. */
  skippedStop: { ...morning, to: 'Guldensteeg', departure: '08:36' },
  lateTrain: { ...morning, to: 'Lindervoort Zuid', departure: '08:32' },
  /** A late train misses the metro, and another journey takes its place. */
  missedChange: { ...morning, to: 'Heeswoudselaan', departure: '08:32' },
  /** Tram 3. */
  fullVehicle: { ...morning, to: 'Baarsweg', departure: '08:22' },
  /** Tram 5 passes works. */
  disturbedLeg: { ...morning, from: 'Veulenweg', to: 'Elzenlaan', departure: '08:24' },
  /** The railway tells of a disruption, and gives no text. */
  untoldDisruption: { ...morning, from: 'Lindervoort West', to: 'Elzenmeer', departure: '08:28' },
} satisfies Record<string, RareCase>;
