import { useEffect, useEffectEvent, useState } from 'react'
import { BannerVariant, Icon, InlineBanner } from '@/core/components'
import { CarIcon, IdCardIcon } from '@/core/components/icons/drawings'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { multipart, type Multipart } from '@/core/files/multipart'
import { translate } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { type About, useKept } from '@/core/navigation/answers'
import { type FreeRoute, type RouteFor, useNavigation } from '@/core/navigation/screenProps'
import { ERROR_TYPES } from '@/core/network/errors'
import { type ApiFailure, isRefusal } from '@/core/state/requestState'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { countryInWords } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { type Frame, LoadedStep, Step } from '../shared/components/Step'
import { motorMasterPlaceOfRegistration } from '../shared/state'
import { termOf } from '../shared/terms'
import { Capture } from './components/Capture'
import { PaperForm } from './components/PaperForm'
import { fieldsOf, papers, problemOf, settleRegistration } from './papers'
import type { Paper, PaperKind, ReadPaper, Sides } from './state'
import './texts'
import { useVaultEmiratesId, useVaultMotorDocuments } from './vault'

/** What a journey provides for the steps of one document. */
export type PaperStep = {
  frame: Frame
  /** Replaces `frame` on the correction page. */
  editFrame?: Frame
  /** Fields that this journey doesn't need. */
  unasked?: string[]
  /** The person or car that the document belongs to. */
  about: About
  /** Whether a stored document certainly belongs to this person or car, so that it can be offered. */
  isOnFile: boolean
  quoteId?: string
  /** Set if this is the document of a pet's owner. */
  petName?: string
  /** The emirate of the car, if the journey knows it. Defaults to the one on the registration. */
  registeredIn?: string
  waiting: boolean
  /** Sends the checked document and opens the next step. */
  confirm: (read: ReadPaper) => void
  /** Opens the next step without new photos. Set if the document was sent on an earlier visit. */
  keep?: () => void
}

/** Without an `edit` route, the review page itself shows the form. */
type Routes = {
  review: RouteFor<ReadPaper>
  edit?: RouteFor<ReadPaper>
  /** Where Back leads from the capture. Defaults to the previous screen. */
  back?: FreeRoute
}
type Props = { kind: PaperKind; routes: Routes; step: PaperStep }

/** The bank has the photos, but can't read them. The customer then enters the fields on the next page. */
const isUnreadable = (error: ApiFailure | undefined) =>
  isRefusal(error) || error?.reportedType === ERROR_TYPES.GLOBAL_SERVER_ERROR

function PaperUpload({ kind, routes, step }: Props) {
  const navigation = useNavigation()
  const { section, type, ocr, file } = papers[kind]
  const isId = kind === 'eidData'
  const id = useVaultEmiratesId(isId && step.isOnFile)
  const stored = useVaultMotorDocuments(type, step.quoteId, !isId && step.isOnFile)
  const { references, loading } = isId ? id : stored
  const held = useRead(file, references, { skip: references.length < 2 })
  const reading = useLazyRead(ocr, {
    onError: () => undefined,
    onUnheard: (error, { tell }) => isUnreadable(error) || tell(),
  })

  const read = async (sides: Sides, { form, unchanged }: { form: Multipart; unchanged: boolean }) => {
    if (step.keep && !sides.frontDocument) return step.keep()
    // Stored pictures are identified by id, because their address changes with every fetch.
    const files = unchanged ? references.map((one) => one.id) : [sides.frontDocument?.uri, sides.backDocument?.uri]
    const photos = files.join()
    if (isId && unchanged && id.paper) return navigation.navigate(routes.review, { paper: id.paper, sides, photos })
    const more = isId ? {} : { quoteId: step.quoteId, isPrepopulated: unchanged }
    const outcome = await reading.send(multipart({ ...form.multipartFields, ...more }))
    if (outcome.ok || isUnreadable(outcome.error))
      navigation.navigate(routes.review, { paper: outcome.ok ? outcome.response : {}, sides, photos })
  }

  const { back } = routes
  const frame = { ...step.frame, onBack: back && (() => navigation.popTo(back)) }
  // Stored pictures are higher than empty fields, so they would push down what the customer is about to press.
  if (loading || held.loading)
    return <LoadedStep frame={frame} state={{ ...held, loading: true, response: null, error: null }} />
  const petHeading = held.response ? 'review.titlePet' : 'uploadTitlePet'

  return (
    <Capture
      twoSided
      isSent={Boolean(step.keep)}
      frame={frame}
      petName={step.petName}
      about={step.about}
      heading={step.petName ? petHeading : undefined}
      uploadTitle={isId && held.response ? 'uploadTitleEidPresent' : undefined}
      section={section}
      type={type}
      subHeading={held.response ? (isId ? 'eid_present' : 'present') : 'subHeading'}
      initFront={held.response?.fileFront}
      initBack={held.response?.fileBack}
      loading={reading.waiting || step.waiting}
      onNext={read}
    />
  )
}

