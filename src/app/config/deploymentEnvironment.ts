/*
 * Holds the server that the app talks to in a store, which starts with the stored choice or else
 * with production. A new choice is both saved and published by setDeploymentEnv. The app's root
 * uses deploymentEnv as its key, so a change there mounts everything anew.
 */
import { enums, type } from 'superstruct';
import { create } from 'zustand';
import { SERVER } from '#/platform/server';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { IS_INTERNAL_TEST } from './constants';

export const DeploymentEnvironment = {
  Development: 'DEVELOPMENT',
  Staging: 'STAGING',
  Production: 'PRODUCTION',
  Custom: 'CUSTOM',
} as const;
export type DeploymentEnvironment =
  (typeof DeploymentEnvironment)[keyof typeof DeploymentEnvironment];

/** Empty stands for the page's own origin. */
export const URL_DOMAIN: Record<DeploymentEnvironment, string> = {
  DEVELOPMENT: process.env.EXPO_PUBLIC_DEVELOPMENT_SERVER ?? SERVER,
  STAGING: process.env.EXPO_PUBLIC_STAGING_SERVER ?? SERVER,
  PRODUCTION: SERVER,
  CUSTOM: 'http://localhost:4000',
};

type Urls = { graphql: string };

/**
 * With an empty domain the result is just /graphql, which a browser resolves against the page's
 * origin.
 */
const urlsOf = (env: DeploymentEnvironment): Urls => ({ graphql: `${URL_DOMAIN[env]}/graphql` });

export const API_URLS: Record<DeploymentEnvironment, Urls> = {
  DEVELOPMENT: urlsOf('DEVELOPMENT'),
  STAGING: urlsOf('STAGING'),
  PRODUCTION: urlsOf('PRODUCTION'),
  CUSTOM: urlsOf('CUSTOM'),
};

/**
 * currentUrl stays unset while nothing has been chosen, although deploymentEnv then says
 * production.
 */
type Choice = { deploymentEnv: DeploymentEnvironment; currentUrl?: Urls };
type DeploymentEnvStore = Choice & {
  setDeploymentEnv: (choice: {
    env: DeploymentEnvironment;
    envUrls: Record<DeploymentEnvironment, Urls>;
  }) => void;
};

const STORED_CHOICE = 'DeploymentEnvStore-storage';

/** What an internal build has stored; in any other it counts for nothing. */
const readChoice = (): Choice | undefined => {
  if (!IS_INTERNAL_TEST) return undefined;
  const servers = enums(Object.keys(API_URLS) as DeploymentEnvironment[]);
  // Only the name is checked and used. The addresses saved beside it are ignored and looked up in
  // API_URLS, so a build with other addresses uses its own.
  const stored = keyValueStorage.getObject(STORED_CHOICE, type({ deploymentEnv: servers }));
  return (
    stored && { deploymentEnv: stored.deploymentEnv, currentUrl: API_URLS[stored.deploymentEnv] }
  );
};

/** The server that an internal build talks to. Release builds never change it. */
export const useDeploymentEnvStore = create<DeploymentEnvStore>()((set) => ({
  deploymentEnv: 'PRODUCTION',
  ...readChoice(),
  setDeploymentEnv({ env, envUrls }) {
    const choice = { deploymentEnv: env, currentUrl: envUrls[env] };
    // Saved before subscribers hear of it, so the choice is on record by the time the app mounts
    // anew.
    keyValueStorage.setObject(STORED_CHOICE, choice);
    set(choice);
  },
}));
