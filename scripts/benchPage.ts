import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runTool } from './setUp';
import { browserBuild } from './webApp';

/** Builds a page of scripts/bench/pages as the app is built. Resolves to the folder in which it stands for a gateway. */
export async function buildBenchPage(file: string): Promise<string> {
  const folder = join(__dirname, '../build/bench', file);
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'index.html'), html);
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', `scripts/bench/pages/${file}`, '--bundle-output', join(folder, 'page.js')];
  const { code, output } = await runTool('expo', ['export:embed', ...options, ...files], browserBuild);
  if (code !== 0) throw new Error(`The page ${file} can’t be built:\n${output}`);
  return folder;
}

const html = `<!doctype html>
<meta charset="utf-8">
<body style="margin: 0">
<div id="root" style="display: flex; height: 100vh"></div>
<script src="/page.js" defer></script>
`;
