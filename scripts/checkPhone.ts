/**
 * Runs through the iPhone's and Android's app in both languages (after `npm test -- phones`): signs in, sends an order
 * with a code, invites a contact and opens every page that needs no parameters. Fails for anything that a phone lacks
 * or refuses, an exception, an empty page, a status bar in the colour of the page, and texts, controls and pictures that
 * have no size or lie where nobody can scroll to.
 *
 * `node scripts/run.js checkPhone ios en looks` also saves pictures of the pages, as the phone lays them out, in the
 * folder `looks`. The names of pages may follow, to open only these.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import { PASSWORD } from '../sandbox/bank/people'
import * as journeys from '../src/core/app/journeys'
import * as routeNames from '../src/core/navigation/routeNames'
import type { Journey } from '../src/core/navigation/screens'
import { startDrawing } from './phone/draw'
import { FRIEND } from './phone/friend'
import { outOfSight } from './phone/outOfSight'
import { openPhone, type Platform } from './phone/phone'
import { readSources } from './sources'

const words = {
  en: {
    signIn: { userName: 'User name', password: 'Password', logIn: 'Log in' },
    order: { now: 'Current password', next: 'New password', again: 'New password again', goOn: 'Continue' },
    done: 'Your password is changed',
    noCode: { open: 'Didn’t get the code?', close: 'Got it' },
    friend: { contacts: 'Choose from contacts', invite: 'Send invitation', done: 'Invitation sent' },
  },
  ar: {
    signIn: { userName: 'اسم المستخدم', password: 'كلمة المرور', logIn: 'تسجيل الدخول' },
    order: { now: 'كلمة المرور الحالية', next: 'كلمة المرور الجديدة', again: 'تأكيد كلمة المرور', goOn: 'متابعة' },
    done: 'تم تغيير كلمة المرور',
    noCode: { open: 'لم يصلك الرمز؟', close: 'حسناً' },
    friend: { contacts: 'اختر من جهات الاتصال', invite: 'إرسال الدعوة', done: 'تم إرسال الدعوة' },
  },
}
type Language = keyof typeof words

/** The first ends the session, the others show the choices of earlier steps. */
const skipped =
  /^(Common_Redirect_Handler|Transfers_(Review|Promos)|Loans_Buyout_(Choose)?Settlement|Kyc_SOW_SourceOfWealth|InsuranceOnboarding_Pet_QuoteOptions)$/

/** The pages for signed-in customers whose routes declare no parameters. */
function pages() {
  const values: Record<string, string> = routeNames
  const withoutParameters = readSources('src', /routes\.ts$/i)
    .flatMap(({ text }) => [...text.matchAll(/(\w+)\]?: screen\(/g)])
    .map(([, name = '']) => values[name] ?? name)
  return Object.values<Journey>(journeys).flatMap(({ access, routes }) =>
    Object.keys(routes).filter((name) => {
      const route = routes[name]!
      if (typeof route === 'string' || skipped.test(name)) return false
      return withoutParameters.includes(name) && (route.access ?? access) !== 'beforeSignIn'
    }),
  )
}

const isLight = (colour: number) => [0, 8, 16].every((at) => ((colour >>> at) & 255) > 128)

async function walk(platform: Platform, language: Language, folder = '', chosen: string[] = []) {
  const { signIn, order, done, noCode, friend } = words[language]
  const phone = await openPhone(platform, language)
  const draw = folder && (await startDrawing(phone.bankUrl, language === 'ar'))
  let count = 0
  async function checkPage(page: string) {
    // On a busy machine the page may not be rendered yet.
    for (let tries = 0; tries < 5 && phone.look().background === undefined; tries++) await phone.settle()
    const { texts, background, statusBar } = phone.look()
    if (!texts.length || background === undefined) phone.problems.push('The page is empty.')
    else if (isLight(background) !== (statusBar === 'dark-content'))
      phone.problems.push(`The status bar is ${statusBar} on #${background.toString(16).slice(2)}.`)
    phone.problems.push(...outOfSight(phone.placed()))
    if (draw) await draw(phone.placed(), `${folder}/${page}.png`)
    for (const problem of phone.problems.splice(0)) {
      count++
      console.log(`${page} (${platform}, ${language}): ${problem.split('\n').slice(0, 6).join('\n')}`)
    }
  }

  await phone.see(signIn.logIn)
  await checkPage('The sign-in')
  await phone.type(signIn.userName, 'sara')
  await phone.type(signIn.password, PASSWORD)
  await phone.settle()
  await phone.press(signIn.logIn)
  const tools = await phone.tools()
  await phone.until(tools.isSignInComplete, 'The home')
  await phone.settle()
  await checkPage('The home')

  await tools.open('ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL')
  await phone.press(friend.contacts)
  if (platform === 'ios') await phone.press(FRIEND.name)
  await phone.see(FRIEND.emails[0]!.email)
  await phone.press(friend.invite)
  await phone.see(friend.done)
  await checkPage('The invitation')

  await tools.open('ROUTE_UPDATE_PASSWORD')
  await phone.type(order.now, PASSWORD)
  await phone.type(order.next, `${PASSWORD}2`)
  await phone.type(order.again, `${PASSWORD}2`)
  await phone.settle()
  await phone.press(order.goOn)
  await phone.press(noCode.open)
  await phone.press(noCode.close)
  await phone.type(platform === 'ios' ? 'oneTimeCode' : 'sms-otp', CODE)
  await phone.see(done)
  await checkPage('The order')

  if (platform === 'android') {
    phone.renderInNewWindow()
    await phone.settle()
    await checkPage('The app in a new window')
    // The new window must not sign the customer out.
    await phone.until(tools.isSignInComplete, 'The home in a new window')
  }

  const all = chosen.length ? chosen : pages()
  for (const page of all) {
    tools.backToDashboard()
    await tools.open(page)
    await phone.settle()
    await checkPage(page)
  }
  console.log(`${all.length} pages opened (${platform}, ${language}), ${count || 'no'} problems.`)
  return count
}

/** Each run has its own process, so that they run in parallel. */
const startWalk = async (words: string[]) => {
  const child = spawn(process.execPath, ['--import', 'tsx', __filename, ...words], { stdio: 'inherit' })
  return (await once(child, 'close'))[0] as number
}

async function main([platform, language, folder, ...chosen]: string[]) {
  if (language) return walk(platform as Platform, language as Language, folder, chosen)
  const walks = ['ios', 'android'].flatMap((phone) => Object.keys(words).map((one) => [phone, one]))
  const codes = await Promise.all(walks.map(startWalk))
  return codes.some(Boolean) ? 1 : 0
}

main(process.argv.slice(2)).then(
  (problems) => process.exit(problems ? 1 : 0),
  (error) => {
    console.log(error)
    process.exit(1)
  },
)
