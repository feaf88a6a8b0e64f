import { useDispatch } from 'react-redux'
import { CheckField, Page, useForm } from '@/core/components'
import { ROUTE_LOANS_PRE_LOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { Endpoints } from '@/core/network/endpoints'
import { endApplication } from '@/core/network/tokens'
import { isValidMobileNo } from '@/core/utils/validators'
import { MobileField } from '@/features/applicant/fields'
import { setDndCheck } from '../../shared/state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { useProvedNumber } from '../components/CodePage'

export default function MobileCapture({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const onSuccessHandler = useProvedNumber()
  // Another number means another application.
  useOnFocus(endApplication)
  const form = useForm(
    { mobileNumber: '', dndCheck: false },
    { mobileNumber: (number) => !isValidMobileNo(number) && lt('labels.invalidMobile') },
    { keeps: false },
  )

  const next = form.submit(({ mobileNumber, dndCheck }) => {
    dispatch(setDndCheck(dndCheck))
    navigation.navigate(ROUTE_LOANS_PRE_LOGIN_OTP, {
      otpConfig: {
        otpVerifyApi: Endpoints.LOANS_OTP_VALIDATE,
        otpRegenerateApi: Endpoints.LOANS_OTP_REGENERATE,
        otpGenerateRequired: true,
        apiPayload: { mobileNumber: `971${mobileNumber}` },
        onSuccessHandler,
      },
    })
  })
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.05}
      heading={lt('mobileCapture.title')}
      intro={lt('mobileCapture.description')}
      action={{ label: lt('actions.continue'), onPress: next }}
    >
      <MobileField label={lt('labels.mobileNumber')} autoComplete="tel" {...form.text('mobileNumber')} />
      <CheckField label={lt('mobileCapture.noOffers')} {...form.choice('dndCheck')} />
    </Page>
  )
}
