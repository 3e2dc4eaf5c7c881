import { useEffect, useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';

/** The routes that were in front when the view opened, from the root down. */
export function useRouteNamesFromRoot(): string[] | undefined {
  const navigator = useAppNavigator();
  const [routeNames, setRouteNames] = useState<string[]>();
  useEffect(() => setRouteNames(navigator.routeNames), [navigator]);
  return routeNames;
}

export function isMijnVelunoRoute(routeNames: string[] | undefined): boolean {
  return routeNames?.[1]?.toLowerCase() === 'mijnveluno';
}
