namespace Engine;

/// <summary>A change of one value, from what it is when the change begins to a given end.</summary>
public sealed class Tween<T> : Tween
{
    static readonly Arithmetic<T> Arithmetic = Arithmetic<T>.Default;

    readonly Func<T> _get;
    readonly Action<T> _set;
    readonly T _to;
    T _start;
    (bool IsGiven, T Value) _from;

    internal Tween(object? target, Func<T> get, Action<T> set, T end, float duration) : base(target)
    {
        (_get, _set, _to) = (get, set, end);
        Round = Math.Max(0, Ticks.FromSeconds(duration));
    }

    internal Ease Curve { get; set; } = Engine.Ease.OutQuad;

    /// <summary>Killed on its way, it goes back to its start.</summary>
    internal bool Returns { get; set; }

    /// <summary>Another way from the start than straight to the end, such as an arc or a shake.</summary>
    internal Func<T, T, double, T>? Path { get; set; }

    public Tween<T> Ease(Ease ease)
    {
        Curve = ease;
        return this;
    }

    /// <summary>Sets the value now, and starts from it.</summary>
    public Tween<T> From(T value)
    {
        _set(value);
        return FromAtStart(value);
    }

    /// <summary>Sets the value when the change begins, after delays and earlier steps of its sequence.</summary>
    public Tween<T> FromAtStart(T value)
    {
        _from = (true, value);
        return this;
    }

    private protected override void Begin()
    {
        _start = _from.IsGiven ? _from.Value : _get();
    }

    private protected override void Apply(long time, bool isSilent)
    {
        var (round, played) = Locate(time);
        var progress = Round == 0 ? Curve.At(1, 1) : Curve.At(Ticks.ToSeconds(played), Ticks.ToSeconds(Round));
        if (Looping == Loop.Incremental)
            progress += round;
        _set(Path is not null ? Path(_start, _to, progress) : progress == 1 ? _to : Arithmetic.Between(_start, _to, progress));
    }

    private protected override void EndSteps(TweenState state)
    {
        if (Returns && state == TweenState.Killed && HasBegun && !IsAtEnd)
            _set(_start);
    }
}
