/*
 * Supplies the text of the terms and conditions in English and Arabic, looked up by title. One
 * content source is registered: it finds the subject for the title, then takes the text from the
 * loan wording, from a text of its own, or from the common template, in that order. A title that
 * is not listed still gets terms, about the service in general.
 */
import { TERMS_VERSION } from '../bank/model'
import { type ContentItem, content, type Text } from '../content/content'
import { sanctionsUndertaking } from './identity/wording'
import { writeLoanTerms } from './loans/wording'

const FOLDER = '{1D690C96-BD58-41F2-BBBD-EED3EFD05BB0}'

/** The subject of the terms, by title; all others are about the service in general. */
const subjects: Record<string, Text> = {
  'first-time-login-mobile': { en: 'Mobile banking', ar: 'الخدمات المصرفية عبر الهاتف المتحرك' },
  'biometric-login': { en: 'Sign-in with biometrics', ar: 'تسجيل الدخول بالبصمة' },
  savingsGroups: { en: 'Oza Groups', ar: 'مجموعات أوزا' },
  'oza-account': { en: 'Your Oza account', ar: 'حساب أوزا' },
  'e-statement': { en: 'Electronic statements', ar: 'كشوف الحساب الإلكترونية' },
  'common-cpr-tnc': { en: 'Your rights when you send money', ar: 'حقوقك عند تحويل الأموال' },
  'transfer-within-cif': { en: 'Transfers within the bank', ar: 'التحويلات داخل البنك' },
  'transfer-local-aed': { en: 'Transfers within the UAE', ar: 'التحويلات داخل الدولة' },
  'transfer-swift': { en: 'SWIFT transfers', ar: 'تحويلات سويفت' },
  qr: { en: 'Quick remit', ar: 'الحوالة السريعة' },
  qri: { en: 'Quick remit to India', ar: 'الحوالة السريعة إلى الهند' },
  qrp: { en: 'Quick remit to Pakistan', ar: 'الحوالة السريعة إلى باكستان' },
  'cards-orvana-points': { en: 'Orvana points', ar: 'نقاط أورفانا' },
  'cards-skywards-terms': { en: 'Converting points to Skywards miles', ar: 'تحويل النقاط إلى أميال سكاي واردز' },
  'cards-skywards-point': { en: 'Converted points', ar: 'النقاط المحوّلة' },
  'rewards-merchant': { en: 'Transferring points to a partner', ar: 'تحويل النقاط إلى أحد الشركاء' },
  'rewards-voucher': { en: 'Vouchers', ar: 'القسائم' },
  OZA_TERM: { en: 'Oza Cash agreement', ar: 'اتفاقية أوزا كاش' },
  OZA_STL_TERM: { en: 'Oza salary loan agreement', ar: 'اتفاقية قرض الراتب من أوزا' },
  PBST_TERM: { en: 'Short-term loan agreement', ar: 'اتفاقية القرض قصير الأجل' },
  PERSONAL_LOANS_CUSTOMER_AGREEMENT: { en: 'Personal loan agreement', ar: 'اتفاقية القرض الشخصي' },
  PERSONAL_FINANCE_CUSTOMER_AGREEMENT: { en: 'Personal finance agreement', ar: 'اتفاقية التمويل الشخصي' },
  PERSONAL_LOANS_KFS: { en: 'Key facts of the personal loan', ar: 'الحقائق الرئيسية للقرض الشخصي' },
  PERSONAL_FINANCE_KFS: { en: 'Key facts of personal finance', ar: 'الحقائق الرئيسية للتمويل الشخصي' },
  m2m: { en: 'Sending money to a mobile number', ar: 'تحويل الأموال إلى رقم هاتف متحرك' },
}
/** Terms with their own text. */
const worded: Record<string, Text> = { kyc_sanctions_undertaking: sanctionsUndertaking }
/**
 * Stands in for titles without an entry in `subjects`, so an unknown title gives general terms
 * instead of an empty answer.
 */
