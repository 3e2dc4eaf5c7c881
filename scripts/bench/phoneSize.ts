import { readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { main } from '../../package.json';
import { phoneBuild } from '../phoneApps';
import { runTool } from '../setUp';

/** The code, fonts and pictures that a release build carries, beside those of a new Expo project. */
export async function measure() {
  const figures = [];
  for (const platform of ['android', 'ios']) {
    const app = await megabytesOf(main, platform);
    const empty = await megabytesOf('scripts/bench/pages/empty.tsx', platform);
    figures.push(
      { name: `Export for ${platform}`, value: app, unit: 'MB' },
      { name: `Export for ${platform} of an empty Expo app`, value: empty, unit: 'MB' },
    );
  }
  return figures;
}

async function megabytesOf(entry: string, platform: string): Promise<number> {
  const folder = join(__dirname, '../../build/bench/phone');
  rmSync(folder, { recursive: true, force: true });
  const options = ['--platform', platform, '--dev', 'false', '--bytecode'];
  const files = ['--entry-file', entry, '--bundle-output', join(folder, 'app.hbc'), '--assets-dest', folder];
  const { code, output } = await runTool('expo', ['export:embed', ...options, ...files], phoneBuild);
  if (code !== 0) throw new Error(`${entry} can’t be built for ${platform}:\n${output}`);

  const found = readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => statSync(join(folder, path)));
  return found.filter((file) => file.isFile()).reduce((bytes, { size }) => bytes + size, 0) / 1e6;
}
