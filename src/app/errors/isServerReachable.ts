import { API_URLS, useDeploymentEnvStore } from '../config/deploymentEnvironment';

/** Whether the server answers at all, whatever it says. */
export const isServerReachable = async () => {
  const { graphql } = API_URLS[useDeploymentEnvStore.getState().deploymentEnv];
  try {
    const { status } = await fetch(graphql, { method: 'HEAD' });
    return status < 502;
  } catch {
    return false;
  }
};
