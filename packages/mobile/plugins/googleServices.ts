import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** Firebase checks the format of the API key at launch. */
const API_KEY = 'A'.padEnd(39, '0');
const PROJECT_NUMBER = '1';
const CLIENT = `${PROJECT_NUMBER}-none.apps.googleusercontent.com`;

const androidFile = (appIdentifier: string) =>
  JSON.stringify({
    project_info: { project_number: PROJECT_NUMBER, project_id: 'none' },
    client: [
      {
        client_info: {
          mobilesdk_app_id: `1:${PROJECT_NUMBER}:android:0`,
          android_client_info: { package_name: appIdentifier },
        },
        api_key: [{ current_key: API_KEY }],
      },
    ],
    configuration_version: '1',
  });

const iosFile = (appIdentifier: string) => {
  const values = {
    API_KEY,
    GCM_SENDER_ID: PROJECT_NUMBER,
    PLIST_VERSION: '1',
    BUNDLE_ID: appIdentifier,
    PROJECT_ID: 'none',
    GOOGLE_APP_ID: `1:${PROJECT_NUMBER}:ios:0`,
    CLIENT_ID: CLIENT,
    REVERSED_CLIENT_ID: CLIENT.split('.').reverse().join('.'),
  };
  const entries = Object.entries(values).map(([key, value]) => `<key>${key}</key><string>${value}</string>`);
  return `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>${entries.join('')}</dict></plist>
`;
};

/** Writes configuration files with fake keys, to generate the native projects without a Firebase account. */
export const writeFakeGoogleServices = (folder: string, appIdentifier: string) => {
  const android = path.join(folder, 'google-services.json');
  const ios = path.join(folder, 'GoogleService-Info.plist');
  mkdirSync(folder, { recursive: true });
  writeFileSync(android, androidFile(appIdentifier));
  writeFileSync(ios, iosFile(appIdentifier));
  return { android, ios };
};
