#!/usr/bin/env bash
# Runs a command under a screen of its own.
# Without -noreset the server starts anew whenever its last window closes, and drops whoever opens the next one just then.
exec xvfb-run -a -s "-screen 0 1600x1600x24 -noreset" "$@"
