import { ServerSettings } from './ServerSettings';

/** One server environment, with the developer's switches that slow down or fail its requests. */
export type AppProfile = Readonly<typeof BLANK_PROFILE>;

const BLANK_PROFILE = {
  appProfileCode: '',
  visualName: '',
  base_url: '',
  /** When empty, the core server's URL is used. */
  social_server_base_url: '',
  client_id: '',
  client_secret: '',
  inject_social_nasty: false,
  inject_nasty: false,
  inject_network_post_response_error: false,
  inject_network_delays_0: false,
  inject_network_delays_1: false,
  inject_network_delays_2: false,
  inject_random_network_errors_1: false,
  inject_x_errors: false,
  inject_login_credentials_qa_dev: false,
  inject_login_credentials_qa_qa: false,
  inject_login_credentials_qa_stg: false,
  inject_network_delay_in_millis: 0,
};

const DEVELOPER_SERVERS = 25;

function builtIn(appProfileCode: string, visualName: string, core: string, social: string, group: 'PROD' | 'DEV') {
  return {
    ...BLANK_PROFILE,
    appProfileCode,
    visualName,
    base_url: ServerSettings.url(`APP_CORE_URL_${core}`),
    social_server_base_url: ServerSettings.url(`APP_SOCIAL_URL_${social}`),
    ...ServerSettings.credentials(group),
  };
}

function developerProfile(number: number): AppProfile {
  const name = `dw5${String(number).padStart(2, '0')}`;
  const profile = builtIn(name.toUpperCase(), name.toUpperCase(), 'DEVELOPER', 'DEV', 'DEV');
  return { ...profile, base_url: profile.base_url.replace('{name}', name) };
}

export const prodProfile = (): AppProfile => builtIn('prod', 'prod', 'PROD', 'PROD', 'PROD');
export const devProfile = (): AppProfile => builtIn('dev', 'dev', 'DEV', 'DEV', 'DEV');

export const builtInProfiles = (): AppProfile[] => [
  prodProfile(),
  builtIn('staging', 'staging', 'STAGING', 'PROD', 'PROD'),
  devProfile(),
  builtIn('prod_staging_social', 'prod (staging social)', 'PROD', 'STAGING', 'PROD'),
  ...Array.from({ length: DEVELOPER_SERVERS }, (_, index) => developerProfile(index + 1)),
];

/** Parses the stored list. A non-array counts as empty, and a field of the wrong type gets its default. */
export function parseProfiles(text: string): AppProfile[] {
  try {
    const stored: unknown = JSON.parse(text);
    return Array.isArray(stored) ? stored.map(readProfile) : [];
  } catch {
    return [];
  }
}

function readProfile(stored: Record<string, unknown>): AppProfile {
  const known = Object.entries(BLANK_PROFILE).filter(([name, blank]) => typeof stored[name] === typeof blank);
  return { ...BLANK_PROFILE, ...Object.fromEntries(known.map(([name]) => [name, stored[name]])) };
}
