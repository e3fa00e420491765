/*
 * Brings about four failures in a row, a lost reply, no network, a wrong code and an ended
 * session, and checks that each is told in one alert. They build on one another: the code page
 * stays open from the second failure to the last, and the same button is pressed each time.
 */
import { expect, test } from './phones.ts';
import { arriveHome, introduce, loseAnswer, openConnecting, signIn } from './steps.ts';

test('a failure is told as what it is, and once', async ({ mina, jun }) => {
  const alert = mina.getByRole('alertdialog');
  // Looks for further alerts after closing one, so a failure told twice is caught here.
  const answer = async () => {
    await alert.getByRole('button', { name: 'OK' }).click();
    await expect(alert).toHaveCount(0);
  };
  await signIn(mina, 'Mina');
  await loseAnswer(mina, 'UserInitMutation');
  await introduce(mina, 'Mina');
  await answer();
  await arriveHome(mina);

  await openConnecting(mina);
  await mina.getByRole('button', { name: "Enter your partner's code" }).click();
  await mina.getByRole('textbox').fill('ABCDEFGH');
  const connect = mina.getByRole('button', { name: 'Connect' });
  await mina.context().setOffline(true);
  await connect.click();
  await expect(alert.getByText(/Check your connection/)).toBeVisible();
  await answer();
  await mina.context().setOffline(false);
  await connect.click();
  await expect(alert.getByText('Code input failure')).toBeVisible();
  await answer();

  // She signs in on another phone, which ends the session on this one.
  await jun.getByRole('tab', { name: '4 / 4' }).click();
  await jun.getByRole('button', { name: 'Continue with Google' }).click();
  await jun.getByRole('button', { name: 'Mina' }).click();
  // Her session here has ended once the other phone is home, so Connect must wait for that.
  await expect(jun.getByRole('tab', { name: 'Home' })).toBeVisible();
  await connect.click();
  await expect(alert.getByText(/login from another device/)).toBeVisible();
  await answer();
  await expect(mina.getByRole('tab', { name: '1 / 4' })).toBeVisible();
  await expect(alert).toHaveCount(0);
});
