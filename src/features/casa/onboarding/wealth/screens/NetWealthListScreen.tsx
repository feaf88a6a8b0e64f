import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, Page, Section } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CASA_ONBOARDING_FATCA_DECLARATION,
  ROUTE_CASA_ONBOARDING_NET_WEALTH_FORM,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { NetWealthItem } from '@/features/applicant/wealth/WealthItemsList'
import { refusalWith } from '../../errors/getCommonError'
import { useCasaCommonSave, useStep } from '../../useStep'
import { getSowDataToSave, sowTotalValue, verdictOn } from '../sowRules'
import { setSowDetails } from '../state'
import { useSowItems } from '../useSowItems'

export default function NetWealthListScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { details } = useSowItems()
  const { netWealthList = [] } = details
  const step = useStep('WealthDetails', 'NetWealth')
  const { saveInfo, waiting } = useCasaCommonSave(step, () =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_FATCA_DECLARATION),
  )

  const remove = (index: number) =>
    dispatch(setSowDetails({ netWealthList: netWealthList.filter((_, at) => at !== index) }))
  const save = () => {
    step.logAnalyticEvents({ gaEventName: 'CASA_Wealth_NetWealth_Next' })
    // The request also contains the other kinds of wealth, so their limit applies here, too.
    if (verdictOn(sowTotalValue(details)) === 'tooMuch')
      step.fail(refusalWith('E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED'))
    else saveInfo(getSowDataToSave(details))
  }

  return (
    <Page
      title={t('codes.casa.onboarding.netWealth.title')}
      intro={t('codes.casa.onboarding.netWealth.sourceOfWealth')}
      action={{ label: t('lable.save'), onPress: save, loading: waiting }}
    >
      {netWealthList.length > 0 && (
        <Section title={t('codes.casa.onboarding.netWealth.addedWealths')} gap="sm">
          {netWealthList.map((entry, at) => (
            <NetWealthItem key={entry.name} entry={entry} onDelete={() => remove(at)} />
          ))}
        </Section>
      )}
      <ListRow
        icon={<PlusIcon />}
        title={t('codes.casa.onboarding.netWealth.addSourceOfWealth')}
        onPress={() => navigation.navigate(ROUTE_CASA_ONBOARDING_NET_WEALTH_FORM)}
      />
    </Page>
  )
}
