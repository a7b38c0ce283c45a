import { record, type Decoder, type WireOf } from './record';
import { refuse, ValidationUtils as Check } from './ValidationUtils';

const className = record({ __object_class_name: Check.assertNonEmptyString });

/** Decodes any message of a protocol, looking up the decoder by the message's class name. */
export function messageDecoderOf<D extends Decoder<unknown>>(
  replies: Readonly<Record<string, D>>,
): Decoder<ReturnType<D>, WireOf<D>> {
  const decoders = new Map(Object.entries(replies));
  return (data, path) => {
    const name = className(data, path).__object_class_name;
    const decode = decoders.get(name) ?? refuse(`unknown object_class_name [${name}]`);
    return decode(data, `${path}.${name}`) as ReturnType<D>;
  };
}
