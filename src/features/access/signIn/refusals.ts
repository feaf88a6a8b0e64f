/** How the app reacts to a refused sign-in. An unlisted code opens a message that leads back to the sign-in. */
type Refusal = 'SHOWN_ON_FORM' | 'CUSTOMER_CARE' | 'NEW_PASSWORD' | 'BIOMETRICS_LOST' | 'OTHER'

const LOCKED_MW = 'ONEFA_LOGIN_USSM_105'
const LOCKED_IAM = 'ONEFA_LOGIN_10105'
const MAX_ATTEMPT = 'ONEFA_LOGIN_10403'

const codes: Partial<Record<Refusal, string[]>> = {
  SHOWN_ON_FORM: [
    'ONEFA_LOGIN_10001',
    'ONEFA_LOGIN_10003',
    'ONEFA_LOGIN_10009',
    'ONEFA_LOGIN_10020',
    'ONEFA_LOGIN_7009',
    'ONEFA_LOGIN_USSM_101',
    'CS-1048',
  ],
  CUSTOMER_CARE: [
    'ONEFA_LOGIN_USSM_118',
    'ONEFA_LOGIN_USSM_111',
    'ONEFA_LOGIN_USSM_112',
    'BIO_LOGIN_USSM_105',
    'BIO_LOGIN_USSM_106',
  ],
  NEW_PASSWORD: [
    LOCKED_MW,
    LOCKED_IAM,
    MAX_ATTEMPT,
    'ONEFA_LOGIN_USSM_110',
    'ONEFA_LOGIN_10201',
    'ONEFA_LOGIN_10204',
    'ONEFA_LOGIN_10215',
    'ONEFA_LOGIN_10270',
    'BIO_LOGIN_USSM_104',
    'BIO_LOGIN_10105',
    'BIO_LOGIN_10403',
  ],
  BIOMETRICS_LOST: ['BIO_LOGIN_10000', 'BIO_LOGIN_USSM_103'],
}

export const refusalOf = (errorCode: string): Refusal =>
  (Object.keys(codes) as Refusal[]).find((refusal) => codes[refusal]?.includes(errorCode)) ?? 'OTHER'
