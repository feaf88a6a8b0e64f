import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formatIban } from '@/core/utils/masks'
import { getDocsToShow } from '../../shared/documents'

export default function AccountOpenDoneScreen() {
  const { t } = useTranslation()
  // Copied to local state, as a link may open a new application on top of this page, which clears the store.
  const [account] = useState(useAppSelector((state) => state.accountOnboarding.erfDeliveryDetailsReducer.response))
  const documents = getDocsToShow(account?.efrJourneyFlow)
  const logIn = () => finishJourney(ROUTE_LOGIN_SETUP_USERNAME)
  useBackKey(logIn)
  return (
    <ResultPage
      title={t('codes.oza.efrOnboarding.accountOpened.header')}
      text={t(
        documents.length
          ? 'codes.oza.efrOnboarding.accountOpened.documentsNext'
          : 'codes.oza.efrOnboarding.accountOpened.nothingNext',
      )}
      action={{ label: t('common.logIn'), onPress: logIn }}
    >
      <View>
        {documents.map((name) => (
          <ListRow
            key={name}
            icon={<DocumentIcon />}
            title={t(
              `codes.oza.efrOnboarding.accountOpened.infoForCustomer.docsRequired.${name.toLowerCase() as Lowercase<typeof name>}`,
            )}
          />
        ))}
        <ReviewList
          rows={[
            { label: t('codes.oza.efrOnboarding.accountOpened.accountNumber'), value: account?.accountNo },
            { label: t('common.iban'), value: formatIban(account?.iban) },
          ]}
        />
      </View>
    </ResultPage>
  )
}
