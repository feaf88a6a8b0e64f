#!/usr/bin/env node
// Runs a script of this folder, installing first what is missing: `node scripts/run.js start`.
const { spawnSync } = require('node:child_process')
const { existsSync, readFileSync } = require('node:fs')
const { join } = require('node:path')

const root = join(__dirname, '..')
const [name, ...rest] = process.argv.slice(2)
const run = (command, words) => {
  const { status, signal } = spawnSync(command, words, { cwd: root, stdio: 'inherit' })
  if (status || signal) process.exit(status ?? 1)
}

const lock = join(root, 'package-lock.json')
const installed = join(root, 'node_modules', '.package-lock.json')
const versions = (file) => {
  const { packages } = JSON.parse(readFileSync(file, 'utf8'))
  return Object.entries(packages).flatMap(([path, { version, optional }]) =>
    path && !optional ? [`${path}@${version}`] : [],
  )
}
const isInstalled = () => {
  if (!existsSync(installed)) return false
  const present = new Set(versions(installed))
  return versions(lock).every((one) => present.has(one))
}
if (!isInstalled()) {
  console.log('Installing the packages, which takes a minute or two.')
  run('npm', ['ci', '--no-audit', '--no-fund'])
}

run(process.execPath, [join(root, 'node_modules', 'tsx', 'dist', 'cli.mjs'), join(__dirname, `${name}.ts`), ...rest])
