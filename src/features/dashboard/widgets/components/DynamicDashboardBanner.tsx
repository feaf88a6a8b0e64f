import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Permission } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { ROUTE_SELECT_CHARITY_AMOUNT } from '@/core/navigation/routeNames'
import { useOnMount } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { CharityOrganisation, type ListedOrganisation, requestCharitiesList } from '@/features/charities/state'
import { PictureBanner } from './PictureBanner'
import type { HomeWidgetProps } from '../types'

/** The charity on the banner. */
const SERVICE = 'DALBR'

const charityOf = (list: readonly ListedOrganisation[]) =>
  list
    .find(({ organization }) => organization === CharityOrganisation.AHSEN)
    ?.beneficiaries?.findLast(({ serviceTypeCode }) => serviceTypeCode === SERVICE)

/** Invites the customer to donate. */
export const DynamicDashboardBanner = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.MONEYTRANSFERS_DARELBER_CHARITY_VIEW]}>
    <CharityBanner {...props} />
  </Permission>
)

function CharityBanner({ navigation }: HomeWidgetProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const language = useAppSelector((state) => state.app.setup.lang)
  const list = useAppSelector((state) => state.charities.charityList)
  const charities = useLast(list.response)
  const isAwaited = useIsLoading(list)
  useOnMount(() => dispatch(requestCharitiesList()))

  if (!charities) return isAwaited && <Awaited />
  const charity = charityOf(charities)
  if (!charity) return null
  const uri = pictureUrl(`channel/dashboard/banners/charityDarElber_${language}.png`)
  return (
    <PictureBanner
      uri={uri}
      label={t('dashboard.banners.charity')}
      onPress={() =>
        navigation.navigate(ROUTE_SELECT_CHARITY_AMOUNT, { charityDetails: { ...charity, backgroundSource: uri } })
      }
    />
  )
}
