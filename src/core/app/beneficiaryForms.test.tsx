import { fireEvent, screen } from '@testing-library/react-native'
import { translate as t } from '@/core/i18n/texts'
import { ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN, ROUTE_POSTLOGIN_OTP } from '@/core/navigation/routeNames'
import type { Screen } from '@/core/navigation/screens'
import AddBeneficiaryDetailForm from '@/features/beneficiaries/add/screens/AddBeneficiaryDetailForm'
import { type AttributeName, attributeOf, beneficiaryAttributes } from '@/features/beneficiaries/shared/attributes'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import AddBeneficiaryDetailsScreen from '@/features/transfers/sendMoney/addBeneficiary/screens/AddBeneficiaryDetailsScreen'
import AddBeneficiaryReviewScreen from '@/features/transfers/sendMoney/addBeneficiary/screens/AddBeneficiaryReviewScreen'
import { renderScreen } from '../../../scripts/jest/renderScreen'

const names = Object.keys(beneficiaryAttributes) as AttributeName[]
const country = {
  code: 'DE',
  name: 'Germany',
  mandatoryAttributes: names.map((fieldName) => ({ fieldName, required: true })),
}
const bank = { bankName: 'A Bank', fullName: 'Anna Vogel' }

test.each<[string, unknown, object, string[]]>([
  [
    'beneficiaries',
    AddBeneficiaryDetailForm,
    { kind: TransferType.INTERNATIONAL, selectedCountry: country, searchResponse: { ...bank, ibanNumber: 'DE1' } },
    ['Add beneficiary'],
  ],
  [
    'transfers',
    AddBeneficiaryDetailsScreen,
    { country, beneficiary: { ...bank, bankCountryISO: 'DE', addressLine1: '1 Main Street' } },
    ['Continue', 'Confirm with a code'],
  ],
])('the form of %s has all fields that a country’s banks require, and sends them', (_, form, params, buttons) => {
  let sent = ''
  const CodeStep = ({ route }: { route: { params: { otpConfig: { order: () => object } } } }) => {
    sent = JSON.stringify(route.params.otpConfig.order())
    return null
  }
  renderScreen(form as Screen, {
    params: params as never,
    screens: {
      [ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN]: AddBeneficiaryReviewScreen as Screen,
      [ROUTE_POSTLOGIN_OTP]: CodeStep as Screen,
    },
  })
  fireEvent.changeText(screen.getByLabelText('Nickname'), 'Anna')
  const values = names.map((name, at) => {
    const { label, options } = attributeOf(name)
    const field = screen.getByLabelText(t(label))
    if (!options) {
      fireEvent.changeText(field, `123456${at}`)
      return `123456${at}`
    }
    fireEvent.press(field)
    const [first] = options(t)
    fireEvent.press(screen.getByText(first!.label))
    return first!.value
  })
  for (const button of buttons) fireEvent.press(screen.getByText(button))
  expect(values.filter((value) => !sent.includes(value))).toEqual([])
})
