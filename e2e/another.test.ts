import assert from 'node:assert/strict'
import { particularsOf } from '../sandbox/answers/insurance/policies'
import { DAY, ibanOf } from '../sandbox/bank/numbers'
import { type App, choosePicture, enterCode, useBrowser } from './app'
import { checkChoices, type Step } from './choices'

useBrowser()

/** Waits for a page before the next step, because the page below has the same button. */
const see = (heading: string) => (app: App) => app.see(heading)
const isThere = (app: App, text: string) => app.page.getByText(text, { exact: true }).filter({ visible: true }).count()
/** For the second choice, the page has no photo yet. */
const photograph =
  (...sides: string[]) =>
  async (app: App) => {
    await app.see(sides[0]!)
    assert.equal(await isThere(app, 'Retake'), 0, `${sides[0]}: there is a photo already`)
    for (const side of sides) {
      await app.press(side)
      await choosePicture(app.page)
    }
  }
const typeEmployer = (name: string) => async (app: App) => {
  await app.press(/^Employer/)
  await app.fill('Search', name)
  await app.press(`Use “${name}”`)
}
const tickAll = async ({ page }: App) => {
  for (const box of await page.getByRole('checkbox').filter({ visible: true }).all()) await box.click()
}
const choosePlan = ['Choose Comprehensive', 'Continue with this plan']
/** The customer's own documents are the same for every car. */
const showOwnPapers = [
  see('Use these photos'),
  'Continue',
  see('Check the Emirates ID'),
  'Continue',
  see('Take a photo of both sides of the licence'),
  async (app: App) => (await isThere(app, 'Retake')) || photograph('Front side', 'Back side')(app),
  'Continue',
  see('Check the driving licence'),
  'Continue',
]
const showReceipt = [
  photograph('Payment receipt'),
  'Continue',
  { 'Engine number': ['EN4471', 'EN9932'], 'Chassis number': ['SHL4RV7C012345678', 'SHL9ZZ1C087654321'] },
  'Continue',
  see('Review and pay'),
] satisfies Step[]

