namespace Engine;

/// <summary>
/// A value that punches and shakes push about, several at a time or one after the other. The place at which it rests only changes when
/// other code sets the value.
/// </summary>
sealed class Resting<T>(Func<T> get, Action<T> set, Func<T, T, T> push) where T : IEquatable<T>
{
    T _rest = get(), _shown = get();

    /// <summary>Shows the value so far from its rest.</summary>
    public void Displace(T by)
    {
        if (!get().Equals(_shown))
            _rest = get();
        set(push(_rest, by));
        _shown = get();
    }
}
