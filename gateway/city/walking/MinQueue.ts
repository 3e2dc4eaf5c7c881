/** Gives back the node with the smallest value first. A node may be in it several times. */
export class MinQueue {
  private readonly nodes: number[] = [];
  private readonly values: number[] = [];

  push(node: number, value: number) {
    let place = this.nodes.length;
    while (place > 0) {
      const parent = (place - 1) >> 1;
      if (this.values[parent]! <= value) break;
      this.nodes[place] = this.nodes[parent]!;
      this.values[place] = this.values[parent]!;
      place = parent;
    }
    this.nodes[place] = node;
    this.values[place] = value;
  }

  pop(): number | undefined {
    const first = this.nodes[0];
    const node = this.nodes.pop();
    const value = this.values.pop();
    if (this.nodes.length > 0) this.sink(node!, value!);
    return first;
  }

  private sink(node: number, value: number) {
    const { nodes, values } = this;
    let place = 0;
    for (;;) {
      let child = 2 * place + 1;
      if (child >= nodes.length) break;
      if (child + 1 < nodes.length && values[child + 1]! < values[child]!) child++;
      if (values[child]! >= value) break;
      nodes[place] = nodes[child]!;
      values[place] = values[child]!;
      place = child;
    }
    nodes[place] = node;
    values[place] = value;
  }
}
