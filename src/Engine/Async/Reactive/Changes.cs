using R3;

namespace Engine;

/// <summary>Tells of the changes of a list or of a map.</summary>
public sealed class Changes<T>
{
    internal Subject<T> Adding { get; } = new();
    internal Subject<Unit> Changing { get; } = new();

    /// <summary>What is new in it.</summary>
    public Observable<T> Added => Adding;

    /// <summary>After any change.</summary>
    public Observable<Unit> Any => Observable.Merge(Adding.AsUnitObservable(), Changing);
}
