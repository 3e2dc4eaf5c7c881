const shortestPause = 1000;
const longestPause = 300_000;

interface Work {
  isLeft(): boolean;
  /** Does a piece of it. */
  proceed(): Promise<void>;
  onFailure(error: unknown): void;
}

/** Works piece by piece until nothing is left. After a failure it tries again by itself, less and less often. */
export class SaveLoop {
  private running?: Promise<void>;
  private retry?: ReturnType<typeof setTimeout>;
  private pause = shortestPause;

  constructor(private readonly work: Work) {}

  start(): void {
    if (!this.running && this.work.isLeft()) this.finish().catch(() => undefined);
  }

  /** Kept once nothing is left; fails when a piece fails. */
  finish(): Promise<void> {
    this.running ??= this.run();
    return this.running;
  }

  private async run(): Promise<void> {
    // What changes in the same moment is one piece of work.
    await Promise.resolve();
    clearTimeout(this.retry);
    try {
      while (this.work.isLeft()) await this.work.proceed();
      this.pause = shortestPause;
    } catch (error) {
      this.work.onFailure(error);
      this.retry = setTimeout(() => this.start(), this.pause);
      this.pause = Math.min(this.pause * 2, longestPause);
      throw error;
    } finally {
      this.running = undefined;
    }
  }
}
