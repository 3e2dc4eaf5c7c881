import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** What travellers change at the gateway. It outlasts a restart where it is given a file. */
export class Memory {
  private readonly records: Record<string, object>;
  private saved = '{}';

  constructor(private readonly file?: string) {
    if (file && existsSync(file)) this.saved = readFileSync(file, 'utf8');
    this.records = JSON.parse(this.saved);
  }

  /** The record of this name, plain JSON data, to be changed in place. */
  keep<Data extends object>(name: string, initial: Data): Data {
    this.records[name] = { ...initial, ...this.records[name] };
    return this.records[name] as Data;
  }

  /** The server calls this before each answer, so that it never confirms what a restart would lose. */
  save(): void {
    if (!this.file) return;
    const text = JSON.stringify(this.records);
    if (text === this.saved) return;
    mkdirSync(dirname(this.file), { recursive: true });
    writeFileSync(`${this.file}.new`, text, { mode: 0o600 });
    renameSync(`${this.file}.new`, this.file);
    this.saved = text;
  }
}
