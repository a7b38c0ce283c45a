import { ImmutableMap } from './ImmutableMap';

test('every version matches a plain Map with the same changes, even after branching from an old version', () => {
  let seed = 1;
  const random = (below: number) => (seed = (seed * 48271) % 2147483647) % below;
  const versions = [{ map: ImmutableMap.empty<number>(), plain: new Map<string, number>() }];

  for (let step = 0; step < 200; step++) {
    const base = versions[step % 5 === 0 ? random(versions.length) : versions.length - 1]!;
    const draft = base.map.draft();
    const plain = new Map(base.plain);
    for (let change = 0; change < 20; change++) {
      const key = `key${random(150)}`;
      if (random(4) === 0) {
        draft.delete(key);
        plain.delete(key);
      } else {
        draft.set(key, step);
        plain.set(key, step);
      }
    }
    versions.push({ map: draft.finish(), plain });
  }

  const keys = Array.from({ length: 150 }, (_, index) => `key${index}`);
  for (const { map, plain } of versions) {
    expect(keys.map((key) => map.get(key))).toEqual(keys.map((key) => plain.get(key)));
    expect(map.values().sort()).toEqual([...plain.values()].sort());
  }
});
