/** Waits until `holds` returns true. Fails after some time, because a test that waits for ever hangs the run. */
export async function until(holds: () => unknown) {
  const end = Date.now() + 20_000;
  while (!(await holds())) {
    if (Date.now() > end) throw new Error(`This never became true: ${holds}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}
