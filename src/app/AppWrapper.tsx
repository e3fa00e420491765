import { App } from './App';
import { analyticsHub } from './analytics/analyticsHub';
import { Notifly } from './analytics/clients';
import { useDeploymentEnvStore } from './config/deploymentEnvironment';
import { startCrashReports } from './errors/startCrashReports';
import { listenInBackground } from './navigation/reminders';
import { startSession } from './navigation/useStartedSession';

startCrashReports();
analyticsHub.initialize([Notifly]);
listenInBackground();
startSession();

/** Another server means another app: everything is mounted anew. */
export function AppWrapper() {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  return <App key={deploymentEnv} />;
}
