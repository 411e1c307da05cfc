const ENVIRONMENTS = ['development', 'staging', 'production'] as const;

export type Environment = (typeof ENVIRONMENTS)[number];

let environment: Environment = 'production';

/** Ignores unknown names, so that a build without a valid environment behaves as in production. */
export const initEnv = (name?: string) => {
  environment = ENVIRONMENTS.find((known) => known === name) ?? environment;
};

export const getEnv = () => environment;
export const isDev = () => environment === 'development';
export const isStaging = () => environment === 'staging';
export const isProduction = () => environment === 'production';
