/*
 * Builds the risk questionnaire, turns the answers into a rating from R1 to R5 and draws the
 * pictures for two of the questions. `riskQuestions` serves both sides: the app gets it in the
 * customer's language, and `assess` goes through the same list to score what comes back. A choice
 * scores by its position, so the order of the choices is part of the calculation. `MIXES` and
 * `SWINGS` feed both the texts and the pictures, which keeps the two in agreement.
 */
import type { IncomingHttpHeaders } from 'node:http'
import type { Choice, Question } from '../../../src/features/wealth/shared/questionnaire/types'
import { file, refuse } from '../../answering'
import type { Fields } from '../../http/fields'
import { toPng } from '../../media/drawings'
import { media } from '../../media/serveMedia'
import type { RiskRating } from './investor'

/** The questionnaire for the risk profile and its evaluation. Choices are sorted by increasing risk. */

export type Say = (english: string, arabic: string) => string

/**
 * Only the exact value `ar` gives Arabic. A missing header or any other value gives English.
 */
export const wordsFor =
  (headers: IncomingHttpHeaders): Say =>
  (english, arabic) =>
    headers['x-language'] === 'ar' ? arabic : english

/**
 * The order counts from 1 and comes back from the app as the answer key, by which `riskOf` finds
 * the position again. Plain texts and ready-made choices can be mixed.
 */
const question = (
  questionId: number,
  displayType: Question['displayType'],
  questionText: string,
  choices: (string | Omit<Choice, 'order'>)[],
): Question => ({
  questionId,
  displayType,
  questionText,
  choices: choices.map((choice, at) => ({
    order: at + 1,
    ...(typeof choice === 'string' ? { choiceText: choice } : choice),
  })),
})

/** Contradicts the goal of preserving capital. */
const inconsistentWithSafety = { inconsistencies: [{ questionId: 1, choice: 1 }] }

/** The percentages of low-risk, medium-risk and high-risk investments. */
const MIXES = [
  [80, 20, 0],
  [50, 35, 15],
  [25, 40, 35],
  [10, 25, 65],
]
/** The possible loss and gain in a year, in per cent. */
const SWINGS = [
  [3, 6],
  [10, 15],
  [25, 35],
]

/**
 * The question numbers have gaps, which does no harm, because answers are matched by number and
 * not by position. Number 1 must stay with the goal and its first choice with protection, since
 * `inconsistentWithSafety` points there. In the matrix each product has two sub-choices, the
 * knowledge from A to C and the number of trades; only the first is scored.
 */
