/**
 * `npm start`: runs the sandbox bank and the app in the browser, and restarts or reloads them when their files change.
 * APP_PORT and BANK_PORT replace the ports 8081 and 4400; BANK_HOST is an address that other devices can reach.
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

/** The settings that contain the bank's address, with the actual host and port. */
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
  // kill processes that don't end in time
  setTimeout(() => {
    for (const child of started) child.kill('SIGKILL')
    process.exit(status)
  }, 3000).unref()
  Promise.all(started.map((child) => child.exitCode ?? new Promise((resolve) => child.once('exit', resolve)))).then(
    () => process.exit(status),
  )
}

function run(name: string, script: string, args: string[]) {
  const child = spawn(process.execPath, [join(root, 'node_modules', script), ...args], {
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

async function waitFor(url: string) {
  for (;;) {
    const isThere = await fetch(url).then(
      ({ ok }) => ok,
      () => false,
    )
    if (isThere) return
    await wait(300)
  }
}

/** Otherwise another program on the port would be taken for the bank or the app. */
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
  await Promise.all([waitFor(bank), waitFor(app)])
  console.log(`
  The app      ${app}
  The bank     ${bank}   its customers, their requests, and failures on demand
  Sign in as   sara, password ${PASSWORD}, one-time password ${CODE}
  Ctrl-C ends both.
`)
}

main().catch((error) => {
  console.error(error.message)
  end(1)
})
