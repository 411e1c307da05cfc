import { readFileSync } from 'node:fs';
import path from 'node:path';
import { findLayerErrors } from './findLayerErrors.ts';
import { listFiles } from './listFiles.ts';

const root = path.resolve(import.meta.dirname, '..');
const exclude = ['**/*.d.ts', '**/node_modules/**'];
const files = listFiles('packages/*/*/**/*.{ts,tsx}', { cwd: root, exclude });
const sources = new Map(files.map((file) => [file, readFileSync(path.join(root, file), 'utf8')]));

const errors = findLayerErrors(sources);
for (const error of errors) console.error(error);
if (errors.length > 0) process.exit(1);
console.log(`${files.length} files follow the layers`);