const questionsIn = (translate: Say): Question[] => [
  question(1, 'default', translate('What is your primary investment goal?', 'ما هدفك الاستثماري الأساسي؟'), [
    translate('**Protect** what I have', '**الحفاظ** على أموالي'),
    translate('Earn a regular **income**', 'تحقيق **دخل** منتظم'),
    translate('**Grow** my wealth steadily', '**تنمية** ثروتي باطّراد'),
    translate('Aim for the **highest return**', 'تحقيق **أعلى عائد** ممكن'),
  ]),
  question(2, 'tiles', translate('How much risk are you willing to take?', 'ما مقدار المخاطر الذي تقبل بتحمّله؟'), [
    {
      info: translate('Very low', 'منخفض جداً'),
      choiceText: translate('I accept hardly any loss.', 'لا أكاد أقبل بأي خسارة.'),
    },
    {
      info: translate('Low', 'منخفض'),
      choiceText: translate('I accept small, brief losses.', 'أقبل بخسائر صغيرة وعابرة.'),
    },
    {
      info: translate('Moderate', 'معتدل'),
      choiceText: translate('I accept a losing year now and then.', 'أقبل بسنة خاسرة أحياناً.'),
    },
    {
      info: translate('High', 'مرتفع'),
      choiceText: translate('I accept large swings in value.', 'أقبل بتقلبات كبيرة في القيمة.'),
      ...inconsistentWithSafety,
    },
    {
      info: translate('Very high', 'مرتفع جداً'),
      choiceText: translate('I accept that I may lose most of what I invest.', 'أقبل باحتمال خسارة معظم ما أستثمره.'),
      ...inconsistentWithSafety,
    },
  ]),
  question(3, 'default', translate('For how long do you plan to invest?', 'ما المدة التي تنوي الاستثمار خلالها؟'), [
    translate('Less than a year', 'أقل من سنة'),
    translate('1 to 3 years', 'من سنة إلى 3 سنوات'),
    translate('3 to 7 years', 'من 3 إلى 7 سنوات'),
    translate('More than 7 years', 'أكثر من 7 سنوات'),
  ]),
  question(5, 'tiles', translate('What is your net worth?', 'كم يبلغ صافي ثروتك؟'), [
    { info: translate('Starting out', 'في البداية'), choiceText: translate('Up to AED 250,000', 'حتى AED 250,000') },
    {
      info: translate('Building up', 'في طور النمو'),
      choiceText: translate('Up to AED 1,000,000', 'حتى AED 1,000,000'),
    },
    { info: translate('Established', 'مستقرة'), choiceText: translate('Up to AED 4,000,000', 'حتى AED 4,000,000') },
    {
      info: translate('Substantial', 'كبيرة'),
      choiceText: translate('More than AED 4,000,000', 'أكثر من AED 4,000,000'),
    },
  ]),
  question(7, 'text', translate('Where did you work before your current job?', 'أين عملت قبل وظيفتك الحالية؟'), [
    translate('Previous employer', 'جهة العمل السابقة'),
    translate('Job title', 'المسمى الوظيفي'),
  ]),
  question(
    10,
    'matrix',
    translate('How well do you know these products?', 'ما مدى معرفتك بهذه المنتجات؟'),
    [
      [
        translate('Shares - listed companies', 'الأسهم - الشركات المدرجة'),
        translate('A **part of a company**.', '**حصة في شركة**.'),
      ],
      [translate('Bonds and sukuk', 'السندات والصكوك'), translate('Pay a **regular return**.', 'تدرّ **عائداً دورياً**.')],
      [
        translate('Funds - mutual funds, ETFs', 'الصناديق - المشتركة والمتداولة'),
        translate('Many holdings in one.', 'استثمارات عدّة في وعاء واحد.'),
      ],
      [
        translate('Structured products', 'المنتجات المهيكلة'),
        translate('Follow an index by a formula.', 'تتبع مؤشراً وفق معادلة محددة.'),
      ],
    ].map(([choiceText = '', what]) => ({
      choiceText,
      info: `${what}\\n\\n${translate('Their value can fall as well as rise.', 'قد تنخفض قيمتها كما قد ترتفع.')}`,
      subChoices: [
        { order: 1, validations: 'C,B,A' },
        {
          order: 2,
          choiceText: translate('Trades in the last year', 'عدد الصفقات في آخر سنة'),
          validations: '11+,6-10,1-5',
        },
      ],
    })),
  ),
  question(
    12,
    'icon',
    translate('Which portfolio would you feel at ease with?', 'أي محفظة تشعر معها بالاطمئنان؟'),
    [
      translate('Cautious', 'حذرة'),
      translate('Steady', 'مستقرة'),
      translate('Dynamic', 'نشطة'),
      translate('Adventurous', 'جريئة'),
    ].map((name, at) => {
      // The names and `MIXES` are matched by position, so both need the same length. The second
      // name, "Steady", gets 50, 35 and 15.
      const [low, medium, high] = MIXES[at]!
      const info = translate(
        `${low}% low, ${medium}% medium and ${high}% high risk`,
        `مخاطر منخفضة \u2066${low}%\u2069، ومتوسطة \u2066${medium}%\u2069، ومرتفعة \u2066${high}%\u2069`,
      )
      return { choiceText: `${name}||${info}`, info }
    }),
  ),
  question(
    13,
    'icon',
    translate('Which range of results in a year would you choose?', 'أي نطاق من النتائج السنوية تختار؟'),
    [translate('Narrow', 'ضيّق'), translate('Medium', 'متوسط'), translate('Wide', 'واسع')].map((name, at) => {
      const [loss, gain] = SWINGS[at]!
      // The Arabic text wraps each percentage in invisible direction marks, which keep the number
      // and its sign together in left-to-right order.
      const info = translate(
        `From a loss of ${loss}% to a profit of ${gain}%`,
        `من خسارة \u2066${loss}%\u2069 إلى ربح \u2066${gain}%\u2069`,
      )
      return { choiceText: `${at + 1}||${name}`, info }
    }),
  ),
]

export const riskQuestions = (headers: IncomingHttpHeaders) => questionsIn(wordsFor(headers))

