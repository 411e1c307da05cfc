import { registerHooks } from 'node:module';

/** Adds the file extension to imports: the source leaves it out for bundlers, but Node requires it. */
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
  `List the days and hours of 20 pros with 50 busy periods: ${measureSlots().toFixed(3)} ms (goal: 4 ms)`,
);
