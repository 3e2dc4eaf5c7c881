import type { JourneyAdviceLocation } from '@/app/travel-information/location';

/** A route that the traveller plans often. It is known by the names of its two ends. */
export interface MyRoute {
  from: JourneyAdviceLocation;
  to: JourneyAdviceLocation;
}

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    MyRoute: MyRoute;
  }
}

export function routeKey({ from, to }: MyRoute): string {
  return `${from.displayName}-${to.displayName}`;
}

export function hasSameNames(a: MyRoute, b: MyRoute): boolean {
  return a.from.displayName === b.from.displayName && a.to.displayName === b.to.displayName;
}
