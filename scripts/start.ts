/**
 * `npm start`: the sandbox bank and the app in the browser. Both start again, or reload, when their files change.
 * APP_PORT and BANK_PORT choose other ports than 8081 and 4400, BANK_HOST an address that other devices reach.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { connect } from 'node:net'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import { PASSWORD } from '../sandbox/bank/people'
import loadSettings from '../settings/load'

const root = join(__dirname, '..')
const { APP_PORT = '8081', BANK_HOST = '127.0.0.1', BANK_PORT = '4400' } = process.env
const app = `http://localhost:${APP_PORT}`
const bank = `http://${BANK_HOST}:${BANK_PORT}`

/** The addresses of the settings, moved to where the bank is. */
function settingsForBank() {
  return Object.fromEntries(
    Object.entries(loadSettings())
      .filter(([, value]) => value.includes('http://127.0.0.1:4400'))
      .map(([key, value]) => [key, value.replaceAll('http://127.0.0.1:4400', bank)]),
  )
}

const started: ChildProcess[] = []
let isEnding = false

function end(status = 0) {
  if (isEnding) return
  isEnding = true
  for (const child of started) child.kill('SIGTERM')
  // whoever does not leave by itself is left behind by nobody
  setTimeout(() => {
    for (const child of started) child.kill('SIGKILL')
    process.exit(status)
  }, 3000).unref()
  Promise.all(started.map((child) => child.exitCode ?? new Promise((resolve) => child.once('exit', resolve)))).then(
    () => process.exit(status),
  )
}

function run(name: string, script: string, words: string[]) {
  const child = spawn(process.execPath, [join(root, 'node_modules', script), ...words], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      ...settingsForBank(),
      BANK_HOST,
      BANK_PORT,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
  })
  child.once('exit', (status) => {
    if (!isEnding) console.error(`\nThe ${name} has stopped${status ? ` with status ${status}` : ''}.`)
    end(status ?? 1)
  })
  started.push(child)
}

async function answers(url: string) {
  for (;;) {
    const isThere = await fetch(url).then(
      ({ ok }) => ok,
      () => false,
    )
    if (isThere) return
    await wait(300)
  }
}

/** Another program on a port would pass for the bank or the app. */
async function checkFree(setting: string, port: string) {
  const isTaken = await new Promise((resolve) => {
    const socket = connect(Number(port), 'localhost')
    socket.once('error', () => resolve(false))
    socket.once('connect', () => {
      socket.destroy()
      resolve(true)
    })
  })
  if (isTaken) throw new Error(`Port ${port} is in use: end what runs there, or choose another port by ${setting}.`)
}

async function main() {
  await checkFree('APP_PORT', APP_PORT)
  await checkFree('BANK_PORT', BANK_PORT)
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end())
  run('bank', 'tsx/dist/cli.mjs', [
    'watch',
    '--clear-screen=false',
    '--include',
    'sandbox/answers/**/*.ts',
    'sandbox/main.ts',
  ])
  run('app', 'expo/bin/cli', ['start', '--web', '--port', APP_PORT])
  await Promise.all([answers(bank), answers(app)])
  console.log(`
  The app      ${app}
  The bank     ${bank}   who its customers are, what they asked for, and how to make it fail
  Sign in as   sara, password ${PASSWORD}, one-time password ${CODE}
  Ctrl-C ends both.
`)
}

main().catch((error) => {
  console.error(error.message)
  end(1)
})
