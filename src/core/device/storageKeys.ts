/** The app's entries in the phone's secure storage. */
export const PASSCODE_KEY = 'passcodeKey'
export const TEMP_PASSCODE_KEY = 'temp_passcode'
/** The kind of biometry that is set up for sign-in. */
export const BIOMETRICS_KEY = 'biometricsEnabled'
/** The secret for the biometric sign-in. */
export const BIOMETRICS_REGISTRATION_KEY = 'bioReg'
/** The remembered user name, encrypted. */
export const REMEMBERED_USER_KEY = 'usrm'
export const FIRST_TIME_KEY = 'firstTime'
/** The customers whose first account is being opened. */
export const ACTIVATION_AWAITED = 'activationAwaited'
/** The motor renewals that are paid and may still be being issued. */
export const RENEWALS_PAID = 'renewalsPaid'
export const NRI_DISABLED = 'NRI_DISABLED'
export const OZA_BOOST_FIRST_TIME = 'OzaBoostFirstTime'
