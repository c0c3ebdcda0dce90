using System.Numerics;

namespace Engine;

/// <summary>Tells taps that are meant for what is on the screen from quick ones that were meant for what was there before.</summary>
sealed class Rhythm(Clock clock)
{
    /// <summary>Seconds without a tap after which a series of quick taps is over.</summary>
    public const double EagerPause = .35;

    /// <summary>Seconds after which every player has seen what is new. Quick taps then count again, as on a chest that opens by tapping.</summary>
    public const double LongestPause = 1.5;

    /// <summary>Seconds in which a player sees what is new.</summary>
    public const double Glance = .6;

    /// <summary>Taps that are further apart have nothing to do with each other: in seconds, and in canvas units.</summary>
    const float LongestSeries = 1, WidestSeries = 150;

    double _changedAt = double.NegativeInfinity, _restsUntil, _restsAtMostUntil, _looksUntil;
    Beat _last = Beat.None;
    Vector2 _place;
    object? _met;

    /// <inheritdoc cref="Pointers.IsLooking"/>
    public bool IsLooking => clock.UnscaledTime < _looksUntil;

    /// <inheritdoc cref="Pointers.LetRest"/>
    public void LetRest(double atMost)
    {
        _changedAt = clock.UnscaledTime;
        _restsAtMostUntil = _changedAt + atMost;
        _restsUntil = _changedAt + EagerPause;
    }

    /// <inheritdoc cref="Pointers.LetLook"/>
    public void LetLook() => _looksUntil = double.PositiveInfinity;

    /// <summary>A new frame begins, and the player sees what has come. However long that took to appear, he has seen nothing of it before.</summary>
    public void Show()
    {
        if (double.IsPositiveInfinity(_looksUntil))
            _looksUntil = clock.UnscaledTime + Glance;
    }

    /// <summary>Forgets the last taps. When the player has moved the screen himself, the next tap is meant for what is there then.</summary>
    public void End() => _last = Beat.None;

    /// <summary>Another tap, and what it meets.</summary>
    /// <param name="find">Says what a tap would meet now in any place.</param>
    public Beat Add(Vector2 place, Func<Vector2, object?> find)
    {
        var met = find(place);
        var now = clock.UnscaledTime;
        var pause = now - _last.At;
        var isSeries = pause < LongestSeries && Vector2.Distance(place, _place) < WidestSeries * CanvasScale.For(Runtime.Current.Screen.Size);
        // A tap on a neighbour is meant for that, if what was tapped before is still there: both may be tabs of one bar.
        var hasTurned = met != _met && _met is not null && find(_place) == _met;
        var isOneTooMany = IsLooking || isSeries && now < _restsUntil && !hasTurned;
        if (isOneTooMany)
            _restsUntil = Math.Min(now + EagerPause, _restsAtMostUntil);
        // If this tap meets something else than the last one in the same place, that has appeared since then.
        var changedAt = Math.Max(_changedAt, isSeries ? met == _met ? _last.ChangedAt : _last.At : double.NegativeInfinity);
        var isHurried = isSeries && (isOneTooMany || _last.IsHurried && pause < EagerPause);
        (_place, _met) = (place, met);
        return _last = new(now, isSeries ? pause : double.PositiveInfinity, isSeries ? _last.SeriesBegan : now, changedAt, isOneTooMany, isHurried);
    }
}

/// <summary>A tap among others in the same place. Times are in seconds, unscaled.</summary>
/// <param name="Pause">Since the one before.</param>
/// <param name="ChangedAt">When something else came there, or on the whole screen.</param>
/// <param name="IsOneTooMany">It was meant for what was there before, and reaches nothing.</param>
/// <param name="IsHurried">It goes on with such taps, without a pause.</param>
readonly record struct Beat(double At, double Pause, double SeriesBegan, double ChangedAt, bool IsOneTooMany, bool IsHurried)
{
    public static readonly Beat None = new(double.NegativeInfinity, double.PositiveInfinity, double.NegativeInfinity, double.NegativeInfinity, false, false);

    /// <summary>
    /// Whether the tap is surely meant for what has been shown there since a time. If the player was tapping there before he can have seen
    /// it, he needs twice the time, and must have paused.
    /// </summary>
    public bool IsMeantFor(double shownAt)
    {
        var cameAt = Math.Max(shownAt, ChangedAt);
        return Pause >= Rhythm.EagerPause && (SeriesBegan - cameAt >= Rhythm.Glance || Pause >= Rhythm.Glance && At - cameAt >= 2 * Rhythm.Glance);
    }
}
