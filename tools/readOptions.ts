import { type ParseArgsConfig, parseArgs } from 'node:util';

/** Like `parseArgs`, but a mistyped option ends the command with the list of valid ones. */
export const readOptions = <Config extends ParseArgsConfig>(config: Config) => {
  try {
    return parseArgs(config);
  } catch (error) {
    const [reason] = String(error instanceof Error ? error.message : error).split('. ');
    const names = Object.keys(config.options ?? {}).map((name) => `--${name}`);
    console.error(`${reason}. Options: ${names.join(', ')}`);
    process.exit(1);
  }
};
