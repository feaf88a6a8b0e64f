import { ROUTE_LOANS_PRE_LOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { CodePage } from '../components/CodePage'

const PreLoginOtp = ({ route }: ScreenProps<typeof ROUTE_LOANS_PRE_LOGIN_OTP>) => (
  <CodePage {...route.params.otpConfig} generateApi={Endpoints.LOANS_GENERATE_OTP} />
)

export default PreLoginOtp
