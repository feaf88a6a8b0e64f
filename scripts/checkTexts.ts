/**
 * Fails for a text that one language lacks, a plural form that is missing, a key with two wordings, another word for
 * what has one already, a usual word that is written again, an amount that may break over two lines, and a file whose
 * texts are there only when something else was opened before.
 */
import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { codeOf, type Import, importsOf, isSource } from './imports'
import { readSources } from './sources'

type Texts = { [key: string]: string | Texts }
type Text = { key: string; words: string; file: string }

const FORMS = { en: ['one', 'other'], ar: ['zero', 'one', 'two', 'few', 'many', 'other'] }
/** One word for one thing: what nobody should read, and what stands in its place. */
const WORDS: Record<'en' | 'ar', [RegExp, string][]> = {
  en: [
    [/\buser-?names?\b/i, 'user name'],
    [/\be-mail/i, 'email'],
    [/\b(one-time pass(word|code)|OTP)s?\b/i, 'code'],
    [/\bsign(ed|s)? (you |me )?(in|out)$/i, 'log in, log out'],
    [/^(Next|Proceed)$/, 'Continue'],
    [/^Ok(ay)?, got it$/i, 'Got it'],
    [/^(Find out|Read|Know) more$/i, 'Learn more'],
    [/\bcard control$|\bautomatic payment$/i, 'Card controls, Autopay'],
    [/^Select (an?|your|this)\b/, 'Choose'],
    [/\bShar\S*a\b/, 'Shari’ah'],
    [/[a-z]'[a-z]/i, 'an apostrophe: ’'],
    // An agreement keeps its name, at the end of a text or within its link.
    [/\bstanding (instruction|order)s?\b(?!<|$)/i, 'recurring transfer'],
    [/\baccount is inactive\b/i, 'dormant, not active'],
    [/^(Please )?fill in this field/i, 'This is required'],
    [/\btotal outstanding\b|\beverything owed\b/i, 'outstanding balance'],
    [/^You find\b/, 'You’ll find'],
  ],
  ar: [
    [/كلمة (ال)?مرور لمرة واحدة|رمز (ال)?تحقق(?! CVV)/, 'رمز'],
    [/يرجى/, 'يُرجى'],
    [/^التالي$/, 'متابعة'],
    [/^(اقرأ|معرفة) المزيد$/, 'اعرف المزيد'],
    [/^(حسناً، )?فهمت$/, 'حسناً'],
    [/^(إعادة المحاولة|حاول مجدداً)$/, 'حاول مرة أخرى'],
    [/تحويل السريع/, 'الحوالة السريعة'],
    [/مستديم/, 'التعليمات الدائمة'],
    [/بطاق\S+ (ال)?ائتمان(?!ي)/, 'بطاقة ائتمانية'],
    [/سداد التلقائي/, 'الدفع التلقائي'],
    [/التحكم في البطاقة/, 'التحكم بالبطاقة'],
    [/(وثيقة|وثائق) (ال)?هوي/, 'مستند'],
    [/رسال\S* (ال)?(آيبان|رصيد|تعريف|براءة|مديونية|التزامات)/, 'خطاب'],
    [/حقائق (ال)?أساسية/, 'الحقائق الرئيسية'],
    [/بطاق\S+ (ال)?أساسية/, 'بطاقة رئيسية'],
    [/مدير علاقتك/, 'مدير علاقاتك'],
    [/خامد/, 'خامل'],
    [/(معدل|نسب)\S* (ال)?فائدة/, 'سعر الفائدة'],
    [/أمراض (ال)?خطيرة/, 'الأمراض الحرجة'],
    [/تغطية (ال)?حياة/, 'تغطية التأمين على الحياة'],
    [/مركب(ة|ات)/, 'سيارة'],
    [/^(إعادة |تم )?(ال)?تحميل/, 'رفع'],
    [/صفقاتي/, 'خططي'],
    [/الشاشة الرئيسية/, 'الصفحة الرئيسية'],
    [/^تخطٍّ?$/, 'تخطي'],
    [/بعملت?\S* (AED|USD|GBP)|مليون AED/, 'بالدرهم, بالدولار'],
    [/سيفر|ملتيبلاير|جولد(?! كريست)/, 'للتوفير, المضاعِف, الذهبية'],
    [/(?<![\u0600-\u06ff])(ال)?رسم(?![\u0600-\u06ff])/, 'رسوم'],
    [/نراسلك نصي/, 'نرسل إليك رسالة نصية'],
    [/^الآيبان$/, 'رقم الآيبان'],
    [/بيانات التواصل/, 'بيانات الاتصال'],
    [/تعليمات\S* (ال)?دائمة(?!<|$)/, 'تحويل متكرر'],
    [/ملء هذا الحقل/, 'هذا الحقل مطلوب'],
    [/(إجمالي|كامل) (المبلغ )?المستحق/, 'الرصيد المستحق'],
    [/(ثابتة|مرنة) لأجل/, 'وديعة لأجل ثابتة, وديعة لأجل مرنة'],
    [/أقفل/, 'اقفل'],
    [/ادخر/, 'ادّخر'],
    [/أنا (جاهز|مستعد)|لست مهتم|هل أنت (جاهز|مستعد)/, 'كل شيء جاهز, لا أرغب في ذلك, هل نبدأ؟'],
  ],
}
/** Islamic customers have finance and profit. */
const CONVENTIONAL = { en: /\b(loans?|interest)\b(?!\}\})/i, ar: /قرض(?! الحسن)|قروض|فائدة|فوائد/ }
/** The investment journeys keep the English of their papers, and this button the bank's own. */
const isGiven = (key: string) => key.startsWith('codes.wealthOnboarding.') || key === 'retrieveUn.success.button'
const problems = new Set<string>()

