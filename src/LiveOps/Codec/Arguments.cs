using MessagePack;

namespace LiveOps;

/// <summary>The arguments of a call that takes two.</summary>
[MessagePackObject]
public readonly record struct Arguments<T1, T2>([property: Key(0)] T1 First, [property: Key(1)] T2 Second);

/// <summary>The arguments of a call that takes three.</summary>
[MessagePackObject]
public readonly record struct Arguments<T1, T2, T3>(
    [property: Key(0)] T1 First, [property: Key(1)] T2 Second, [property: Key(2)] T3 Third);
