import type { Page } from 'playwright-core';

declare global {
  interface Window {
    /** For each of React's commits, how many components it drew. */
    commits: number[];
    /** The test ids of the components that were drawn anew, as opposed to for the first time. */
    redrawn: string[];
  }
}

/** Before the app is opened. React tells its developer tools of every commit, in a release build too. */
export async function listenToCommits(page: Page): Promise<void> {
  await page.addInitScript(standInForDeveloperTools);
}

/** The commits of the coming time, each as the number of components that it drew. */
export async function commitsDuring(page: Page, millis: number): Promise<number[]> {
  await page.evaluate(() => {
    window.commits = [];
  });
  await page.waitForTimeout(millis);
  return page.evaluate(() => window.commits);
}

interface Fiber {
  flags: number;
  memoizedProps: { testID?: string } | null;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/** Runs in the page. */
function standInForDeveloperTools(): void {
  const performedWork = 1;
  window.commits = [];
  window.redrawn = [];
  const tools = {
    supportsFiber: true,
    inject() {
      return 1;
    },
    onCommitFiberRoot(_renderer: number, root: { current: Fiber }) {
      const visited = [root.current];
      for (const fiber of visited) {
        // Where React has skipped a branch, it is still that of the commit before.
        if (fiber.child === fiber.alternate?.child) continue;
        for (let child = fiber.child; child; child = child.sibling) visited.push(child);
      }
      const drawn = visited.filter(({ flags }) => flags & performedWork);
      window.commits.push(drawn.length);
      window.redrawn.push(...drawn.flatMap(({ alternate }) => alternate?.memoizedProps?.testID ?? []));
    },
  };
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: tools });
}
