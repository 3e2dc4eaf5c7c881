/** Does the work of this name while no other page of the app does. On a phone there is no other page. */
export function onePageAtATime<Result>(_name: string, work: () => Promise<Result>): Promise<Result> {
  return work();
}
