/*
 * Writes the two texts that an investor accepts: the short declaration before the risk questions
 * and the master agreement. The caller passes `translate`, which settles the language for the
 * whole document. The agreement joins fixed clauses with the customer's name and a fee table, in
 * which only the custody fee depends on the customer. Lists and bold passages are marked up within
 * the texts, so both languages need the same marks.
 */
import type { MasterAgreement } from '../../../src/features/wealth/onboarding/types'
import { assumed } from '../../answering'
import type { Customer } from '../../bank/model'
import type { Say } from './onboardingQuestions'

/** The documents that an investor reads and signs. */

export const assessmentTerms = (translate: Say) =>
  translate(
    '- My answers are true and complete.\n- The bank relies on them to judge which products suit me.\n- The assessment holds for a year. I will renew it sooner if my circumstances change.',
    '- إجاباتي صحيحة وكاملة.\n- يعتمد البنك عليها لتحديد المنتجات التي تناسبني.\n- يسري التقييم لمدة سنة، وسأجدّده قبل ذلك إذا تغيّرت ظروفي.',
  )

/**
 * The clauses have no numbers of their own; `masterAgreement` counts them from 1 in this order, so
 * an insertion renumbers those that follow. The five business days stated here are worked out in
 * `coolingOffOf` in `onboarding.ts`. If the period changes, both places must change.
 */
const clauses = (translate: Say) => [
  {
    title: translate('Services', 'الخدمات'),
    content: translate(
      'At the Client’s request the Bank will:\n\n- open an investment account in each chosen currency;\n- buy and sell investments;\n- keep them in safe custody.',
      'يتولى البنك بناءً على طلب العميل:\n\n- فتح حساب استثماري بكل عملة يختارها؛\n- شراء الاستثمارات وبيعها؛\n- حفظها.',
    ),
  },
  {
    title: translate('Instructions', 'التعليمات'),
    content: translate(
      'The Bank acts on instructions given in the app or in writing. An instruction that has been carried out **can’t be withdrawn**.',
      'ينفّذ البنك التعليمات الصادرة عبر التطبيق أو كتابةً. **ولا يجوز سحب** التعليمات بعد تنفيذها.',
    ),
  },
  {
    title: translate('Suitability', 'الملاءمة'),
    content: translate(
      'The Bank offers products that suit the Client’s risk profile, which the Client renews every year.',
      'يعرض البنك المنتجات الملائمة لتقييم مخاطر العميل، ويجدّد العميل تقييمه سنوياً.',
    ),
  },
  {
    title: translate('Cooling-off and termination', 'فترة التريّث والإنهاء'),
    content: translate(
      'The Client may withdraw at no cost within five business days. Afterwards either Party may end the Agreement with 30 days’ notice.',
      'للعميل الانسحاب دون تكلفة خلال خمسة أيام عمل، ولأي من الطرفين بعدها إنهاء الاتفاقية بإشعار مدته 30 يوماً.',
    ),
  },
  {
    title: translate('Governing law', 'القانون الواجب التطبيق'),
    content: translate(
      'The laws of the United Arab Emirates apply.',
      'تخضع الاتفاقية لقوانين دولة الإمارات العربية المتحدة.',
    ),
  },
]

export function masterAgreement({ facts }: Customer, translate: Say): MasterAgreement {
  // Tests the ending, so every segment whose name ends in `PRIVATE` counts. The classification in
  // `onboarding.ts` uses the same test. Here it swaps the custody rate of 0.25% for a fixed USD
  // 1,200.
  const isPrivate = facts.segment.endsWith('PRIVATE')
  // The first three fee rows share this text. The fees are nested as groups, rows and cells. Each
  // row needs four cells, so that the cells stay in their columns.
  const perTrade = translate('Per trade', 'لكل صفقة')
  return assumed({
    bankName: translate('Velmora Bank (The "Bank")', 'بنك فيلمورا («البنك»)'),
    clientName: translate(facts.name, facts.arabicName),
    sections: clauses(translate).map((clause, at) => ({ id: at + 1, ...clause })),
    riskDisclosure: translate(
      'Investments are **not deposits** and are not guaranteed by the Bank.\n\n- Their value can fall, and you may get back less than you invested.\n- Past performance says nothing of the future.\n- Exchange rates change what a foreign investment is worth.\n- Some investments can’t be sold quickly.',
      'الاستثمارات **ليست ودائع** ولا يضمنها البنك.\n\n- قد تنخفض قيمتها، وقد تسترد أقل مما استثمرت.\n- الأداء السابق لا يدل على الأداء المستقبلي.\n- تؤثر أسعار الصرف في قيمة الاستثمارات الأجنبية.\n- قد يتعذّر بيع بعض الاستثمارات سريعاً.',
    ),
    fees: [
      [
        [translate('UAE', 'الإمارات'), perTrade, '0.30%', 'AED 75'],
        [translate('Abroad', 'الخارج'), perTrade, '0.50%', 'USD 50'],
      ],
      [[translate('Bonds, sukuk', 'سندات وصكوك'), perTrade, '0.75%', 'USD 100']],
      [
        [translate('Currencies', 'العملات'), '*NFA', 'USD 0.02', ''],
        [translate('Custody', 'الحفظ'), translate('Yearly', 'سنوياً'), isPrivate ? '**USD 1,200' : '**0.25%', ''],
      ],
    ],
  })
}
