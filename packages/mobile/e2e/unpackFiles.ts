/** Unpacks the browser, and the libraries and fonts that a minimal machine lacks, into the temporary folder. */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import Chromium, { inflate } from '@sparticuz/chromium';

const libraries = new URL('../bin/al2023.tar.br', import.meta.resolve('@sparticuz/chromium'));
await Promise.all([Chromium.executablePath(), inflate(fileURLToPath(libraries))]);

// The packed font configuration only contains absolute paths outside this folder.
writeFileSync(
  path.join(tmpdir(), 'fonts/fonts.conf'),
  '<fontconfig><dir prefix="relative">fonts</dir></fontconfig>',
);