function usePaper({ kind, step }: Props, read: Paper) {
  const needsPlace = kind === 'vrData' && !step.registeredIn
  const places = useRead(motorMasterPlaceOfRegistration, undefined, { skip: !needsPlace })
  return {
    places,
    isReady: !needsPlace || Boolean(places.response),
    fields: fieldsOf(kind, places.response).filter(({ name }) => !step.unasked?.includes(name)),
    paper: kind === 'vrData' ? settleRegistration(read, places.response, step.registeredIn) : read,
  }
}

function PaperReview({ read, ...props }: Props & { read: ReadPaper }) {
  const { kind, routes, step } = props
  // The same photos may be read again after a change on an earlier step, with the same mistakes. `corrected` then
  // replaces the new reading.
  const [reading] = useState(read.paper)
  const [corrected, keep] = useKept<Paper>(read.photos, 'corrected')
  const w = useTexts('codes.insuranceOnboarding.documentation')
  const navigation = useNavigation()
  const { places, isReady, fields, paper } = usePaper(props, (read.paper === reading && corrected) || read.paper)
  const [isEditing, setIsEditing] = useState(false)
  const wrong = fields.find((field) => problemOf(field, paper))
  const hasGaps = isReady && fields.some(({ name, isOptional }) => !isOptional && !paper[name])

  const edit = () => (routes.edit ? navigation.navigate(routes.edit, { ...read, paper }) : setIsEditing(true))
  const fillGaps = useEffectEvent(() => routes.edit && navigation.navigate(routes.edit, { ...read, paper }))
  useEffect(() => {
    if (hasGaps) fillGaps()
  }, [hasGaps])
  const keepCorrection = useEffectEvent((shown: Paper) => shown !== reading && keep(shown))
  useEffect(() => void keepCorrection(read.paper), [read.paper])

  const take = (edited: Paper) => {
    navigation.setParams({ paper: edited })
    setIsEditing(false)
  }

  if (!isReady) return <LoadedStep frame={step.frame} state={places} />
  if (isEditing || (hasGaps && !routes.edit))
    return <PaperForm frame={step.frame} fields={fields} initial={paper} handleNext={take} />
  return (
    <Step
      frame={step.frame}
      heading={translate(`${papers[kind].section}.review.title`)}
      intro={w('reviewDescription')}
      onNext={() => step.confirm({ ...read, paper })}
      loading={step.waiting}
      disabled={Boolean(wrong)}
    >
      {wrong && (
        <InlineBanner
          variant={BannerVariant.ERROR}
          dismissable={false}
          message={`${w(`fields.${wrong.label}`)}: ${problemOf(wrong, paper)}`}
        />
      )}
      <OcrDataReviewCard
        icon={<Icon>{kind === 'vrData' ? <CarIcon /> : <IdCardIcon />}</Icon>}
        name={papers[kind].titleOf(paper)}
        onEdit={edit}
        otherData={fields
          .filter(({ label, isOptional }) => label !== 'name' && !isOptional)
          .map(({ name, label, isDate }) => ({
            label: w(`fields.${label}`),
            value: isDate
              ? getFormattedDate(paper[name])
              : name === 'nationality'
                ? countryInWords(paper[name])
                : termOf(paper[name]),
          }))}
      />
    </Step>
  )
}

function PaperEdit({ read, ...props }: Props & { read: ReadPaper }) {
  const navigation = useNavigation()
  const { places, isReady, fields, paper } = usePaper(props, read.paper)
  if (!isReady) return <LoadedStep frame={props.step.frame} state={places} />
  return (
    <PaperForm
      frame={props.step.editFrame ?? props.step.frame}
      fields={fields}
      initial={paper}
      handleNext={(edited) => navigation.popTo(props.routes.review, { ...read, paper: edited })}
    />
  )
}

/** The three screens of a document in one journey: capture, review and correction. */
export function paperScreens(kind: PaperKind, routes: Routes, useStep: (kind: PaperKind) => PaperStep) {
  type Opened = { route: { params: ReadPaper } }
  const Upload = () => <PaperUpload kind={kind} routes={routes} step={useStep(kind)} />
  const Review = ({ route }: Opened) => (
    <PaperReview kind={kind} routes={routes} step={useStep(kind)} read={route.params} />
  )
  const Edit = ({ route }: Opened) => <PaperEdit kind={kind} routes={routes} step={useStep(kind)} read={route.params} />
  return [Upload, Review, Edit] as const
}
