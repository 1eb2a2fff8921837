// Starts Metro with fast refresh on port 8081, and the local back end. Only this machine can reach them. Ctrl+C stops
// both.
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';

// With CI set, Metro doesn't watch the files. The other variables keep Expo from using the network.
const { CI: _, ...environment } = process.env;
const env = { ...environment, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', EXPO_UNSTABLE_HEADLESS: '1' };
const run = (...command) => spawn(command[0], command.slice(1), { stdio: 'inherit', env });

const { port } = parseArgs({ options: { port: { type: 'string', default: '8081' } }, strict: false }).values;
const programs = [
  run('node', '--import', 'tsx', '--watch', 'backend/main.ts', '--shop', `http://localhost:${port}`),
  run('npx', 'expo', 'start', '--web', '--localhost', ...process.argv.slice(2)),
];
for (const program of programs)
  program.on('exit', (code) => {
    for (const other of programs) other.kill();
    process.exitCode ||= code ?? 0;
  });
