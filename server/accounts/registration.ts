/*
 * Leads a new member from the form to the first sign-in. `register` stores the form and issues a
 * temporary token, by which the later requests find the member again. The member's `step` is the
 * state they share: `forStep` compares it with the number of the requested step, and `finish`
 * moves it on. It is 0 once the registration is complete, and the last step then issues the token
 * of a signed-in member.
 */
import {
  type Area,
  type Call,
  done,
  type Handler,
  type MemberCall,
  refused,
  type Reply,
} from '../frame.ts';
import { spokenCommitment } from '../media/index.ts';
import {
  addMember,
  hashPassword,
  isPassword,
  type Member,
  memberByEmail,
  tidy,
} from '../members.ts';
import { endTokensOf, holderOf, issueToken, tokenOf } from '../tokens.ts';
import { isPicture } from '../uploads.ts';
import { CODE_SENT, endCode, isCode, sendCode, WRONG_CODE } from './codes.ts';
import { countries } from './countries.ts';
import { resendResetCode } from './passwordReset.ts';
import { isRightAnswer, questions } from './questions.ts';
import { recordReferral, referrerWith } from './referrals.ts';
import { HAS_ACCOUNT, registrationFault } from './rules.ts';

/** The steps after the form, with the app's numbers. */
const QUESTIONS = 1;
const CHURCH = 2;
const COMMITMENT = 3;
const CODE = 4;
const PRAYER_TIME = 5;

const commitment = {
  title: 'Our promise',
  description: 'We pray for one another, speak kindly, and keep what we are trusted with.',
  audio: spokenCommitment,
};

/** Wraps the handler of a step. It refuses people who haven't finished the steps before. */
function forStep(step: number, handler: (call: MemberCall) => Reply): Handler {
  return (call) => {
    const member = holderOf(call.headers.tempaccesstoken, 'registration');
    // A member whose `step` is 0 is refused as well, since there is no registration left to go on
    // with.
    if (!member?.step) return refused('Please send the registration form again to go on.');
    // Earlier steps stay open: a member at step 4 may send step 2 again.
    if (member.step < step) return refused('Please finish the steps before this one first.');
    return handler({ ...call, member });
  };
}

/** Marks a step as finished. If it is repeated after a lost answer, the registration doesn't go back. */
function finish(step: number, member: Member): Reply {
  // For a member at step 4, finishing step 2 again gives max(4, 3), so nothing changes. Finishing
  // step 4 gives max(4, 5), which is 5.
  member.step = Math.max(member.step, step + 1);
  return done();
}

function register({ fields }: Call): Reply {
  const email = tidy(fields.email);
  const known = memberByEmail(email);
  // Only a complete account with a password is refused. An unfinished registration is taken up
  // again, and a member who signs in another way goes through the steps.
  if (known?.signsInBy === 'password' && !known.step) return refused(HAS_ACCOUNT);
  const fault = registrationFault(fields);
  if (fault) return refused(fault);
  // Null stands for a form without a code, and undefined for a code that nobody has. Only the
  // second is refused.
  const referrer = fields.referral_code ? referrerWith(fields.referral_code) : null;
  if (referrer === undefined) return refused('No member has this referral code.');

  const { country_code, phone, password, dob } = fields;
  const full_name = fields.full_name.trim();
  // A guest who registers stays a guest, and keeps the bookings, until the registration is complete.
  const member = known ?? addMember({ full_name, email, step: QUESTIONS });
  // This must be known before `Object.assign` below replaces the password. With a different
  // password, a member at step 5 goes back to min(5, 4) = 4 and needs a new code, while one at
  // step 2 stays there and meets the code step later.
  const continues = isPassword(member, password);
  // With another password it may be another person, who has to prove the email address first.
  const step = continues ? member.step : Math.min(member.step || QUESTIONS, CODE);
  Object.assign(member, {
    full_name,
    country_code,
    phone,
    dob,
    gender: Number(fields.gender),
    password: continues ? member.password : hashPassword(password),
    referredBy: referrer?.id ?? null,
    step,
  });
  // Comes before `issueToken`, so that the new token isn't among those that end.
  endTokensOf(member.id, { kind: 'registration' });
  // Whoever starts at this step doesn't pass `api/commit`, which otherwise sends the code.
  if (step === CODE) sendCode('registration', member);
  return done({ step }, { temp_access_Token: issueToken('registration', member.id) });
}

const resendOwnCode = forStep(CODE, ({ member }) => {
  sendCode('registration', member);
  return done('', { message: CODE_SENT });
});

/** The last step ends the registration and signs in. */
const finishAll = forStep(PRAYER_TIME, ({ member, fields, headers }) => {
  const [hour, minute] = (fields.prayer_time ?? '').split(':').map(Number);
  // Comparisons with undefined or NaN are false, so the negated test also refuses incomplete
  // input. An empty field gives hour 0 and no minute, and "ab:10" gives NaN as the hour.
  if (!(hour >= 0 && hour < 24 && minute >= 0 && minute < 60)) {
    return refused('Please choose a time of the day.');
  }
  member.step = 0;
  member.signsInBy = 'password';
  recordReferral(member);
  endCode('registration', member);
  const reply = done('', { access_token: issueToken('member', member.id) });
  // With `step` at 0, `forStep` would refuse a repeated request. The reply is therefore kept with
  // the registration token, and `api/set_prayer_time` looks there first. A repetition gets the
  // same access token, and the referral isn't recorded twice.
  tokenOf(headers.tempaccesstoken, 'registration')!.lastAnswer = reply;
  return reply;
});

export const registration: Area = {
  paths: {
    'api/country_list': () => done(countries),
    'api/user_registration': register,

    'api/get_question': forStep(QUESTIONS, () => done(questions)),

    'api/submit_question': forStep(QUESTIONS, ({ member, fields }) => {
      if (!isRightAnswer(fields.question_id, fields.option_id)) {
        return refused('That is not the right answer. Please try again.');
      }
      // Any other `type` only confirms the answer and leaves the member at this step.
      return fields.type === 'submit' ? finish(QUESTIONS, member) : done();
    }),

    'api/christian_identity': forStep(CHURCH, ({ member, files }) => {
      const certificate = files.find(({ field }) => field === 'certificate');
      const photos = files.filter(({ field }) => field === 'church[]');
      if (!certificate || !(isPicture(certificate) || certificate.type === 'application/pdf')) {
        return refused('Please add your baptism certificate as a PDF or a picture.');
      }
      if (photos.length < 1 || photos.length > 5 || !photos.every(isPicture)) {
        return refused('Please add between one and five photos of your church.');
      }
      return finish(CHURCH, member);
    }),

    'api/get_audio': forStep(COMMITMENT, () => done(commitment)),

    'api/commit': forStep(COMMITMENT, ({ member, fields }) => {
      if (!['agree', 'deny'].includes(fields.commit)) return refused('Please agree or deny.');
      // The next step asks for this code. A repeated request sends a code again, even if `finish`
      // then leaves the step as it is.
      sendCode('registration', member);
      return finish(COMMITMENT, member);
    }),

    'api/user_phone_verify': forStep(CODE, ({ member, fields }) =>
      isCode('registration', member, fields.otp) ? finish(CODE, member) : refused(WRONG_CODE),
    ),

    /** Type 1 is the code of a registration, type 2 that of a forgotten password. */
    'api/register_resend_otp': (call) =>
      call.fields.type === '2' ? resendResetCode(call.fields.email) : resendOwnCode(call),

    'api/set_prayer_time': (call) =>
      tokenOf(call.headers.tempaccesstoken, 'registration')?.lastAnswer ?? finishAll(call),
  },
};
