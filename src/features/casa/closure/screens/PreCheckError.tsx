import { ContactUs, ContactUsTypes, InfoMessageRow, ResultPage, Section } from '@/core/components'
import { BlockedIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IconTextList } from '../../shared/cards'
import { BLOCKING_CONDITIONS } from '../state'

export default function PreCheckError({ route }: ScreenProps<typeof ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN>) {
  const text = useTexts('codes.casa.accountClosure.screen6')
  const { preCheckErrors, title = '', buttonLabel, onClick = backToDashboard } = route.params.errorData ?? {}
  const conditions = BLOCKING_CONDITIONS.filter((flag) => preCheckErrors?.[flag])
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader />}
      title={text('errorTitle', { title })}
      text={conditions.length > 0 && text('errorSubTitle')}
      action={{ label: buttonLabel || text('backToDashboard'), onPress: onClick }}
    >
      <Section>
        <IconTextList rows={conditions.map((flag) => ({ icon: <BlockedIcon />, text: text(flag) }))} />
        <InfoMessageRow infoMessage={text('errorDown')} />
        <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
      </Section>
    </ResultPage>
  )
}
