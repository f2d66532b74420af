import { OptionField, type OptionFieldLook, type SelectOption } from './OptionField';
import { useLoadedOptions } from './useLoadedOptions';
import type { LocationSet } from './useLocationOptions';
import { useSkipFirstEffect } from './useSkipFirstEffect';

interface OptionSource<Value> {
  options?: SelectOption<Value>[];
  /** For `options` that the caller still loads. After a failure, whoever opens the list asks for them again. */
  late?: { hasFailed: boolean; reload: () => void };
  /** Without `options`: the select loads these by itself. */
  optionSet?: LocationSet;
  /** The country whose states are offered. */
  country?: string;
  /** Loads as somebody who has not signed in. */
  isWithoutSession?: boolean;
  /** Calls `onChange` with nothing when new `options` no longer hold the value. */
  isAutoClearOn?: boolean;
}

interface SingleChoice<Value> {
  isMulti?: false;
  value?: Value | null;
  onChange?: (value?: Value, option?: SelectOption<Value>) => void;
}

interface MultipleChoice<Value> {
  isMulti: true;
  value?: Value[] | null;
  onChange?: (values?: Value[], options?: SelectOption<Value>[]) => void;
}

type OptionSelectProps<Value> = OptionSource<Value> &
  OptionFieldLook &
  (SingleChoice<Value> | MultipleChoice<Value>);

/** A choice from a list: given, or of countries or states. While there is nothing to choose, it is disabled. */
export function OptionSelect<Value extends string | number = string>(props: OptionSelectProps<Value>) {
  const {
    options,
    late,
    optionSet,
    country,
    isWithoutSession,
    isMulti,
    value,
    onChange,
    isAutoClearOn,
    ...look
  } = props;
  const loaded = useLoadedOptions(options ? undefined : optionSet, country, isWithoutSession);
  const list = options ?? (loaded.options as SelectOption<Value>[] | undefined);
  const values = [value ?? []].flat() as Value[];

  useSkipFirstEffect(() => {
    // An empty text or 0 means that nothing has been chosen.
    const isGone = values.some(Boolean) && options?.every((option) => !values.includes(option.value));
    if (isAutoClearOn && isGone) onChange?.();
  }, [options, isAutoClearOn]);

  const choose = (picked: Value[]) => {
    const chosen = list?.filter((option) => picked.includes(option.value)) ?? [];
    if (props.isMulti) props.onChange?.(picked, chosen);
    else props.onChange?.(picked[0], chosen[0]);
  };
  return (
    <OptionField
      {...look}
      list={list}
      chosen={list?.filter((option) => values.includes(option.value)) ?? []}
      choose={choose}
      isMulti={isMulti}
      hasFailed={late?.hasFailed ?? loaded.hasFailed}
      reload={late?.reload ?? loaded.load}
    />
  );
}
