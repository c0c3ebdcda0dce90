using System.Numerics;

namespace Engine;

/// <summary>Tells taps that are meant for what lies there from those that still follow what lay there before.</summary>
sealed class Rhythm(Clock clock)
{
    /// <summary>Seconds for which a screen that changes waits for the last of several quick taps.</summary>
    public const double EagerPause = .35;

    /// <summary>Seconds after which everybody has seen what came. Who still taps quickly means it, as on a chest that wants to be tapped.</summary>
    public const double LongestPause = 1.5;

    /// <summary>Taps that are further apart have nothing to do with each other: in seconds, and in canvas units.</summary>
    const float LongestSeries = 1, WidestSeries = 150;

    double _changedAt = double.NegativeInfinity, _restsUntil, _restsAtMostUntil;
    Beat _last = Beat.None;
    Vector2 _place;
    object? _met;

    /// <inheritdoc cref="Pointers.LetRest"/>
    public void LetRest(double atMost)
    {
        _changedAt = clock.UnscaledTime;
        _restsAtMostUntil = _changedAt + atMost;
        _restsUntil = _changedAt + EagerPause;
    }

    /// <summary>Whoever has moved the screen himself begins anew.</summary>
    public void End() => _last = Beat.None;

    /// <summary>Another tap, and what it meets.</summary>
    /// <param name="find">Says what a tap would meet now in any place.</param>
    public Beat Add(Vector2 place, Func<Vector2, object?> find)
    {
        var met = find(place);
        var now = clock.UnscaledTime;
        var pause = now - _last.At;
        var isSeries = pause < LongestSeries && Vector2.Distance(place, _place) < WidestSeries * CanvasScale.For(Runtime.Current.Screen.Size);
        // Who turns from one of two neighbours to the other, such as tabs that both stay, means the other.
        var hasTurned = met != _met && _met is not null && find(_place) == _met;
        var isOneTooMany = isSeries && now < _restsUntil && !hasTurned;
        if (isOneTooMany)
            _restsUntil = Math.Min(now + EagerPause, _restsAtMostUntil);
        // What wasn't there at the last tap has come since.
        var changedAt = Math.Max(_changedAt, isSeries ? met == _met ? _last.ChangedAt : _last.At : double.NegativeInfinity);
        (_place, _met) = (place, met);
        return _last = new(now, isSeries ? pause : double.PositiveInfinity, isSeries ? _last.SeriesBegan : now, changedAt, isOneTooMany);
    }
}

/// <summary>A tap among others in the same place. Times are in seconds, unscaled.</summary>
/// <param name="Pause">Since the one before.</param>
/// <param name="ChangedAt">When something else came there, or on the whole screen.</param>
/// <param name="IsOneTooMany">It was meant for what is gone, and reaches nothing.</param>
readonly record struct Beat(double At, double Pause, double SeriesBegan, double ChangedAt, bool IsOneTooMany)
{
    /// <summary>Seconds in which a player sees what something costs.</summary>
    const double Glance = .6;

    public static readonly Beat None = new(double.NegativeInfinity, double.PositiveInfinity, double.NegativeInfinity, double.NegativeInfinity, false);

    /// <summary>
    /// Whether the player surely means what can be seen there since then. If he began to tap there before he can have seen it, he gets twice
    /// the time, and has to break the rhythm.
    /// </summary>
    public bool IsMeantFor(double shownAt)
    {
        var cameAt = Math.Max(shownAt, ChangedAt);
        return Pause >= Rhythm.EagerPause && (SeriesBegan - cameAt >= Glance || Pause >= Glance && At - cameAt >= 2 * Glance);
    }
}
