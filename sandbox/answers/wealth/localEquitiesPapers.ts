import type {
  AnswerDefinition,
  Category,
  Question,
  Terms,
  TradingCountry,
} from '../../../src/features/wealth/localEquities/types'
import { countryName } from '../../bank/countries'
import type { Say } from './onboardingQuestions'

/** What the securities arm asks, and what it has its customers agree to. */

const numbered = (first: number, ...texts: string[]): AnswerDefinition[] =>
  texts.map((text, at) => ({ answerId: first + at, text }))

/** A blank `textValue` on the "Yes" asks for details. */
const yesOrNo = (first: number, hint?: string): AnswerDefinition[] => [
  { answerId: first, text: 'Yes', ...(hint && { textValue: ' ', hint }) },
  { answerId: first + 1, text: 'No' },
]

const insiderQuestions = (say: Say): Question[] => [
  {
    questionId: 1,
    type: 'BOOLEAN',
    question: say(
      'Are you a board member or senior manager of a listed company?',
      'هل أنت عضو مجلس إدارة أو مسؤول تنفيذي في شركة مدرجة؟',
    ),
    answers: yesOrNo(1, say('Name the company and your position.', 'اذكر اسم الشركة ومنصبك فيها.')),
  },
  {
    questionId: 2,
    type: 'BOOLEAN',
    question: say('Does a close relative hold such a position?', 'هل يشغل أحد أقاربك مثل هذا المنصب؟'),
    description: say(
      'Your spouse, a parent, a child, a brother or a sister.',
      'الزوج أو الزوجة أو أحد الوالدين أو الأبناء أو الإخوة.',
    ),
    answers: yesOrNo(3, say('Name the relative and the company.', 'اذكر اسم القريب واسم الشركة.')),
  },
  {
    questionId: 10,
    type: 'RADIO',
    question: say('Do you own shares in a company listed in the UAE?', 'هل تملك أسهماً في شركة مدرجة في الإمارات؟'),
    answers: [
      ...numbered(
        25,
        say('None', 'لا أملك أسهماً'),
        say('Less than 5% of any company', 'أقل من 5% في أي شركة'),
        say('5% or more of a company', '5% أو أكثر في إحدى الشركات'),
      ),
      ...[1, 2, 3, 4, 5].map((n) => ({ answerId: 27 + n, text: say(`Stock ${n}`, `السهم ${n}`), hint: 'STOCKS' })),
    ],
  },
]

const personalQuestions = (say: Say): Question[] => [
  {
    questionId: 21,
    type: 'RADIO',
    question: say('What is your main aim?', 'ما هدفك الرئيسي؟'),
    answers: numbered(
      41,
      say('Income from dividends', 'دخل من توزيعات الأرباح'),
      say('Growth over the years', 'نمو رأس المال على المدى الطويل'),
      say('Gains from short-term trading', 'أرباح من التداول قصير الأجل'),
    ),
  },
  {
    questionId: 22,
    type: 'MATRIX',
    question: say('How much risk can you accept?', 'ما مستوى المخاطر الذي تتقبّله؟'),
    description: say('Higher returns come with larger losses on the way.', 'العوائد الأعلى تصاحبها خسائر محتملة أكبر.'),
    answers: numbered(44, say('Low', 'منخفض'), say('Medium', 'متوسط'), say('High', 'مرتفع')),
  },
  {
    questionId: 23,
    type: 'BOOLEAN',
    question: say('Have you traded shares before?', 'هل سبق لك تداول الأسهم؟'),
    answers: yesOrNo(47),
  },
  {
    questionId: 24,
    type: 'CHECKBOX',
    question: say('Where will the money come from?', 'ما مصدر الأموال التي ستستثمرها؟'),
    answers: numbered(
      49,
      say('Salary', 'الراتب'),
      say('Savings', 'المدخرات'),
      say('Business or rent', 'نشاط تجاري أو إيجارات'),
    ),
  },
]

export const questionsOf = (category: Category, say: Say) =>
  category === 'INSIDER' ? insiderQuestions(say) : personalQuestions(say)

