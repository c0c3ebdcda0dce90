using R3;

namespace Engine;

/// <summary>One change of a list or map. The old value is there when one was replaced.</summary>
public readonly record struct Change<TKey, T>(TKey Key, T Value, T? Old = default);

/// <summary>Tells of the changes of a list, by index, or of a map, by key.</summary>
public sealed class Changes<TKey, T>
{
    internal Subject<Change<TKey, T>> Adding { get; } = new();
    internal Subject<Change<TKey, T>> Removing { get; } = new();
    internal Subject<Change<TKey, T>> Replacing { get; } = new();
    internal Subject<Unit> Clearing { get; } = new();

    public Observable<Change<TKey, T>> Added => Adding;
    public Observable<Change<TKey, T>> Removed => Removing;
    public Observable<Change<TKey, T>> Replaced => Replacing;

    /// <summary>After any change.</summary>
    public Observable<Unit> Any =>
        Observable.Merge(Adding.AsUnitObservable(), Removing.AsUnitObservable(), Replacing.AsUnitObservable(), Clearing);
}
