import axios, { type AxiosError, type AxiosInstance, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios'
import { buildConfig } from '@/core/config/buildConfig'
import { isWebPage } from '@/core/files/fileTypes'
import { formDataOf, isMultipart } from '@/core/files/multipart'
import { createNewHttpTracing, type HttpMetric } from '@/core/platform/httpMetric'
import { sessionExpired } from '@/core/state/globalActions'
import { dispatch, readState } from '@/core/state/store'
import { never } from '@/core/utils/never'
import { ClientType } from './clientType'
import { Endpoints } from './endpoints'
import { type ApiError, ERROR_TYPES } from './errors'
import type { NetworkRequest } from './makeNetworkCall'
import { followSession, isLoggedIn, setCasaToken, setEfrToken, setLoansToken, setToken } from './tokens'
import { withTexts } from './withTexts'
import { withoutNulls } from './withoutNulls'

/** What one back end does otherwise than the others. */
type ClientSettings = {
  baseURL: string
  timeout: number
  /** Whether each request is timed for the performance reports. */
  measured: boolean
  capture: (response: AxiosResponse) => void
  /** Whether an answer with status 200 tells of a failure. */
  isErrorBody: (body: Body) => boolean
  /** What a status that has no meaning of its own adds to the failure. */
  otherStatus: object
  /** Another address for one request. */
  addressNow?: () => string | undefined
}

type Body = Record<string, unknown>
type Request = InternalAxiosRequestConfig & {
  metadata?: { httpMetric: HttpMetric }
  /** Whether the session or the application that the request belongs to has ended. */
  hasEnded?: () => boolean
} & Pick<NetworkRequest, 'outlivesSession' | 'isOrder' | 'keepsNulls'>

// The session lives in headers. A phone would keep cookies too, and send them with the next customer's sign-in.
axios.defaults.withCredentials = false

const isUnwanted = (request?: Request) => request?.hasEnded?.() && !request.outlivesSession

const namesError = (body: Body) =>
  ['errorId', 'errorMessage', 'errorCode', 'message'].some((field) => body[field] !== undefined)

const networkError: ApiError = { errorType: ERROR_TYPES.GLOBAL_NETWORK_ERROR }

/** The fields of an answer. A download asks for bytes and gets them also when the bank answers with an error. */
function fieldsOf(response: AxiosResponse | undefined): Body {
  const data: unknown = response?.data
  if (!(data instanceof ArrayBuffer)) return typeof data === 'object' && !Array.isArray(data) ? { ...data } : {}
  if (!String(response?.headers['content-type']).includes('json')) return {}
  try {
    return { ...JSON.parse(new TextDecoder().decode(data)) }
  } catch {
    return {}
  }
}

let words: Set<string> | undefined

/** The path as the table of endpoints has it: whatever else stands in an address is somebody's number or name. */
function reportedPath(url: string) {
  const paths = () => Object.values(Endpoints).map((path) => (typeof path === 'function' ? path('', '') : path))
  words ??= new Set(paths().flatMap((path) => path.split(/[/?]/)))
  const [path = ''] = url.split('?')
  return path
    .split('/')
    .map((part) => (words?.has(part) ? part : '*'))
    .join('/')
}

async function startMetric(request: Request) {
  const { method = 'get', headers } = request
  const url = reportedPath(request.url ?? '')
  const httpMetric = createNewHttpTracing(url, method.toUpperCase())
  httpMetric.putAttribute('x-correlation-id', String(headers.get('X-CORRELATION-ID') ?? ''))
  httpMetric.putAttribute('hashedCIF', readState().auth?.sessionInfo.selectedItem?.hashedCif ?? 'UNAUTHENTICATED')
  if (url) httpMetric.putAttribute('endpoint', url)
  request.metadata = { httpMetric }
  await httpMetric.start()
}

async function stopMetric(request: Request | undefined, response: AxiosResponse | undefined) {
  const metric = request?.metadata?.httpMetric
  if (!metric) return
  metric.setHttpResponseCode(response?.status ?? 0)
  metric.setResponseContentType(String(response?.headers?.['content-type'] ?? ''))
  await metric.stop()
}

function failureOf(response: AxiosResponse | undefined, otherStatus: object) {
  switch (response?.status || 0) {
    case 0:
      return networkError
    case 200:
      return { ...fieldsOf(response), errorType: ERROR_TYPES.API_ERROR }
    case 401:
      return { errorType: ERROR_TYPES.UNAUTHORIZED }
    case 400:
    case 500:
    case 502:
    case 503:
      return { ...fieldsOf(response), errorType: ERROR_TYPES.GLOBAL_SERVER_ERROR }
    default:
      return { ...fieldsOf(response), ...otherStatus }
  }
}

/** Only a status from 400 to 499, a time-out aside, says for sure that an order was not carried out. */
function lostMark(request: Request | undefined, status = 0) {
  const isRefused = status >= 400 && status < 500 && status !== 408
  return request?.isOrder && !isRefused ? { errorCode: '', isLost: true } : {}
}

/**
 * Signs the customer out after a 401 that whoever asked keeps to themselves: a question that nobody sees, or one whose
 * page has closed.
 */
function endSession() {
  if (!isLoggedIn()) return
  const hasEnded = followSession()
  setTimeout(() => hasEnded() || dispatch(sessionExpired({ errorType: ERROR_TYPES.UNAUTHORIZED })))
}

/** Text where a record was expected: a broken answer, or the page of a network that asks for its own sign-in. */
const isUnreadable = ({ data, config }: AxiosResponse) =>
  data instanceof ArrayBuffer
    ? isWebPage(data)
    : typeof data === 'string' && data.trim() !== '' && (config.responseType ?? 'json') === 'json'

/** What a client does around each request. Callers get an answer of status 200 or a failure record. */
const interceptorsOf = ({ measured, capture, isErrorBody, otherStatus, addressNow }: ClientSettings) => ({
  async setRequestInterceptor(request: Request) {
    request.baseURL = addressNow?.() ?? request.baseURL
    if (isMultipart(request.data)) {
      request.data = await formDataOf(request.data)
      // Only whoever writes the body knows its boundary.
      request.headers.delete('Content-Type')
    }
    if (measured) await startMetric(request)
    return request
  },
  setRequestInterceptorError: (error: unknown) => Promise.reject(error),
  async setResponseInterceptor(response: AxiosResponse) {
    const request: Request = response.config
    // A body that names an error tells of a failure, even when all it has for it is null.
    const isFailure = isErrorBody(fieldsOf(response))
    if (!request.keepsNulls) response.data = withoutNulls(response.data)
    // Also an answer that tells of a failure brings the session's next token.
    if (!request.hasEnded?.()) capture(response)
    await stopMetric(request, response)
    if (isUnwanted(request)) return never
    // Failures are kept in the store. The headers and the request hold tokens and what the customer typed.
    if (response.status !== 200)
      return Promise.reject({ ...lostMark(request), status: response.status, data: response.data })
    if (isUnreadable(response)) return Promise.reject({ ...lostMark(request), ...networkError })
    return isFailure ? Promise.reject(failureOf(response, otherStatus)) : response
  },
  async setResponseInterceptorError(error?: Partial<AxiosError>) {
    const request: Request | undefined = error?.config
    await stopMetric(request, error?.response)
    if (isUnwanted(request)) return never
    // A sign-out that finds no session has nothing to end, least of all the session that has begun since.
    if (request?.outlivesSession && error?.response?.status === 401) return Promise.reject({ errorCode: null })
    if (error?.response?.status === 401) endSession()
    return Promise.reject({
      ...lostMark(request, error?.response?.status),
      ...withoutNulls(failureOf(error?.response, otherStatus)),
    })
  },
})

/** A client that is made when its first request is sent, so that the start of the app doesn't wait for it. */
function httpClient(settings: ClientSettings) {
  let client: AxiosInstance | undefined
  return () => {
    if (client) return client
    client = axios.create({
      baseURL: settings.baseURL,
      timeout: settings.timeout,
      transformResponse: [axios.defaults.transformResponse ?? [], (body: unknown) => withTexts(body)].flat(),
    })
    const around = interceptorsOf(settings)
    client.interceptors.request.use(around.setRequestInterceptor, around.setRequestInterceptorError)
    client.interceptors.response.use(around.setResponseInterceptor, around.setResponseInterceptorError)
    return client
  }
}

const main: ClientSettings = {
  baseURL: buildConfig.API_URL,
  timeout: 270_000,
  measured: true,
  capture: setToken,
  isErrorBody: namesError,
  otherStatus: networkError,
}
const onboardingTimeout = Number.parseInt(buildConfig.CASA_API_TIMEOUT, 10)

const mainHttpClient = httpClient(main)
const efrHttpClient = httpClient({
  ...main,
  baseURL: buildConfig.EFR_API_URL,
  timeout: onboardingTimeout,
  capture: setEfrToken,
})
/** Loans are asked for at the gateway, and by people who are not signed in at the onboarding service. */
const loansHttpClient = httpClient({
  ...main,
  capture: setLoansToken,
  addressNow: () => (isLoggedIn() ? undefined : `${buildConfig.CASA_API_URL}/api/loans-facade`),
})
const casaHttpClient = httpClient({
  baseURL: buildConfig.CASA_API_URL,
  timeout: onboardingTimeout,
  measured: false,
  capture: setCasaToken,
  isErrorBody: ({ hasError, status }) => Boolean(hasError) || status === 'error',
  // Without a type of its own the failure stays with the screen that asked.
  otherStatus: { defaultError: networkError },
})

const clients = {
  [ClientType.VOL]: mainHttpClient,
  [ClientType.CASA]: casaHttpClient,
  [ClientType.EFR]: efrHttpClient,
  [ClientType.LOANS]: loansHttpClient,
}

export const getHttpClient = (clientType: ClientType): AxiosInstance => clients[clientType]()
