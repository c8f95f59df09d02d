export { ReferralBar, styles } from './referral-bar';
