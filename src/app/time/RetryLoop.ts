const shortestPause = 100;
const longestPause = 60_000;

interface Work {
  isLeft(): boolean;
  /** Does a piece of it. */
  proceed(): Promise<void>;
  onFailure(error: unknown): void;
}

/** Works piece by piece until nothing is left. After a failure it tries again by itself, less and less often. */
export class RetryLoop {
  private running?: Promise<void>;
  private retry?: ReturnType<typeof setTimeout>;
  private pause = shortestPause;

  constructor(private readonly work: Work) {}

  start(): void {
    if (!this.running && this.work.isLeft()) this.finish().catch(() => undefined);
  }

  /** Resolves once nothing is left; rejects when a piece fails. */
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
      this.pause = Math.min(this.pause * 4, longestPause);
      throw error;
    } finally {
      this.running = undefined;
    }
  }
}
