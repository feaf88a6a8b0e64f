import { type App, choosePicture } from './app'

const PASSWORD = 'Sandy#Dune7'

/** An applicant's steps, in either language. */
export function applicant(app: App, language: 'en' | 'ar' = 'en') {
  const { page, see, fill } = app
  const translate = (en: string, ar: string) => (language === 'en' ? en : ar)
  const tap = async (en: string, ar = en) => {
    await page.getByText(translate(en, ar), { exact: true }).filter({ visible: true }).last().click()
  }
  const next = () => tap('Continue', 'متابعة')
  const save = () => tap('Save', 'حفظ')
  const code = (digits: string) => page.locator('input[autocomplete=one-time-code]:visible').fill(digits)

  async function contact(mobile: string, email: string) {
    await tap('Get started', 'ابدأ الآن')
    await fill(translate('Mobile number', 'رقم الهاتف المتحرك'), mobile)
    await fill(translate('Email address', 'البريد الإلكتروني'), email)
    await next()
  }
  /** Both tabs have a current account, so wait until the tab that slides out is hidden. */
  async function currentAccountOf(en: string, ar = en) {
    const tab = page.getByRole('tab', { name: translate(en, ar), exact: true })
    const row = page
      .getByText(translate('Current account', 'الحساب الجاري'), { exact: true })
      .filter({ visible: true })
      .last()
    if ((await tab.getAttribute('aria-selected')) !== 'true') {
      const leaving = await row.elementHandle()
      await tab.click()
      await leaving?.waitForElementState('hidden')
    }
    await row.click()
  }
  async function prove() {
    await code('123456')
    await see(translate('Confirm your email address', 'أكّد بريدك الإلكتروني'))
    await code('123456')
  }

  async function upload(...sides: string[]) {
    for (const side of sides) {
      await page.getByText(side, { exact: true }).filter({ visible: true }).last().click()
      await choosePicture(page)
    }
    await next()
  }

  async function identity() {
    await upload(translate('Front side', 'الوجه الأمامي'), translate('Back side', 'الوجه الخلفي'))
    await see('Dana Sami Barakat')
    await tap('Edit', 'تعديل')
    await fill(translate('Full name', 'الاسم الكامل'), 'Dana Samir Barakat')
    await save()
    await see('Dana Samir Barakat')
    await tap('Country of birth', 'بلد الميلاد')
    await tap('Albania', 'ألبانيا')
    // After going back, the same photos are still there, and the corrections are kept.
    await app.back()
    await see(translate('Add your Emirates ID', 'أضف هويتك الإماراتية'))
    await next()
    await see('Dana Samir Barakat')
    await see(translate('Albania', 'ألبانيا'))
    await tap('Confirm', 'تأكيد')
  }

  /** Only needed for a Gold account. */
  const passport = () => upload(translate('Your document', 'مستندك'))

  async function wealthAndTax() {
    await tap('Savings and investments', 'المدخرات والاستثمارات')
    await tap('Just give a total', 'إدخال الإجمالي فقط')
    await fill(translate('Total value', 'القيمة الإجمالية'), '120000')
    await save()
    await see(translate('Just give a total', 'إدخال الإجمالي فقط'))
    await save()
    await next()
    await tap('Yes', 'نعم')
    await tap('Yes, I’d like a debit card', 'نعم، أرغب في بطاقة خصم')
    await next()
    await tap('None of these applies to me', 'لا ينطبق عليّ أي مما سبق')
    await next()
    for (const at of [0, 1])
      await page
        .getByRole('radio', { name: translate('No', 'لا'), exact: true })
        .nth(at)
        .click()
    await tap('Preferred branch', 'الفرع المفضل')
    await tap('Deira, Dubai', 'ديرة، دبي')
    await tap('Purpose of the account', 'الغرض من الحساب')
    await tap('Investing', 'الاستثمار')
    await app.back()
    await next()
    await see(translate('Investing', 'الاستثمار'))
    await next()
  }

  async function address() {
    await fill(translate('Flat or villa', 'الشقة أو الفيلا'), 'Flat 12, Palm Court, 4th Street')
    await tap('Nearest landmark', 'أقرب معلم')
    await fill(translate('Search for a place', 'ابحث عن مكان'), 'dubai')
    await page
      .getByText(/Dubai.*United Arab/)
      .filter({ visible: true })
      .first()
      .click()
    await fill(translate('House and street', 'المنزل والشارع'), '14 Rainbow Street')
    await fill(translate('Area or landmark', 'المنطقة أو المعلم'), 'First Circle')
    await fill(translate('City', 'المدينة'), 'Wadi Musa')
    // All input is kept after going back one step.
    await app.back()
    await next()
    await see(translate('House and street', 'المنزل والشارع'))
    await page.getByRole('checkbox', { name: translate('My details are true', 'أقرّ بصحة') }).click()
    await next()
    await tap('Open my account', 'افتح حسابي')
  }

  async function appointmentAndCredentials({ isAnswerLost = false, isResumed = false } = {}) {
    await page.getByRole('radio', { name: /9:00/ }).click()
    // The bank hasn't stored whether the applicant wants a card.
    if (isResumed) await tap('No, thank you', 'لا، شكراً')
    await tap('Book this time', 'احجز هذا الموعد')
    if (isAnswerLost) await next()
    await page.locator('input[autocomplete=username-new]').waitFor()
    // The account has no login yet, so the back key asks before it leaves.
    await app.back()
    await see(translate('you can’t log in yet', 'لا يمكنك تسجيل الدخول بعد'))
    await app.back()
    await page.getByRole('dialog').waitFor({ state: 'hidden' })
    await page.locator('input[autocomplete=username-new]').fill('danabarakat')
    await page.getByRole('button').filter({ visible: true }).last().click()
    for (const at of [0, 1]) await page.locator('input[type=password]:visible').nth(at).fill(PASSWORD)
    await sendPassword()
  }
  const sendPassword = () => page.getByRole('button').filter({ visible: true }).last().click()

  async function signIn() {
    await see(translate('Welcome aboard', 'أهلاً بك معنا'))
    await app.checkSecrets(PASSWORD)
    await tap('Log in', 'تسجيل الدخول')
    await page.locator('input[type=password]:visible').fill(PASSWORD)
    // The application is deleted when its last page has slid out.
    await page.waitForTimeout(600)
    await app.checkSecrets('Barakat', '@example.com')
    await page.locator('input:visible').first().fill('danabarakat')
    await app.press(translate('Log in', 'تسجيل الدخول'))
    await tap('Agree and continue', 'موافقة ومتابعة')
  }

  return {
    tap,
    next,
    code,
    contact,
    prove,
    currentAccountOf,
    identity,
    passport,
    wealthAndTax,
    address,
    appointmentAndCredentials,
    sendPassword,
    signIn,
  }
}