const cities: Record<string, [name: string, arabic: string][]> = {
  AE: [
    ['Abu Dhabi', 'أبوظبي'],
    ['Dubai', 'دبي'],
    ['Sharjah', 'الشارقة'],
    ['Ajman', 'عجمان'],
    ['Umm Al Quwain', 'أم القيوين'],
    ['Ras Al Khaimah', 'رأس الخيمة'],
    ['Fujairah', 'الفجيرة'],
  ],
  SA: [
    ['Riyadh', 'الرياض'],
    ['Jeddah', 'جدة'],
  ],
  BH: [['Manama', 'المنامة']],
  JO: [['Amman', 'عمّان']],
}

export const tradingCountries = [
  'AE',
  'SA',
  'BH',
  'KW',
  'OM',
  'QA',
  'JO',
  'EG',
  'IN',
  'PK',
  'GB',
  'DE',
  'IT',
  'BG',
].map(
  (code): TradingCountry => ({
    code,
    name: countryName(code),
    cities: (cities[code] ?? []).map(([cityName, arabicCityName], at) => ({
      cityId: `${code}${at + 1}`,
      cityName,
      arabicCityName,
      regionId: `R${code}${at + 1}`,
      regionName: cityName,
    })),
  }),
)

export const TRADING_TERMS_VERSION = '4'

export const tradingTerms = (say: Say): Terms => ({
  version: TRADING_TERMS_VERSION,
  keyFacts: [
    {
      icon: 'RISK',
      primarytxt: say('Your capital is at risk', 'رأس مالك معرّض للمخاطر'),
      secondarytxt: say(
        'Shares can fall in value, and you may get back less than you paid.',
        'قد تنخفض قيمة الأسهم وقد تسترد أقل مما دفعت.',
      ),
    },
    {
      icon: 'FEES',
      primarytxt: say('No fee for opening', 'لا رسوم على فتح الحساب'),
      secondarytxt: say('You pay a commission on each trade.', 'تدفع عمولة على كل صفقة.'),
    },
  ],
  sections: [
    {
      id: 1,
      title: say('Our service', 'خدمتنا'),
      items: [
        {
          content: say(
            'Velmora Securities carries out your orders on DFM and ADX. It gives no advice: each decision is your own.',
            'تنفّذ فيلمورا للأوراق المالية أوامرك في سوقَي دبي وأبوظبي، ولا تقدّم أي مشورة، فكل قرار استثماري هو قرارك.',
          ),
          labelContent: [
            {
              label: say('Settlement', 'التسوية'),
              value: say('Two working days after the trade', 'بعد يومَي عمل من الصفقة'),
              hint: say('With the account that you have chosen', 'عبر الحساب الذي اخترته'),
            },
          ],
        },
      ],
    },
    {
      id: 2,
      title: say('Fees', 'الرسوم'),
      items: [
        {
          type: 'table',
          tableContent: {
            headers: [say('Service', 'الخدمة'), say('Fee', 'الرسم')],
            values: [
              [
                say('Trade on DFM', 'صفقة في سوق دبي'),
                say('Trade on ADX', 'صفقة في سوق أبوظبي'),
                say('Transfer of shares', 'تحويل الأسهم'),
              ],
              ['0.275%', '0.150%', 'AED 50.00'],
            ],
          },
        },
        { hint: say('VAT is added to all fees.', 'تُضاف ضريبة القيمة المضافة إلى جميع الرسوم.') },
      ],
    },
    {
      id: 3,
      title: say('Your details, and closing the account', 'بياناتك وإغلاق الحساب'),
      items: [
        {
          title: say('Your details', 'بياناتك'),
          content: say(
            'You allow us to pass your details, identity document and signature to the markets and their depositories.',
            'تفوّضنا بتزويد الأسواق وجهات الإيداع التابعة لها ببياناتك ووثيقة هويتك وتوقيعك.',
          ),
        },
        {
          title: say('Closing', 'الإغلاق'),
          content: say(
            'You may close the account at any time once all trades have settled. Your investor numbers remain yours.',
            'يمكنك إغلاق الحساب في أي وقت بعد تسوية جميع الصفقات، وتبقى أرقام المستثمر باسمك.',
          ),
        },
      ],
    },
  ],
})
