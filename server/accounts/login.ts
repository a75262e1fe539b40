/*
 * Signs members in by password and guests by code, and lets inactive members return. The app can
 * ask first which way an email address uses; for a guest, this already sends the code. A password
 * login gives a member token that carries the device name, while a guest's code gives a guest
 * token. An inactive member is refused, but the right password opens a short time in which the
 * account can be activated.
 */
import { type Area, done, forAnybody, forMember, refused } from '../frame.ts';
import { eventBanner } from '../media/index.ts';
import { isPassword, memberByEmail } from '../members.ts';
import { notifyOfLogin } from '../notifications.ts';
import { untilReset } from '../table.ts';
import { MINUTE } from '../times.ts';
import { devicesOf, issueToken } from '../tokens.ts';
import { CODE_SENT, redeem, sendCode, WRONG_CODE } from './codes.ts';

const UNKNOWN = 'There is no account with this email address.';
const UNFINISHED = 'Your registration is not finished. Tap "Let\'s Get Started" to go on with it.';

/**
 * Inactive members who have just entered the right password, and until when they can activate the account.
 */
const mayReturn = untilReset(new Map<number, number>());
const TIME_TO_RETURN = 5 * MINUTE;

/**
 * Finds only members who sign in by code, so no code for a guest login is sent to a member with a
 * password.
 */
const guestOf = (email = '') => {
  const member = memberByEmail(email);
  return member?.signsInBy === 'otp' ? member : undefined;
};

const banners = [{ image: eventBanner, type: '0', event_details: null }];

export const login: Area = {
  paths: {
    'api/usserTypecheck': ({ fields }) => {
      const member = memberByEmail(fields.email ?? '');
      if (!member) return refused(UNKNOWN);
      // The code is stored under the member's id, the same holder that `redeem` gets when the
      // guest enters it.
      if (member.signsInBy === 'otp') sendCode('guestLogin', member);
      else if (member.step) return refused(UNFINISHED);
      return done('', { verify_type: member.signsInBy });
    },

    'api/user_login': ({ fields }) => {
      const member = memberByEmail(fields.email ?? '');
      // An unknown address and a wrong password get the same answer.
      if (!member || !isPassword(member, fields.password ?? '')) {
        return refused('The email address or the password is incorrect.');
      }
      // Comes after the password check, so only someone who knows the password learns the state of
      // the account here.
      if (member.step) return refused(UNFINISHED);
      if (!member.active) {
        // Somebody who enters the password at 12:00 can activate the account until 12:05.
        mayReturn.set(member.id, Date.now() + TIME_TO_RETURN);
        return refused('Your account is not active.', 0);
      }
      notifyOfLogin(member, fields.device_name);
      return done('', { access_token: issueToken('member', member.id, fields.device_name) });
    },

    'api/whereYouLogedIn': forMember(({ member }) =>
      done(devicesOf(member.id).map((user_device) => ({ user_device }))),
    ),

    'api/accountActiveByUser': ({ fields }) => {
      const member = memberByEmail(fields.email ?? '');
      const until = member && mayReturn.get(member.id);
      // Without a member or a recent right password, `until` is undefined and the request is
      // refused.
      if (!until || until < Date.now()) return refused('Please sign in with your password first.');
      // Gives no token: deactivating ended the old ones, so the member signs in again. The
      // permission stays until its time is over, so a repeated request succeeds too.
      member.active = true;
      return done('', { message: 'Welcome back! Your account is active again.' });
    },

    'api/guestUserLoginOtpVerify': ({ fields }) => {
      const guest = guestOf(fields.email);
      if (!guest) return refused(WRONG_CODE);
      // A repeated request gets the same token again instead of a second one.
      return redeem('guestLogin', guest, fields.otp, () =>
        done('', { guest_access_token: issueToken('guest', guest.id) }),
      );
    },

    'api/guestUserSendResendLoginOtp': ({ fields }) => {
      const guest = guestOf(fields.email);
      if (!guest) return refused(UNKNOWN);
      // Replaces the earlier code, with a new lifetime and all its tries.
      sendCode('guestLogin', guest);
      return done('', { message: CODE_SENT });
    },

    'api/banner': forAnybody(() => done(banners)),
  },
};