/** A list has an entry of its own: an object with the same members is none to whoever reads it. */
const entriesOf = (texts: Texts, before = ''): [string, string][] => [
  ...(Array.isArray(texts) ? [[`${before}(list)`, ''] as [string, string]] : []),
  ...Object.entries(texts).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[before + key, value]] : entriesOf(value, `${before}${key}.`),
  ),
]
const textsIn = (language: string): Text[] =>
  readSources('src', new RegExp(`(^|/)${language}\\.json$`)).flatMap(({ path, text }) =>
    entriesOf(JSON.parse(text)).map(([key, words]) => ({ key, words, file: path })),
  )
const texts = { en: textsIn('en'), ar: textsIn('ar') }

/** A plural form counts as its key. */
const plain = (key: string) => key.replace(/_(zero|one|two|few|many|other)$/, '')
const sectionsOf = (key: string) => [...key.matchAll(/\./g)].map(({ index }) => key.slice(0, index))
/** A segment's own wordings lie in a folder without a `texts.ts`, and are meant to differ. */
const isOfSegment = (file: string) => file.startsWith('src/features/') && !existsSync(join(dirname(file), 'texts.ts'))

function checkLanguages() {
  const placeOf = (file: string, key: string) => `${dirname(file)}: ${key}`
  const counted = new Set(
    [...texts.en, ...texts.ar]
      .filter(({ key, words }) => key !== plain(key) || /\{\{\s*count\b/.test(words))
      .map(({ file, key }) => placeOf(file, plain(key))),
  )
  const all = new Set([...texts.en, ...texts.ar].map(({ file, key }) => placeOf(file, plain(key))))
  for (const language of ['en', 'ar'] as const) {
    const there = new Set(texts[language].map(({ file, key }) => placeOf(file, key)))
    for (const place of all) {
      const endings = counted.has(place) ? FORMS[language].map((form) => `_${form}`) : ['']
      // English may say it in one way for every number.
      if (language === 'en' && there.has(place)) continue
      const lacking = endings.filter((ending) => !there.has(place + ending))
      if (lacking.length) problems.add(`${place} is missing in ${language}.json ${lacking.join(' ')}`.trim())
    }
  }
}

function checkClashes(ofLanguage: Text[]) {
  const general = ofLanguage.filter(({ file }) => !isOfSegment(file))
  const byKey = new Map(general.map((text) => [text.key, text]))
  for (const { key, words, file } of general) {
    const other = byKey.get(key)!
    if (other.words !== words) problems.add(`${key} has two wordings, in ${file} and ${other.file}`)
    for (const text of sectionsOf(key).flatMap((section) => byKey.get(section) ?? []))
      problems.add(`${text.key} is a text in ${text.file} and a section in ${file}`)
  }
}

function checkWords(language: 'en' | 'ar') {
  for (const { key, words, file } of texts[language])
    for (const [other, word] of WORDS[language])
      if (other.test(words) && !(language === 'en' && isGiven(key)))
        problems.add(`${key} in ${file} says “${words.match(other)![0]}”: write ${word}`)
  for (const { key, words, file } of texts[language])
    if (/islamic/i.test(file + key) && CONVENTIONAL[language].test(words))
      problems.add(`${key} in ${file} tells Islamic customers of “${words.match(CONVENTIONAL[language])![0]}”`)
}

/**
 * `common` holds the usual words for everybody. The keys in `ownWords.json` keep such a word of their own: others know
 * them by name, or their section is read whole.
 */
function checkCommon() {
  const general = texts.en.filter(({ file }) => !isOfSegment(file))
  const arabic = new Map(texts.ar.filter(({ file }) => !isOfSegment(file)).map(({ key, words }) => [key, words]))
  const inBoth = ({ key, words }: Text) => `${words} | ${arabic.get(key)}`
  const common = new Map(general.filter(({ key }) => key.startsWith('common.')).map((text) => [inBoth(text), text.key]))
  const repeated = new Map(
    general.filter((text) => (common.get(inBoth(text)) ?? text.key) !== text.key).map((text) => [text.key, text]),
  )
  const own = new Set<string>(JSON.parse(readFileSync('scripts/ownWords.json', 'utf8')))

  for (const [key, text] of repeated)
    if (!own.has(key)) problems.add(`${key} in ${text.file} says “${text.words}”: take ${common.get(inBoth(text))}`)
  for (const key of own) if (!repeated.has(key)) problems.add(`${key} repeats nothing: take it out of ownWords.json`)
}

/** An amount stays on one line with its currency. */
const looseAmount = /((AED|USD|EUR|GBP)|\{\{\w*currency\}\}) (?=(\*\*|<\w+>)?(\d|\{\{|-+\w+-))/i

function checkAmounts(ofLanguage: Text[]) {
  for (const { key, words, file } of ofLanguage)
    if (looseAmount.test(words)) problems.add(`${key} in ${file} may break its amount: write AED\\u00a0100`)
}

/** Behind an Arabic word a percent sign changes to the other side of its number, unless the two stand by themselves. */
const looseShare = /[\u0621-\u064a].*(?<![\u2066\d.,])(\{\{[^}]+\}\}|\d[\d.,]*)%/

function checkShares(ofLanguage: Text[]) {
  for (const { key, words, file } of ofLanguage)
    if (looseShare.test(words)) problems.add(`${key} in ${file} may turn its percent sign: write \\u20665%\\u2069`)
}

/**
 * For every file of the app the text files that are sure to be loaded when it runs: those of its own imports without
 * names, and those that every one of its importers is sure of.
 */
function loadedTexts() {
  const imports = new Map<string, Import[]>([['index.ts', importsOf('index.ts')]])
  for (const links of imports.values())
    for (const { target } of links) if (isSource(target) && !imports.has(target)) imports.set(target, importsOf(target))

  const broughtBy = (file: string): string[] => [
    ...[...codeOf(file).matchAll(/'(\.[^']*en\.json)'/g)].map(([, path]) => join(dirname(file), path!)),
    ...imports.get(file)!.flatMap(({ target, kind }) => (kind === 'bare' && isSource(target) ? broughtBy(target) : [])),
  ]
  const own = new Map([...imports.keys()].map((file) => [file, broughtBy(file)]))

  const loaded = new Map([['index.ts', new Set(own.get('index.ts'))]])
  const waiting = new Set(['index.ts'])
  for (const file of waiting) {
    waiting.delete(file)
    for (const { target } of imports.get(file)!.filter(({ target }) => isSource(target))) {
      const offered = new Set([...loaded.get(file)!, ...own.get(target)!])
      const before = loaded.get(target)
      const sure = before ? new Set([...before].filter((texts) => offered.has(texts))) : offered
      if (sure.size === before?.size) continue
      loaded.set(target, sure)
      waiting.add(target)
    }
  }
  return loaded
}

function checkUses() {
  const holders = new Map<string, Set<string>>()
  for (const { key, file } of texts.en)
    for (const name of [plain(key), ...sectionsOf(key)]) holders.set(name, (holders.get(name) ?? new Set()).add(file))
  const keys = new Set(texts.en.map(({ key }) => plain(key)))
  const loaded = loadedTexts()

  for (const { path } of readSources('src')) {
    const code = codeOf(path)
    const found = (pattern: RegExp) => [...code.matchAll(pattern)].map(([, key]) => key!)
    const whole = found(/\b(?:t|translate)\(\s*['`]([\w-]+(?:\.[\w-]+)*)(?='|\.\$)/g)
    const sections = found(/\b(?:useTexts|useSegmentTexts|textsIn)\(['`]([\w-]+(?:\.[\w-]+)*)/g)
    // A component may pick its key from a table.
    const named = path.endsWith('.tsx') ? found(/['"]([\w-]+(?:\.[\w-]+)+)['"]/g).filter((key) => keys.has(key)) : []

    for (const key of [...whole, ...sections, ...named]) {
      const files = [...(holders.get(key) ?? [])].filter((file) => !isOfSegment(file))
      const sure = loaded.get(path)
      if (sure && files.length && !files.some((file) => sure.has(file)))
        problems.add(`${path} may run without its texts: import ${dirname(files[0]!).replace('src', '@')}/texts`)
    }
  }
}

checkLanguages()
checkClashes(texts.en)
checkClashes(texts.ar)
checkAmounts(texts.en)
checkAmounts(texts.ar)
checkShares(texts.ar)
checkWords('en')
checkWords('ar')
checkCommon()
checkUses()
console.log(`${texts.en.length} texts`)
for (const problem of problems) console.log(`  ${problem}`)
process.exit(problems.size ? 1 : 0)
