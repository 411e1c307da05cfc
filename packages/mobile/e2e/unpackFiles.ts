/** Unpacks the browser and what a bare machine lacks for it into the folder for temporary files. */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import Chromium, { inflate } from '@sparticuz/chromium';

const libraries = new URL('../bin/al2023.tar.br', import.meta.resolve('@sparticuz/chromium'));
await Promise.all([Chromium.executablePath(), inflate(fileURLToPath(libraries))]);

// The list of fonts that comes with them only knows places outside this folder.
writeFileSync(
  path.join(tmpdir(), 'fonts/fonts.conf'),
  '<fontconfig><dir prefix="relative">fonts</dir></fontconfig>',
);
