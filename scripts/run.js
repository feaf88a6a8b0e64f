#!/usr/bin/env node
// Runs a script of this folder after installing missing packages: `node scripts/run.js start`.
const { spawnSync } = require('node:child_process')
const { existsSync, readFileSync } = require('node:fs')
const { delimiter, join } = require('node:path')

const root = join(__dirname, '..')
const [name, ...rest] = process.argv.slice(2)
const run = (command, args) => {
  const { status, signal } = spawnSync(command, args, { cwd: root, stdio: 'inherit' })
  if (status || signal) process.exit(status ?? 1)
}

const lock = join(root, 'package-lock.json')
const folder = join(root, 'node_modules')
const installed = join(folder, '.package-lock.json')
const versions = (file) => {
  const { packages } = JSON.parse(readFileSync(file, 'utf8'))
  return Object.entries(packages).filter(([path, { optional }]) => path && !optional)
}
const isInstalled = () => {
  if (!existsSync(installed)) return false
  const present = new Map(versions(installed))
  return versions(lock).every(
    ([path, { version }]) => present.get(path)?.version === version && existsSync(join(root, path)),
  )
}
if (!isInstalled()) {
  console.log('Installing the packages, which takes a minute or two.')
  // If most packages are installed, only the missing ones are fetched. Their warnings about an older Node can be
  // ignored: a newer one is among the packages.
  const how = existsSync(folder) ? ['install', '--no-save'] : ['ci']
  run('npm', [...how, '--no-audit', '--no-fund', '--loglevel=error'])
}
// The patches may be newer than the installed packages.
require('./patchPackages')

// Expo needs a newer Node than some machines have, so the one among the packages comes first on the PATH.
process.env.PATH = [join(folder, '.bin'), process.env.PATH].join(delimiter)
run('node', [join(folder, 'tsx', 'dist', 'cli.mjs'), join(__dirname, `${name}.ts`), ...rest])
