/**
 * Fails for a text that is missing in one language, a missing plural form, a key with two wordings, a second word for
 * the same thing, a copy of a common text, an amount that may break over two lines, and a file whose texts are loaded
 * only if another journey was opened before.
 */
import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { codeOf, type Import, importsOf, isSource } from './imports'
import { readSources } from './sources'

type Texts = { [key: string]: string | Texts }
type Text = { key: string; words: string; file: string }

const FORMS = { en: ['one', 'other'], ar: ['zero', 'one', 'two', 'few', 'many', 'other'] }
/** One word for one thing: the words to avoid, and their replacements. */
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
    // Agreements keep their names, at the end of a text or in its link.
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
/** Islamic customers have finance and profit instead. */
const CONVENTIONAL = { en: /\b(loans?|interest)\b(?!\}\})/i, ar: /قرض(?! الحسن)|قروض|فائدة|فوائد/ }
/** The investment journeys use the English wording of their documents, and this button has the bank's own text. */
const isFixed = (key: string) => key.startsWith('codes.wealthOnboarding.') || key === 'retrieveUn.success.button'
const problems = new Set<string>()

/** Lists get an entry of their own, as an object with the same keys is not a list. */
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

/** The key without its plural form. */
const plain = (key: string) => key.replace(/_(zero|one|two|few|many|other)$/, '')
const sectionsOf = (key: string) => [...key.matchAll(/\./g)].map(({ index }) => key.slice(0, index))
/** The texts of a customer segment are in a folder without a `texts.ts`; they differ on purpose. */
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
      // English may use one form for every number.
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
      if (other.test(words) && !(language === 'en' && isFixed(key)))
        problems.add(`${key} in ${file} says “${words.match(other)![0]}”: write ${word}`)
  for (const { key, words, file } of texts[language])
    if (/islamic/i.test(file + key) && CONVENTIONAL[language].test(words))
      problems.add(`${key} in ${file} tells Islamic customers of “${words.match(CONVENTIONAL[language])![0]}”`)
}

/**
 * `common` has the texts that many screens share. The keys in `ownWords.json` repeat such a text on purpose: other code
 * refers to them by name, or reads their whole section.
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

/** An amount must stay on one line with its currency. */
const breakableAmount = /((AED|USD|EUR|GBP)|\{\{\w*currency\}\}) (?=(\*\*|<\w+>)?(\d|\{\{|-+\w+-))/i

function checkAmounts(ofLanguage: Text[]) {
  for (const { key, words, file } of ofLanguage)
    if (breakableAmount.test(words)) problems.add(`${key} in ${file} may break its amount: write AED\\u00a0100`)
}

/** After an Arabic word, a percent sign moves to the other side of its number unless both are isolated. */
const unisolatedPercentage = /[\u0621-\u064a].*(?<![\u2066\d.,])(\{\{[^}]+\}\}|\d[\d.,]*)%/

function checkPercentages(ofLanguage: Text[]) {
  for (const { key, words, file } of ofLanguage)
    if (unisolatedPercentage.test(words))
      problems.add(`${key} in ${file} may turn its percent sign: write \\u20665%\\u2069`)
}

/**
 * For each file of the app, the text files that are always loaded when it runs: those of its own side-effect imports,
 * and those that are loaded in every file that imports it.
 */
function loadedTexts() {
  const imports = new Map<string, Import[]>([['index.ts', importsOf('index.ts')]])
  for (const links of imports.values())
    for (const { target } of links) if (isSource(target) && !imports.has(target)) imports.set(target, importsOf(target))

  const textFilesOf = (file: string): string[] => [
    ...[...codeOf(file).matchAll(/'(\.[^']*en\.json)'/g)].map(([, path]) => join(dirname(file), path!)),
    ...imports
      .get(file)!
      .flatMap(({ target, kind }) => (kind === 'bare' && isSource(target) ? textFilesOf(target) : [])),
  ]
  const own = new Map([...imports.keys()].map((file) => [file, textFilesOf(file)]))

  const loaded = new Map([['index.ts', new Set(own.get('index.ts'))]])
  const queue = new Set(['index.ts'])
  for (const file of queue) {
    queue.delete(file)
    for (const { target } of imports.get(file)!.filter(({ target }) => isSource(target))) {
      const available = new Set([...loaded.get(file)!, ...own.get(target)!])
      const before = loaded.get(target)
      const always = before ? new Set([...before].filter((texts) => available.has(texts))) : available
      if (always.size === before?.size) continue
      loaded.set(target, always)
      queue.add(target)
    }
  }
  return loaded
}

function checkUses() {
  const filesOf = new Map<string, Set<string>>()
  for (const { key, file } of texts.en)
    for (const name of [plain(key), ...sectionsOf(key)]) filesOf.set(name, (filesOf.get(name) ?? new Set()).add(file))
  const keys = new Set(texts.en.map(({ key }) => plain(key)))
  const loaded = loadedTexts()

  for (const { path } of readSources('src')) {
    const code = codeOf(path)
    const found = (pattern: RegExp) => [...code.matchAll(pattern)].map(([, key]) => key!)
    const whole = found(/\b(?:t|translate)\(\s*['`]([\w-]+(?:\.[\w-]+)*)(?='|\.\$)/g)
    const sections = found(/\b(?:useTexts|useSegmentTexts|textsIn)\(['`]([\w-]+(?:\.[\w-]+)*)/g)
    // A component may look up its key in a table.
    const named = path.endsWith('.tsx') ? found(/['"]([\w-]+(?:\.[\w-]+)+)['"]/g).filter((key) => keys.has(key)) : []

    for (const key of [...whole, ...sections, ...named]) {
      const files = [...(filesOf.get(key) ?? [])].filter((file) => !isOfSegment(file))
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
checkPercentages(texts.ar)
checkWords('en')
checkWords('ar')
checkCommon()
checkUses()
console.log(`${texts.en.length} texts`)
for (const problem of problems) console.log(`  ${problem}`)
process.exit(problems.size ? 1 : 0)
