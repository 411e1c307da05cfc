import { registerHooks } from 'node:module';

/** The sources name each other without an extension, as bundlers like it; Node wants one. */
registerHooks({
  resolve(specifier, context, nextResolve) {
    try {
      return nextResolve(specifier, context);
    } catch (error) {
      const extension = specifier.startsWith('.') ? '.ts' : '.js';
      if (specifier.endsWith(extension)) throw error;
      return nextResolve(specifier + extension, context);
    }
  },
});

const { measurePricing } = await import('./pricing');
const { measureSlots } = await import('./slots');

console.log(`Price a basket of 4 people and 12 prestations: ${measurePricing().toFixed(3)} ms (goal: 1 ms)`);
console.log(
  `Draw the days and hours of 20 pros with 50 busy periods: ${measureSlots().toFixed(3)} ms (goal: 4 ms)`,
);
