import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, PageFooter, PageHeading, Section, Sheet } from '@/core/components'
import { BankIcon, CardIcon, DownloadIcon, MailIcon } from '@/core/components/icons/drawings'
import { buildConfig } from '@/core/config/buildConfig'
import { ReviewList } from '@/core/journey/ReviewList'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import {
  ROUTE_DASHBOARD,
  ROUTE_ESTATEMENT_LIST,
  ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useRead } from '@/core/state/useRead'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { backToEstatements } from '../backToEstatements'
import { EStatementType, fetchSubscriptionDetails, sendUnsubscriptionRequest, type Subscription } from '../state'

function EStatementWelcomeView({ onSubscribePress }: { onSubscribePress: () => void }) {
  const { t } = useTranslation()
  return (
    <>
      <SegmentPicture path={`channel/${buildConfig.COUNTRY_CODE}/illustrations/{segment}/e-statements.svg`} />
      <PageHeading heading={t('estatements.welcomeTitle')} />
      <Section gap="none">
        <ListRow icon={<MailIcon />} title={t('estatements.welcomeDescription1')} />
        <ListRow icon={<DownloadIcon />} title={t('estatements.welcomeDescription2')} />
      </Section>
      <PageFooter action={{ label: t('estatements.subscribeCta'), onPress: onSubscribePress }} />
    </>
  )
}

function EStatementManageView({ eStatementData, onEdit }: { eStatementData: Subscription; onEdit: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [isConfirming, setIsConfirming] = useState(false)
  const { sendWithCode } = useOrderWithCode(sendUnsubscriptionRequest, {
    onSuccess: () =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('estatements.successUnsubscribeViewTitle'),
        navTo: ROUTE_DASHBOARD,
        btnText: t('global.backToDashBoard'),
      }),
    lost: backToEstatements(),
  })
  const unsubscribe = () => {
    setIsConfirming(false)
    sendWithCode(undefined, { header: { headerText: t('estatements.unsubcribeCta') } })
  }
  const { frequency, email, secondaryEmail } = eStatementData
  return (
    <>
      <Section title={t('estatements.yourStatements')} gap="none">
        {Object.values(EStatementType).map((type) => (
          <ListRow
            key={type}
            icon={type === EStatementType.CREDITCARD ? <CardIcon /> : <BankIcon />}
            title={t(`estatements.kinds.${type}`)}
            onPress={() => navigation.navigate(ROUTE_ESTATEMENT_LIST, { type })}
          />
        ))}
      </Section>
      <Section title={t('estatements.yourSubscription')} link={{ label: t('common.edit'), onPress: onEdit }} gap="none">
        <ReviewList
          rows={[
            {
              label: t('estatements.frequency'),
              value: frequency && t(`estatements.frequencies.${frequency}`, { defaultValue: frequency }),
            },
            { label: t('estatements.eStatementList.Email'), value: email },
            { label: t('estatements.secondaryEmail'), value: secondaryEmail },
          ]}
        />
      </Section>
      <PageFooter secondary={{ label: t('estatements.unsubcribeCta'), onPress: () => setIsConfirming(true) }} />
      <Sheet
        visible={isConfirming}
        onDismiss={() => setIsConfirming(false)}
        icon={<MailIcon />}
        title={t('estatements.unsubscribePopupTitle')}
        text={t('estatements.unsubscribePopupText')}
        secondary={{ label: t('common.cancel'), onPress: () => setIsConfirming(false) }}
        action={{ label: t('estatements.unsubscribeCta'), onPress: unsubscribe }}
      />
    </>
  )
}

export default function EStatementSubscribeOrManageScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const edit = (formValues: Subscription) => () =>
    navigation.navigate(ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM, { formValues })
  return (
    <Page title={t('estatements.headerTitle')}>
      <Loaded state={useRead(fetchSubscriptionDetails, undefined, { hidesStale: true })}>
        {(subscription) =>
          Object.keys(subscription).length > 0 ? (
            <EStatementManageView eStatementData={subscription} onEdit={edit(subscription)} />
          ) : (
            <EStatementWelcomeView onSubscribePress={edit({})} />
          )
        }
      </Loaded>
    </Page>
  )
}
