import { seeded } from '@/battle/rules/random'

// Chance falls alike in every run, or a test would fail today and pass tomorrow.
Math.random = seeded(1)
