/*
 * Changes passwords in two ways: with a code, or with the current password. Both run through
 * `forReset`, which finds the member by token, and `changesPassword`, which does the change. With
 * a code, the order is `forgot_password`, `forgot_otp_verify`, `change_password`. The steps are
 * tied together by the token, which records the proof and the last answer, and by the code, which
 * is stored per member.
 */
import {
  type Area,
  done,
  type Handler,
  loginOver,
  type MemberCall,
  refused,
  type Reply,
} from '../frame.ts';
import { hashPassword, isPassword, memberByEmail, memberById } from '../members.ts';
import { endTokensOf, issueToken, type Token, tokenOf } from '../tokens.ts';
import { CODE_SENT, endCode, isCode, isOpen, sendCode, WRONG_CODE } from './codes.ts';
import { passwordFault } from './rules.ts';

type Reset = MemberCall & { token: Token };

/**
 * Wraps a handler for a password reset. It accepts the temporary token of a reset, or the token of a
 * signed-in member.
 */
function forReset(handler: (reset: Reset) => Reply): Handler {
  return (call) => {
    const { accesstoken, tempaccesstoken } = call.headers;
    // A login token takes precedence. If it is no longer valid, a temporary token in the same
    // request isn't tried.
    const token = accesstoken
      ? tokenOf(accesstoken, 'member')
      : tokenOf(tempaccesstoken, 'passwordReset');
    const member = token && memberById(token.memberId);
    if (member) return handler({ ...call, member, token });
    // The app gets a different answer for a login that is over than for a reset that has ended.
    return accesstoken ? loginOver : refused('This reset has ended. Please ask for a new code.');
  };
}

/**
 * Guests and members with an unfinished registration have no password to reset.
 */
const withPassword = (email = '') => {
  const member = memberByEmail(email);
  return member?.signsInBy === 'password' && !member.step ? member : undefined;
};

/**
 * Sets a new password, unless `faultOf` finds a fault, and ends all other logins. If the app repeats the
 * request, it gets the same answer.
 */
const changesPassword = (faultOf: (reset: Reset) => string | null) =>
  forReset((reset) => {
    const { member, token, fields, headers } = reset;
    // After a change, the proof is gone and the old password no longer matches, so a repeated
    // request would fail the checks below. It is recognised by its new password, which is already
    // the member's. Another new password goes through all checks.
    if (token.lastAnswer && isPassword(member, fields.new_password ?? '')) return token.lastAnswer;
    const fault = faultOf(reset) ?? passwordFault(fields.new_password, fields.confirm_password);
    if (fault) return refused(fault);
    member.password = hashPassword(fields.new_password);
    // One proof allows one change. Without this and the next line, the same code could set another
    // password.
    token.proved.clear();
    endCode('passwordReset', member);
    // Spares the token of this request. It keeps the person signed in, and it holds the answer for
    // a repeated request.
    endTokensOf(member.id, { except: headers.accesstoken ?? headers.tempaccesstoken });
    token.lastAnswer = done('', { message: 'Your password has been changed.' });
    return token.lastAnswer;
  });

const NO_PASSWORD = 'There is no account with a password for this email address.';

/**
 * Starts a new round on the login's own token. The old proof and answer must go, so that the new
 * round needs its own code.
 */
const codeForLogin = forReset(({ member, token }) => {
  token.proved.clear();
  delete token.lastAnswer;
  sendCode('passwordReset', member);
  return done('', { message: CODE_SENT });
});

export const passwordReset: Area = {
  paths: {
    'api/forgot_password': (call) => {
      if (call.headers.accesstoken) return codeForLogin(call);
      const member = withPassword(call.fields.email);
      if (!member) return refused(NO_PASSWORD);
      sendCode('passwordReset', member);
      const temp_access_Token = issueToken('passwordReset', member.id);
      return done('', { message: CODE_SENT, temp_access_Token });
    },

    'api/forgot_otp_verify': forReset(({ member, token, fields }) => {
      if (!isCode('passwordReset', member, fields.otp)) return refused(WRONG_CODE);
      // The proof is kept on this token, so entering the code here doesn't allow a change with
      // another token.
      token.proved.add('passwordReset');
      return done();
    }),

    'api/change_password': changesPassword(({ member, token }) =>
      token.proved.has('passwordReset') && isOpen('passwordReset', member)
        ? null
        : 'Please enter the code first.',
    ),

    'api/changePasswordAfterLogin': changesPassword(({ member, fields }) =>
      isPassword(member, fields.old_password ?? '') ? null : 'Your current password is incorrect.',
    ),
  },
};

/** Sends the code again, to a person who isn't signed in. */
export function resendResetCode(email: string | undefined): Reply {
  // No new token is issued. The code belongs to the member, so the temporary token from the first
  // request goes on working with the new code.
  const member = withPassword(email);
  if (!member) return refused(NO_PASSWORD);
  sendCode('passwordReset', member);
  return done('', { message: CODE_SENT });
}
