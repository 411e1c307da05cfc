// In plain JavaScript, because old versions of Node can't run TypeScript.
if (!process.features.typescript) {
  console.error(`Node ${process.version} is too old. The newer one was not downloaded, because npm ignores install scripts.
Allow this one with: npm rebuild node --ignore-scripts=false`);
  process.exit(1);
}
