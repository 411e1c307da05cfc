import { type FSWatcher, readdirSync, watch } from 'node:fs';
import path from 'node:path';

/** Linux limits the number of watched folders, and an editor may have used them up. */
export const canWatchFiles = (root: string) => {
  const watchers: FSWatcher[] = [];
  try {
    for (const entry of readdirSync(root, { recursive: true, withFileTypes: true }))
      if (entry.isDirectory()) watchers.push(watch(path.join(entry.parentPath, entry.name)));
    return true;
  } catch {
    return false;
  } finally {
    for (const watcher of watchers) watcher.close();
  }
};
