/** Gives back the entry with the lowest cost first. */
export class Heap<T> {
  private readonly entries: { cost: number; value: T }[] = [];

  get size(): number {
    return this.entries.length;
  }

  push(cost: number, value: T) {
    const { entries } = this;
    let i = entries.length;
    entries.push({ cost, value });
    while (i > 0) {
      const parent = (i - 1) >> 1;
      if (entries[parent]!.cost <= cost) break;
      entries[i] = entries[parent]!;
      i = parent;
    }
    entries[i] = { cost, value };
  }

  pop(): T | undefined {
    const { entries } = this;
    const first = entries[0];
    const last = entries.pop();
    if (!first || !last || entries.length === 0) return first?.value;
    let i = 0;
    for (;;) {
      let child = 2 * i + 1;
      if (child >= entries.length) break;
      if (child + 1 < entries.length && entries[child + 1]!.cost < entries[child]!.cost) child++;
      if (entries[child]!.cost >= last.cost) break;
      entries[i] = entries[child]!;
      i = child;
    }
    entries[i] = last;
    return first.value;
  }
}
