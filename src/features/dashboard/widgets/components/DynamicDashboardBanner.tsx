import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Permission } from '@/core/components'
import { ROUTE_SELECT_CHARITY_AMOUNT } from '@/core/navigation/routeNames'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { CharityOrganisation, type ListedOrganisation, requestCharitiesList } from '@/features/charities/state'
import { PictureBanner } from './PictureBanner'
import type { HomeWidgetProps } from '../types'

/** The charity that the banner asks to give to. */
const SERVICE = 'DALBR'

const charityOf = (list: readonly ListedOrganisation[], backgroundSource: string) => ({
  ...list
    .find(({ organization }) => organization === CharityOrganisation.AHSEN)
    ?.beneficiaries?.findLast(({ serviceTypeCode }) => serviceTypeCode === SERVICE),
  backgroundSource,
})

/** Invites to a donation. */
export function DynamicDashboardBanner({ navigation }: HomeWidgetProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const language = useAppSelector((state) => state.app.setup.lang)
  const charities = useAppSelector((state) => state.charities.charityList.response)
  useOnOpen(() => dispatch(requestCharitiesList()))

  if (!charities?.length) return null
  const uri = pictureUrl(`channel/dashboard/banners/charityDarElber_${language}.png`)
  return (
    <Permission restrictKeys={[ActionKeys.MONEYTRANSFERS_DARELBER_CHARITY_VIEW]}>
      <PictureBanner
        uri={uri}
        label={t('dashboard.banners.charity')}
        onPress={() => navigation.navigate(ROUTE_SELECT_CHARITY_AMOUNT, { charityDetails: charityOf(charities, uri) })}
      />
    </Permission>
  )
}