/** The risk of an answer, from 0 to 1; text answers don't count. */
function riskOf({ questionId, displayType, choices }: Question, given: Fields[]) {
  const unanswered = () => refuse('INVALID_REQUEST', `Question ${questionId} is not answered.`)
  // An empty list disappears in the `flatMap` of `assess`, so a text question doesn't pull the
  // average down as a 0 would.
  if (displayType === 'text') return []
  if (displayType !== 'matrix') {
    const chosen = choices.findIndex(({ order }) => order === given[0]?.number('answerKey'))
    // The first choice gives 0 and the last 1; the third of five gives 2 / 4 = 0.5. A scored
    // question therefore needs at least two choices, or this would divide by zero.
    return chosen < 0 ? unanswered() : [chosen / (choices.length - 1)]
  }
  // A counts 0, B 1 and C 2. A row without a usable first sub-answer becomes -1 and is refused
  // below.
  const known = given.map((row) => ['A', 'B', 'C'].indexOf(row.list('subAnswers')[0]?.text('value') ?? ''))
  if (known.length !== choices.length || known.includes(-1)) unanswered()
  // Halving brings the average back to the range from 0 to 1: A, B, B and C give 1 and so 0.5.
  return [mean(known) / 2]
}

/**
 * An empty list would give NaN. Neither caller passes one: the matrix has had its rows counted,
 * and the questionnaire has scored questions.
 */
const mean = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0) / numbers.length

export function assess(answers: Fields[]): RiskRating {
  // A question without an answer gets an empty list, which `riskOf` refuses. Text questions are
  // let through.
  const answerTo = ({ questionId }: Question) =>
    answers.find((one) => one.number('questionId') === questionId)?.list('userAnswers') ?? []
  // Empty headers give the English questions. The language doesn't matter here, as only numbers,
  // types and positions are used. Each question weighs the same.
  const score = mean(riskQuestions({}).flatMap((one) => riskOf(one, answerTo(one))))
  // Cuts the range into five equal steps: 0.5 gives 2.5, rounded down to 2, and so R3. The full
  // score of 1 would give 5, past the end of the list, so it is limited to 4 and gives R5.
  return (['R1', 'R2', 'R3', 'R4', 'R5'] as const)[Math.min(4, Math.floor(score * 5))]!
}

// The pictures of questions 12 and 13: one column each

function column(top: number, parts: [height: number, colour: string, words: string][]) {
  // Stacks the parts downwards. `y` moves to the lower edge of a part before it is drawn, hence
  // the subtraction for the upper edge. A part of 28 or less is too low for its label: the 0%
  // share of the first mix has no height and no text.
  let y = top
  const drawn = parts.map(([height, colour, words]) => {
    y += height
    return `<rect x="70" y="${y - height}" width="260" height="${height}" fill="${colour}"/>
      <text x="200" y="${y - height / 2 + 10}" font-size="28" text-anchor="middle" fill="#fff">${height > 28 ? words : ''}</text>`
  })
  return file(
    toPng(`<svg xmlns="http://www.w3.org/2000/svg" width="400" height="500">${drawn.join('')}</svg>`),
    'image/png',
  )
}

/**
 * Position 0 becomes the letter A, so the letters follow the order of the choices. There are
 * letters for four pictures in a series.
 */
const pathOf = (series: number, at: number) => new RegExp(`^wealth/web/${series}-${'ABCD'[at]}\\.png$`)
const SHADES = ['#64B5F6', '#1E88E5', '#0D47A1']

// At 4.6 per per cent a full mix is 460 high and fills the picture from 20 to 480.
for (const [at, mix] of MIXES.entries())
  media.data(pathOf(17, at), () =>
    column(
      20,
      mix.map((share, risk) => [share * 4.6, SHADES[risk]!, `${share}%`]),
    ),
  )

const MOST_GAIN = Math.max(...SWINGS.map(([, gain = 0]) => gain))
/**
 * One scale for all three pictures, taken from the widest range: 25 + 35 = 60 per cent share 460,
 * about 7.67 each.
 */
const SCALE = 460 / Math.max(...SWINGS.map(([loss = 0, gain = 0]) => loss + gain))

// Starting lower for a smaller gain puts the line between gain and loss at the same height in each
// picture, 20 + 35 × 7.67 or about 288. The narrow range starts at about 242 and its gain is 46
// high, which leads to the same line.
for (const [at, [loss = 0, gain = 0]] of SWINGS.entries())
  media.data(pathOf(18, at), () =>
    column(20 + (MOST_GAIN - gain) * SCALE, [
      [gain * SCALE, '#2E7D32', `+${gain}%`],
      [loss * SCALE, '#C62828', `-${loss}%`],
    ]),
  )
