/** Some endpoints wrap their answer in `data`, others do not. */
export const unwrapAnswer = <Answer>(payload: Answer | { data: Answer }): Answer =>
  typeof payload === 'object' && payload !== null && 'data' in payload ? payload.data : payload;
