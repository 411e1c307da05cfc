/*
 * Creates accounts in the British app, by e-mail and through Google, and compares the requests
 * that reach the sandbox with what was typed. The helpers fill in what both ways have in common,
 * while the tests add the rest. The first test goes through a lost connection and a taken address
 * before it succeeds, and the second switches between the two ways to see that they don't mix
 * their data.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { closeApps, closeBrowser, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/** Opens the list of sign-up methods in the British app. */
const openSignUp = async () => {
  const app = await openApp({ language: 'en', country: 'GB' });
  await app.page.getByRole('tab', { name: 'My Account' }).click();
  await app.page.getByRole('button', { name: 'Create an account' }).click();
  // Finds the latest POST to exactly this path, so repeated attempts don't get in the way. The
  // result is undefined if there was none.
  const bodyOf = (path: string) =>
    app.sandbox.requests.findLast((request) => request.method === 'POST' && request.path === path)?.body as
      | { user: object }
      | undefined;
  return { ...app, bodyOf };
};

/** `getByRole` ignores the hidden fields of the screens below. */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const chooseEmail = (page: Page) => press(page, 'Continue with an email address');

const typePhoneAndAddress = async (page: Page) => {
  await field(page, 'Phone').fill('07400 123456');
  // Typing only brings up suggestions. The click on one of them supplies the full address,
  // including the postcode "N1 0NY" that the tests expect in the request.
  await field(page, 'Address').fill('10 upper');
  await page.getByText(/^10 Upper Street/).click();
};

const submit = (page: Page) => press(page, 'Create an account');

describe('the sign-up', () => {
  it('keeps the form after each refusal, and then creates the account', async () => {
    const { page, sandbox, bodyOf } = await openSignUp();
    await chooseEmail(page);
    await page.getByRole('radio', { name: 'Ms/Mrs' }).click();
    await field(page, 'First name').fill('Nora');
    await field(page, 'Last name').fill('Hughes');
    // This address already has an account, which the app can only learn from the sandbox.
    await field(page, 'E-mail').fill('oliver@tolvik.test');
    await typePhoneAndAddress(page);
    await field(page, 'Password').fill('long-enough');

    // Returns the function that lifts the fault again. While it is in place, the check of the
    // address gets no answer.
    const removeFault = sandbox.injectFault('POST /user/email_exists', { drop: true });
    await submit(page);
    await page
      .getByRole('alert')
      .getByText(/^Network error/)
      .waitFor();
    removeFault();
    await submit(page);
    await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click();
    await page.getByRole('button', { name: 'Forgot your password?' }).waitFor();
    // The address moves along from the sign-up to the sign-in, so the customer needn't type it
    // twice.
    assert.equal(await field(page, 'E-mail').inputValue(), 'oliver@tolvik.test');

    await press(page, 'Back');
    // Only the address is typed again. The name and the phone number in the request below
    // therefore prove that the form was kept.
    await field(page, 'E-mail').fill('nora@example.test');
    await submit(page);
    await page.getByRole('tab', { name: 'Book' }).waitFor();
    // Compares only the listed fields and ignores others. The phone number typed as "07400 123456"
    // has to arrive in its international form, with +44 for the leading zero.
    assert.partialDeepStrictEqual(bodyOf('/user')?.user, {
      first_name: 'Nora',
      email: 'nora@example.test',
      phone: '+44 7400 123456',
      zip_code: 'N1 0NY',
      country_code: 'GB',
    });
  });

  it('fills the form in with the Google profile, and clears it when the customer chooses e-mail instead', async () => {
    const { page, bodyOf } = await openSignUp();
    // Sets the answer anew for each attempt, then waits for the form. Without that wait, the count
    // of password fields below could be taken too early.
    const logIn = async () => {
      await page.evaluate(() =>
        window.standIns?.social.answer('google', { accessToken: 'new-james', userID: 'james' }),
      );
      await press(page, 'Sign up with Google');
      await page.getByText('Please complete your details').waitFor();
    };
    await logIn();
    await press(page, 'Back');
    await chooseEmail(page);
    // The address from Google must not remain in the form of a customer who has turned to e-mail.
    assert.equal(await field(page, 'E-mail').inputValue(), '');
    await field(page, 'Password').waitFor();

    await press(page, 'Back');
    await logIn();
    // Google vouches for the customer, so this form has no password. The phone number and the
    // address are still missing and are typed below.
    assert.equal(await field(page, 'Password').count(), 0);
    await typePhoneAndAddress(page);
    await submit(page);
    await page.getByRole('tab', { name: 'Book' }).waitFor();
    // The token goes next to the user, not into it. The first name and the e-mail come from the
    // profile, as the test types neither.
    assert.partialDeepStrictEqual(bodyOf('/user/create_with_token'), {
      omniauth: { provider: 'google', access_token: 'new-james' },
      user: { first_name: 'James', email: 'james@social.test', zip_code: 'N1 0NY' },
    });
  });
});