const general: Text = { en: 'This service', ar: 'هذه الخدمة' }

/**
 * Fills the subject into the heading; the clauses are the same for every subject. Both languages
 * carry the same six sections, so a change to one needs the same change in the other.
 */
const write = ({ en, ar }: { en: string; ar: string }) => ({
  en: `## ${en}

These terms and conditions apply together with the general terms of your accounts. Please read them before you agree.

### 1. Your agreement
By choosing "Agree and continue" you accept these terms. They stay in force until you or the bank end the service.

### 2. Keeping your details safe
- Keep your password and one-time passwords to yourself. The bank never asks for them.
- Tell us at once if your phone is lost, or if you notice a transaction that is not yours.
- You are not liable for transactions made after you have told us.

### 3. Fees
Fees are listed in the bank's schedule of charges. We tell you at least 60 days before a fee changes.

### 4. Your data
We process your data to provide the service and to meet the requirements of the Central Bank of the UAE. We do not sell it.

### 5. Changes
We may change these terms and will ask for your agreement again. If you do not agree, you may end the service free of charge.

### 6. Law
The laws of the United Arab Emirates apply, and its courts have jurisdiction.`,
  ar: `## ${ar}

تسري هذه الشروط والأحكام إلى جانب الشروط العامة لحساباتك. يُرجى قراءتها قبل الموافقة عليها.

### 1. موافقتك
باختيارك "موافقة ومتابعة" فإنك تقبل هذه الشروط، وتبقى سارية إلى أن تنهي أنت أو البنك الخدمة.

### 2. حماية بياناتك
- احتفظ بكلمة المرور ورموز التحقق لنفسك. البنك لا يطلبها منك أبداً.
- أبلغنا فوراً إذا فقدت هاتفك أو لاحظت معاملة لم تُجرِها.
- لا تتحمل مسؤولية المعاملات التي تتم بعد إبلاغنا.

### 3. الرسوم
الرسوم مبيّنة في جدول رسوم البنك، ونبلغك بأي تغيير قبل 60 يوماً على الأقل.

### 4. بياناتك
نعالج بياناتك لتقديم الخدمة والوفاء بمتطلبات مصرف الإمارات العربية المتحدة المركزي، ولا نبيعها.

### 5. التعديلات
يجوز لنا تعديل هذه الشروط وسنطلب موافقتك من جديد. إذا لم توافق فبإمكانك إنهاء الخدمة من دون رسوم.

### 6. القانون
تسري قوانين دولة الإمارات العربية المتحدة، وتختص محاكمها بالنظر في أي نزاع.`,
})

content.add(FOLDER, ({ title }) => {
  // Without a title there is nothing to choose by, so the answer is an empty list.
  if (!title) return []
  const subject = subjects[title] ?? general
  // A `Text` may be one plain string, which then serves for both languages, so that the writers
  // below can count on having `en` and `ar`.
  const texts = typeof subject === 'string' ? { en: subject, ar: subject } : subject
  // Loan titles are told by their form: `PERSONAL_LOANS_KFS` matches by its beginning,
  // `OZA_STL_TERM` must match as a whole, and `oza-account` does not match. A new loan title
  // outside these forms would silently get the common template.
  const isOfLoan = /^PERSONAL_(LOANS|FINANCE)_|^(OZA|OZA_STL|PBST)_TERM$/.test(title)
  // Loan titles come first, with `FINANCE` in the title selecting the finance variant of the
  // wording. Next comes a text in `worded`: `kyc_sanctions_undertaking` has no subject of its own,
  // but the general one found above goes unused. The rest use the template, so `qr` becomes the
  // item `{qr}` with the heading "Quick remit".
  const item: ContentItem = {
    id: `{${title}}`,
    name: title,
    version: TERMS_VERSION,
    fields: {
      title,
      content: isOfLoan ? writeLoanTerms(texts, title.includes('FINANCE')) : (worded[title] ?? write(texts)),
    },
  }
  return [item]
})
