import { useTranslation } from 'react-i18next'
import { Button, Card, ListPage } from '@/core/components'
import { DownloadIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { InputLock } from '@/core/navigation/inputLock'
import type { ROUTE_ESTATEMENT_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { bankDay, getFormattedDate } from '@/core/utils/dates'
import { maskNumber } from '@/core/utils/masks'
import { useHandOver } from '@/features/profile/docVault/useHandOver'
import { fetchEStatment, requestDownloadEStatement, type Statement } from '../state'

type Props = { statement: Statement }

function StatementDetails({ statement }: Props) {
  const { t } = useTranslation()
  const { save } = useHandOver()
  const { generatedOn, sentOn, accountNumber, creditCardNo, email } = statement
  const name = ['Statement', creditCardNo?.slice(-4), bankDay(generatedOn)].filter(Boolean).join(' ')
  const { send, waiting } = useLazyRead(requestDownloadEStatement, {
    onSuccess: (data) => save({ data, name, fileType: 'pdf', customFormat: true }),
  })
  return (
    <Card.Base border flat>
      <ReviewList
        rows={[
          { label: t('estatements.eStatementList.GeneratedOn'), value: getFormattedDate(generatedOn), strong: true },
          { label: t('estatements.eStatementList.SentOn'), value: getFormattedDate(sentOn) },
          { label: t('estatements.eStatementList.CustomerCIFNo'), value: accountNumber },
          { label: t('estatements.eStatementList.CreditCardNo'), value: creditCardNo && maskNumber(creditCardNo) },
          { label: t('estatements.eStatementList.Email'), value: email },
        ]}
      />
      <Button
        transparent
        about={getFormattedDate(generatedOn)}
        icon={<DownloadIcon />}
        loading={waiting}
        onPress={() => send(statement)}
      >
        {t('estatements.eStatementList.Download')}
      </Button>
    </Card.Base>
  )
}

/** While its statement is being downloaded, only this card is locked. */
const StatementCard = (props: Props) => (
  <InputLock>
    <StatementDetails {...props} />
  </InputLock>
)

export default function EStatementListScreen({ route }: ScreenProps<typeof ROUTE_ESTATEMENT_LIST>) {
  const { type } = route.params
  const { t } = useTranslation()
  const statements = useRead(fetchEStatment)
  return (
    <ListPage
      cards
      title={t(`estatements.kinds.${type}`)}
      state={statements}
      items={statements.response?.[type]}
      empty={{ title: t('estatements.noEStatement'), text: t('estatements.noEStatementText') }}
      row={(statement) => <StatementCard statement={statement} />}
    />
  )
}
