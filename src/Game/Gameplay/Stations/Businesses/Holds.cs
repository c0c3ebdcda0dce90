namespace Game;

/// <summary>Things that several callers hold at the same time, for reasons of their own. A thing is free when the last of them has let go.</summary>
sealed class Holds<T> where T : notnull
{
    readonly Dictionary<T, int> _counts = [];

    public void Add(T held) => _counts[held] = _counts.GetValueOrDefault(held) + 1;

    /// <summary>Letting go of what nobody holds does nothing.</summary>
    public void Remove(T held)
    {
        if (_counts.GetValueOrDefault(held) > 1)
            _counts[held]--;
        else
            _counts.Remove(held);
    }

    public bool Contains(T held) => _counts.ContainsKey(held);
}
