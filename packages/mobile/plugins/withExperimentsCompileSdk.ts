import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';
import { insertAfter } from './insertAfter.ts';

const SDK_VERSIONS = /apply plugin: "expo-root-project"\n/;
const EXPERIMENTS_SDK = 'ext.ExperimentReactNativeClient_compileSdkVersion = ext.compileSdkVersion\n';

/** The experiments SDK has its own setting for the Android version, whose default is too old. */
const withExperimentsCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (gradle) => {
    gradle.modResults.contents = insertAfter(gradle.modResults.contents, SDK_VERSIONS, EXPERIMENTS_SDK);
    return gradle;
  });

export default withExperimentsCompileSdk;
