/*
 * Holds the wording of the IPO journey in English and Arabic: agreement, leverage terms,
 * declarations and the description of the company. The agreement and the leverage terms are lists
 * of clauses that `clausesIn` turns into numbered items in the language of the request headers.
 * The declarations are paired by position by the code that answers the request. The company
 * details are served as media files, where the file name selects the language.
 */
import type { IncomingHttpHeaders } from 'node:http'
import type { DocumentItem, IpoDetails } from '../../../src/features/wealth/ipo/types'
import { media } from '../../media/serveMedia'
import { wordsFor } from './onboardingQuestions'

/**
 * Both languages sit in one tuple, so a clause can't lose its translation. All four parts are
 * strings, so the compiler won't notice if two are swapped.
 */
export type Clause = [title: string, text: string, arabicTitle: string, arabicText: string]

/** The numbered clauses of a document, in the requested language. */
export const clausesIn = (headers: IncomingHttpHeaders, clauses: Clause[]) =>
  clauses.map(
    ([title, text, arabicTitle, arabicText], at): DocumentItem => ({
      id: at + 1,
      title: wordsFor(headers)(title, arabicTitle),
      content: wordsFor(headers)(text, arabicText),
    }),
  )

/**
 * The position gives a clause its id, starting at 1, so inserting one renumbers those after it. A
 * list with line breaks inside a text still belongs to one clause.
 */
export const managementAgreement: Clause[] = [
  [
    'Appointment',
    'You appoint the bank to subscribe for, hold and deal in securities on your instructions.',
    'التعيين',
    'تعيّن البنك للاكتتاب في الأوراق المالية وحفظها والتعامل بها وفق تعليماتك.',
  ],
  [
    'Your instructions',
    'The bank:\n\n- acts on instructions given in the app\n- gives no investment advice\n- may refuse an instruction that breaks the law',
    'تعليماتك',
    'يلتزم البنك بما يلي:\n\n- تنفيذ التعليمات المقدّمة عبر التطبيق\n- عدم تقديم مشورة استثمارية\n- رفض أي تعليمات تخالف القانون',
  ],
  [
    'Custody',
    'Your securities are held in your name, apart from the bank’s own.',
    'الحفظ',
    'تُحفظ أوراقك المالية باسمك، منفصلة عن أصول البنك.',
  ],
  [
    'Ending the agreement',
    'Either of us may end it with 30 days’ written notice, once nothing is owed.',
    'إنهاء الاتفاقية',
    'يجوز لأي من الطرفين إنهاؤها بإشعار خطي مدته 30 يوماً بعد سداد جميع المستحقات.',
  ],
]

/**
 * The single fee described here matches the submission, which charges it once along with the
 * contribution.
 */
export const leverageTerms: Clause[] = [
  [
    'The financing',
    'The financed amount is paid to the issuer with your contribution, and can be used for nothing else.',
    'التمويل',
    'يُدفع مبلغ التمويل إلى جهة الإصدار مع مساهمتك، ولا يجوز استخدامه لأي غرض آخر.',
  ],
  [
    'Fee',
    'The fee is taken once, when you subscribe, and is not refunded.',
    'الرسوم',
    'تُخصم الرسوم مرة واحدة عند الاكتتاب، وهي غير قابلة للاسترداد.',
  ],
  [
    'Repayment',
    '- Refunds repay the financing first.\n- What is left is due five working days after the listing.',
    'السداد',
    '- تُستخدم المبالغ المستردة لسداد التمويل أولاً.\n- يستحق الباقي بعد خمسة أيام عمل من الإدراج.',
  ],
  [
    'Pledge',
    'The allotted shares are pledged to the bank until the financing is repaid.',
    'الرهن',
    'تبقى الأسهم المخصصة مرهونة للبنك حتى سداد التمويل.',
  ],
]

/**
 * The two lists need the same length and order: the answer takes the Arabic text at the index of
 * the English one.
 */
export const declarations = {
  en: [
    'You have read the prospectus, and your decision rests on it alone.',
    'You subscribe in your own name, with money that is lawfully yours.',
    'You accept any number of shares that is allotted to you, up to what you asked for.',
    'We may pass your details to the issuer and the exchange.',
  ],
  ar: [
    'أنك اطّلعت على نشرة الاكتتاب وبنيت قرارك عليها وحدها.',
    'أنك تكتتب باسمك وبأموال مشروعة تملكها.',
    'أنك تقبل أي عدد من الأسهم يُخصَّص لك في حدود ما طلبت.',
    'أنه يحق لنا مشاركة بياناتك مع جهة الإصدار والسوق.',
  ],
}

// Any issuer and file name made of letters, digits and underscores matches, and gets the same
// content. A hyphen in either would not match.
media.data(
  /^wealth\/common\/ipo\/\w+\/details_\w+_en\.json$/,
  (): IpoDetails => ({
    about: 'Own a share of the company that grows the city’s greens indoors.',
    facts: [
      { icon: 9, text: 'Twelve indoor farms in four emirates' },
      { icon: 3, text: 'Runs on its own solar power' },
      { icon: 10, text: 'Plans to pay a yearly dividend' },
    ],
  }),
)
// The icons and the order of the facts repeat those of the English file, so a change to one
// belongs in both.
media.data(
  /^wealth\/common\/ipo\/\w+\/details_\w+_ar\.json$/,
  (): IpoDetails => ({
    about: 'امتلك حصة في الشركة التي تزرع خضروات المدينة في مزارع مغلقة.',
    facts: [
      { icon: 9, text: 'اثنتا عشرة مزرعة مغلقة في أربع إمارات' },
      { icon: 3, text: 'تعمل بطاقتها الشمسية الخاصة' },
      { icon: 10, text: 'تعتزم توزيع أرباح سنوية' },
    ],
  }),
)
