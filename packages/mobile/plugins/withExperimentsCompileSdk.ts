import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

const SDK = 'ext.ExperimentReactNativeClient_compileSdkVersion = ext.compileSdkVersion';
const VERSIONS = /apply plugin: "expo-root-project"\n/;

/** The experiments package looks for a name of its own. Without it, it compiles for an Android that is too old. */
const withExperimentsCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (contents.includes(SDK)) return gradle;
    if (!VERSIONS.test(contents)) throw new Error('build.gradle does not say where the SDK versions are set');
    gradle.modResults.contents = contents.replace(VERSIONS, (versions) => `${versions}${SDK}\n`);
    return gradle;
  });

export default withExperimentsCompileSdk;
