import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AxeResults, Rule, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe: { configure: (spec: { rules: Rule[] }) => void; run: (options: RunOptions) => Promise<AxeResults> };
  }
}

/** The brand's colours determine the contrast. The other rules only apply to whole pages, not to parts of them. */
const IGNORED_RULES = ['color-contrast', 'page-has-heading-one', 'heading-order', 'region'];

/** A notification's name is its title alone: phones read the rest as a hint, which axe can't see in a browser. */
const NAME_RULE: Rule = {
  id: 'label-content-name-mismatch',
  selector: ':not([data-testid="notifications-zone-messages-loaded"] *)',
};

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

/** Finds accessibility violations with axe. */
export const findViolations = async (page: Page) => {
  await page.evaluate(axe);
  return page.evaluate(
    async ([ignored, nameRule]) => {
      window.axe.configure({ rules: [nameRule] });
      const rules = Object.fromEntries(ignored.map((rule) => [rule, { enabled: false }]));
      const { violations } = await window.axe.run({ rules });
      return violations.map(({ help, nodes }) => `${help}: ${nodes.map((node) => node.html).join('\n  ')}`);
    },
    [IGNORED_RULES, NAME_RULE] as const,
  );
};
