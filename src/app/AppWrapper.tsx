/*
 * Starts crash reports, analytics, background listening and session sharing once, when the module
 * first loads and before the component below renders. The session starts here too unless a
 * migration is due; while the migration hook reports one, the component renders nothing.
 */
import { App } from './App';
import { analyticsHub } from './analytics/analyticsHub';
import { Notifly } from './analytics/clients';
import { useDeploymentEnvStore } from './config/deploymentEnvironment';
import { startCrashReports } from './errors/startCrashReports';
import { listenInBackground } from './navigation/reminders';
import { startSession } from './navigation/useStartedSession';
import { shareSession } from './session/shareSession';
import { isMigrationDue, useMigration } from './updates/useMigration';

startCrashReports();
analyticsHub.initialize([Notifly]);
listenInBackground();
shareSession();
if (!isMigrationDue()) startSession();

/** Another server means another app: everything is mounted anew. */
export function AppWrapper() {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  const isMigrating = useMigration();
  return isMigrating ? null : <App key={deploymentEnv} />;
}