checkChoices({
  'card to pay': {
    as: 'yousef',
    opens: 'ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION',
    choose: ['**** 8021 · Primary', '**** 8062 · Primary'],
    then: ['Another amount', { 'Amount to pay': ['137.11', '142.22'] }, 'Continue'],
    order: ['Pay now', 'Back to home'],
  },
  'beneficiary of a transfer': {
    as: 'tariq',
    opens: 'NAVIGATOR_MONEY_TRANSFER',
    to: ['To another UAE bank'],
    list: ['Choose a beneficiary', 'Rashid'],
    choose: ['Rashid', 'Rent'],
    then: [
      { 'Final beneficiary (optional)': ['Omar Haddad', 'Layla Nasser'] },
      'Continue',
      { 'Transfer amount, AED': ['137.11', '142.22'] },
      'Review',
      'Who pays the charges?',
      'I pay all charges',
      'Purpose of payment',
      'Education',
      { 'Note (optional)': ['School trip', 'December'] },
    ],
    order: ['Confirm and send', enterCode, see('Your money is on its way')],
  },
  'payee to send money to': {
    as: 'tariq',
    opens: 'ROUTE_SEND_MONEY_MAIN_SCREEN',
    // The beneficiary can only be chosen once there is an account to pay from.
    to: [see('Current account')],
    list: ['Choose a beneficiary', 'Rashid'],
    choose: ['Rashid', 'Rent'],
    then: [
      { 'Amount, AED': ['137.11', '142.22'] },
      ({ page }) => page.getByRole('button', { name: 'Additional details', disabled: false }).click(),
      'Add a note for the beneficiary',
      { Note: ['School trip', 'December'] },
    ],
    order: [
      (app) => app.press('Purpose'),
      'Education',
      'Confirm',
      'Continue',
      'Confirm with a code',
      enterCode,
      see('Money sent'),
    ],
  },
  'beneficiary of the older steps': {
    as: 'tariq',
    opens: ['ROUTE_TRANSFERS_CHOOSE_ACCOUNT', { type: 'LOCAL' }],
    list: ['Choose a beneficiary', 'Rashid'],
    choose: ['Rashid', 'Rent'],
    then: ['Continue', { 'Transfer amount, AED': ['137.11', '142.22'] }, 'Continue', 'Purpose of payment', 'Education'],
    order: ['Continue', 'Confirm', enterCode, see('Your money is on its way')],
  },
  'bank of a new beneficiary abroad': {
    as: 'nabil',
    opens: 'ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES',
    to: ['Add a beneficiary', 'Abroad', 'India'],
    choose: [(app) => app.fill('IFSC code', 'MLBR0000101'), (app) => app.fill('IFSC code', 'DCPL0004410')],
    on: 'Find the beneficiary’s bank',
    then: [
      ...['Search', 'Confirm and continue'],
      {
        'Account number': ['100200300401', '500600700802'],
        'Account holder’s name': ['Priya Menon', 'Arjun Rao'],
        Nickname: ['Cousin', 'Builder'],
      },
    ],
  },
  'IBAN of a new payee': {
    as: 'tariq',
    opens: 'ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING',
    choose: [
      (app) => app.fill('IBAN', ibanOf('1234567890123', '971')),
      (app) => app.fill('IBAN', ibanOf('9876543210987', '971')),
    ],
    on: 'Add beneficiary',
    then: [
      'Find the bank',
      'Continue',
      { 'Full name': ['Omar Haddad', 'Layla Nasser'], Nickname: ['Landlord', 'Florist'] },
    ],
  },
  'mobile number to send money to': {
    as: 'tariq',
    opens: 'ROUTE_M2M_GENERATION_ENTER_MOBILE',
    choose: [(app) => app.fill('Mobile number', '501112233'), (app) => app.fill('Mobile number', '502223344')],
    on: 'Who are you sending to?',
    then: ['Continue', { 'Amount, AED': ['137.11', '142.22'] }],
    order: ['Confirm and send', enterCode, see('Your money has been sent')],
  },
  'account whose bill is paid': {
    as: 'bushra',
    opens: ['ROUTE_BENEFICIARY_UPDATE_UTILITY', { billType: { serviceType: 'DEWA' }, screenType: 'AdHoc' }],
    choose: [(app) => app.fill('Account number', '2033270804'), (app) => app.fill('Account number', '2033270812')],
    on: 'Enter the account you want to pay. We won’t save it.',
    then: ['Continue', { 'Amount, AED': ['137.11', '142.22'] }, 'Continue'],
    order: ['Pay', enterCode, see('Your payment has been made')],
  },
  'biller whose account is saved': {
    as: 'bushra',
    opens: 'ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN',
    choose: ['SEWA', 'DEWA'],
    then: [{ 'Account number': ['2033270804', '2033270812'], Nickname: ['Sea view', 'Old flat'] }],
  },
  'card whose balance is repaid in instalments': {
    as: 'yousef',
    opens: 'ROUTE_CARD_BEPP_CARD_SELECTION',
    choose: ['**** 8021 · Primary', '**** 8062 · Primary'],
    then: [{ 'Amount to convert, AED': ['1371', '1422'] }],
  },
  'employer that is typed into the application for a card': {
    as: 'karim.card',
    opens: 'NAVIGATOR_CARD_ONBOARDING_STACK',
    to: [
      ...['Dune Cashback Card', 'Apply for this card', 'I have read and agree', 'Continue'],
      see('Your Emirates ID'),
      photograph('Front side', 'Back side'),
      ...['Continue', 'Confirm'],
      { 'UAE resident since': ['042015', ''], 'Full name': ['Karim Adel Nassar', ''] },
      'Continue',
    ],
    choose: [typeEmployer('Acme Studio'), typeEmployer('Beta Works')],
    on: 'Work address',
    then: [
      {
        'Office and floor': ['Office 1201', 'Office 87'],
        Building: ['Acme Tower', 'Beta House'],
        Area: ['Downtown', 'Marina'],
        'Work phone': ['041234567', '049876543'],
      },
      'Emirate',
      'Dubai',
      'Continue',
      see('Your salary account'),
    ],
    order: [
      (app) => app.fill('Monthly salary', '12000'),
      'Bank',
      'Velmora',
      see('Your salary account'),
      'Continue',
      see('Your credit limit'),
    ],
  },
  'holder of a supplementary card': {
    as: 'sara',
    opens: 'ROUTE_CARD_SUPP_ONBOARDING_SELECTION',
    to: ['**** 0023 · Primary', 'Apply now', 'I have read and agree'],
    on: 'Their Emirates ID',
    choose: [photograph('Front side', 'Back side'), async ({ bank }) => bank.choose('Identity document', 'A minor’s')],
    then: [
      'Continue',
      'Confirm',
      {
        'Name on the card': ['Dana Barakat', 'Omar Haddad'],
        'Their mobile number': ['501234567', '552345678'],
        'Their spending limit, AED': ['1371', '1422'],
      },
    ],
  },
  charity: {
    as: 'sara',
    opens: 'ROUTE_LIST_CHARITIES',
    choose: ['Bait Al Khair', 'Dar Al Ber Society'],
    then: [{ 'Amount, AED': ['137.11', '142.22'] }],
    order: [(app) => app.press(/^Donate AED/), enterCode, see('Thank you for your donation')],
  },
  'car to renew': {
    as: 'ruqayya',
    given: (bank) => {
      const { policies } = bank.customer('ruqayya')
      for (const at of [-4, -2]) {
        policies.at(at)!.ends = bank.clock() + 20 * DAY
        particularsOf(policies.at(at)!).needsDocuments = false
      }
    },
    opens: 'ROUTE_INSURANCE_MOTOR_RENEW_SELECT',
    choose: ['Falcon Breeze', 'Oryx Volt'],
    then: [
      'Continue',
      ...choosePlan,
      see('Is the policy for a dependant?'),
      { 'Full name': ['Omar Haddad', 'Layla Nasser'], 'Email address': ['omar@example.com', 'layla@example.com'] },
      'Title',
      'Mrs',
      'Continue',
      see('Review and pay'),
    ],
  },
  'dependant who drives': {
    as: 'ruqayya',
    opens: 'ROUTE_INSURANCE_MOTOR_RENEW_SELECT',
    to: [
      'Falcon Breeze',
      'Continue',
      ...choosePlan,
      see('Is the policy for a dependant?'),
      'Yes',
      ...['Relationship to you', 'Spouse', 'Title', 'Mr', 'Date of birth'],
      // The 12th of this month may not have come yet.
      (app) => app.press('Previous month'),
      ...['12', 'Save'],
    ],
    on: 'Is the policy for a dependant?',
    choose: [(app) => app.fill('Full name', 'Omar Haddad'), (app) => app.fill('Full name', 'Layla Nasser')],
    then: [
      'Continue',
      photograph('Front side', 'Back side'),
      'Continue',
      see('Check the Emirates ID'),
      'Continue',
      see('Take a photo of both sides of the licence'),
      photograph('Front side', 'Back side'),
    ],
  },
  'saved quote for a car': {
    as: 'ruqayya',
    opens: 'ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING',
    choose: ['Falcon Summit', 'Oryx Crest'],
    then: ['See the plans', ...choosePlan, ...showOwnPapers, ...showReceipt],
  },
  'car to insure': {
    as: 'sara',
    opens: 'ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN',
    to: [
      see('Apply now'),
      tickAll,
      'Apply now',
      see('Let’s get your car covered'),
      'Continue',
      see('Your details'),
      'Title',
      'Mrs',
      'Country of first licence',
      'Egypt',
      'Continue',
      ...['What are you insuring?', 'A brand-new car', 'Driving experience', '5 years or more'],
      ...['Model year', String(new Date().getFullYear()), 'Emirate of registration', 'Dubai', 'Make', 'Falcon'],
    ],
    list: ['Model', 'Breeze'],
    choose: ['Breeze', 'Summit'],
    then: [
      ...['Specification', 'GLX', 'Engine'],
      ({ page }) => page.getByRole('radio').filter({ visible: true }).last().click(),
      'Continue',
      { 'Value of the car (AED)': ['60,500', '190,500'] },
      'Continue',
      'Get my quote',
      ...choosePlan,
      ...showOwnPapers,
      ...showReceipt,
    ],
  },
  'policy to claim on': {
    as: 'ruqayya',
    opens: 'ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST',
    choose: ['Sahel Rover S', 'Falcon Breeze'],
    then: [
      see('Before you start'),
      ...['Continue', 'Cause', 'Fire', 'Emirate', 'Dubai', 'Continue'],
      ...['Workshop', 'Al Marsa Garage', 'Location', 'Dubai', 'Continue'],
      { 'Email address': ['omar@example.com', 'layla@example.com'] },
      'Continue',
      { 'Report number': ['2026-4471', '2026-9932'] },
      'I was not at fault',
      'Continue',
      photograph('Photo of the report'),
    ],
  },
  'child to open an account for': {
    as: 'moza',
    opens: 'ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME',
    to: [
      'Continue',
      'I’m ready',
      (app) => app.fill('Child’s mobile number', '551234567'),
      (app) => app.fill('Child’s email', 'child@example.com'),
      'Continue',
    ],
    on: 'Your child’s Emirates ID',
    choose: [photograph('Front side', 'Back side'), async ({ bank }) => bank.choose('Identity document', 'A minor’s')],
    then: [
      'Continue',
      see('Is this correct?'),
      'Confirm',
      'I agree to my child’s face being checked with the identity authority.',
      'Start face check',
      { 'Place of birth': ['Aqaba', 'Muscat'] },
      'Continue',
      {
        'Flat or villa number': ['17B', '22C'],
        'Building or street': ['Palm Court', 'Creek View'],
        Area: ['Safa', 'Barsha'],
      },
    ],
    order: [
      'Emirate',
      'Dubai',
      (app) => app.page.getByRole('checkbox').filter({ visible: true }).last().click(),
      'Open the account',
      see('Child’s user name'),
    ],
  },
  'holder whose details are updated': {
    as: 'henrik',
    opens: 'ROUTE_KYC_PROFILE',
    choose: ['Henrik Olav Lund', 'Ingrid Lund'],
    then: [
      'Start the update',
      'No, it has changed',
      'I have my own company',
      { 'Company name': ['Fjord Foods', 'Bergen Books'] },
      'Continue',
      { 'Income per year': ['131313', '242424'] },
      'Continue',
      'None of the above',
      'Continue',
      'No',
      'I accept this declaration',
      'Continue',
      'I live abroad',
      see('Take a photo of your passport'),
      photograph('Your document'),
      'Continue',
      'Confirm',
      { City: ['Stavanger', 'Narvik'] },
      'Utility bill',
      photograph('Add a photo or a PDF'),
      'Continue',
      see('Check your details'),
    ],
    order: ['Submit', see('We have your update')],
  },
  'animal to insure': {
    as: 'sara',
    opens: 'ROUTE_INSURANCE_PET_TYPE',
    choose: ['Dog', 'Cat'],
    then: [
      { 'Pet’s name': ['Rex', 'Luna'] },
      'Continue',
      'Mixed breed',
      'Age',
      '1 to 3 years',
      'Continue',
      'I do',
      'Continue',
      'Up to 4.5 kg',
      'Continue',
      'Choose Care Plus',
      'Continue with this plan',
      see('Use these photos'),
      'Continue',
      see('Check the Emirates ID'),
      'Continue',
      { 'Microchip number': ['900123456789012', '900555555555555'] },
      'Continue',
      photograph('Photo of the card'),
    ],
  },
  'card to complain about': {
    as: 'yousef',
    opens: 'ROUTE_HELP_SCREEN',
    to: ['Raise a complaint', 'My card was declined'],
    choose: ['**** 8021', '**** 8062'],
    then: [
      {
        'What happened, and when?': [
          'At the pharmacy in Al Barsha, on Monday morning.',
          'At the petrol station in Sharjah, on Friday night.',
        ],
      },
    ],
    order: ['Submit', 'Back to help'],
  },
  'goal to save for': {
    as: 'sara',
    opens: 'ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM',
    to: [(app) => app.fill('Goal name', 'My goal')],
    choose: ['Wedding', 'Business'],
    then: ['Continue', { 'Goal amount, AED': ['713', '942'] }],
  },
  'letter to order': {
    as: 'sara',
    opens: 'ROUTE_CASA_LETTER_REQUEST_INTRO',
    choose: ['Balance letter', 'IBAN letter'],
    then: ['On paper', 'Continue', 'All my accounts', { Addressee: ['Lisbon Consulate', 'Falcon School'] }, 'Continue'],
  },
  'letter to ask for': {
    as: 'sara',
    opens: 'ROUTE_SERVICE_REQUEST_SCREEN',
    to: ['Letters and certificates', 'Continue'],
    choose: ['Liability letter for home finance', 'No-liability letter'],
    then: ['Continue', { Addressee: ['Lisbon Consulate', 'Falcon School'] }],
  },
})
