namespace Engine;

/// <summary>
/// Tweens and calls one after another or side by side. A step that joins starts where the one before it starts, after that
/// one's delay, so that delays add up along joins.
/// </summary>
public sealed class Sequence(object? target = null) : Tween(target)
{
    /// <summary>In the order of their times; equal times in the order of adding.</summary>
    readonly List<(long At, Tween Tween)> _steps = [];
    long _lastStart;
    int _round;
    long _time;

    public Sequence Append(Tween tween) => Insert(Round, tween);
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);
    public Sequence Insert(double at, Tween tween) => Insert(Ticks.FromSeconds(at), tween);
    public Sequence Interval(double seconds) => Append(Timer(seconds));
    public Sequence Call(Action action) => Append(After(0, action));
    public Sequence Call(double at, Action action) => Insert(at, After(0, action));

    Sequence Insert(long at, Tween tween)
    {
        tween.Adopt(this);
        var place = _steps.Count;
        while (place > 0 && _steps[place - 1].At > at)
            place--;
        _steps.Insert(place, (at, tween));
        _lastStart = at + tween.Delay;
        Round = Math.Max(Round, at + tween.Length);
        return this;
    }

    internal override long NextMoment(long time)
    {
        if (time < Delay || time >= Length)
            return base.NextMoment(time);
        var round = (time - Delay) / Round;
        var start = Delay + round * Round;
        var next = Round;
        if (!IsReversed(round))
            foreach (var (at, tween) in _steps)
            {
                var moment = start + at > time ? at : at + tween.NextMoment(time - start - at);
                if (start + moment > time && moment < next)
                    next = moment;
            }
        return start + next;
    }

    private protected override void Apply(long time, bool isSilent)
    {
        var (round, played) = Locate(time);
        if (round != _round)
            Enter(round);
        Move(played, isSilent);
    }

    /// <summary>Puts the steps where a round starts, seen from the side on which it is entered.</summary>
    void Enter(int round)
    {
        var isForward = round > _round;
        _round = round;
        if (Looping == Loop.Incremental && isForward)
            ResetSteps();
        else
            Move(isForward == IsReversed(round) ? Round : 0, isSilent: true);
    }

    void Move(long time, bool isSilent)
    {
        var isForward = time >= _time;
        _time = time;
        if (isForward)
            MoveOn(time, isSilent);
        else
            MoveBack(time, isSilent);
    }

    void MoveOn(long time, bool isSilent)
    {
        for (var i = 0; IsActive && i < _steps.Count && _steps[i].At <= time; i++)
        {
            var (at, tween) = _steps[i];
            if (!tween.IsActive || tween.IsAtEnd)
                continue;
            tween.Advance(Math.Min(time - at, tween.Length), isSilent, isSilent);
            if (tween.IsAtEnd && !isSilent)
                tween.Finish();
        }
    }

    void MoveBack(long time, bool isSilent)
    {
        for (var i = _steps.Count - 1; IsActive && i >= 0; i--)
        {
            var (at, tween) = _steps[i];
            var isAfter = time > at && time >= at + tween.Length;
            if (!tween.IsActive || !tween.HasBegun || isAfter)
                continue;
            tween.Retreat(Math.Max(time - at, 0), isSilent);
            if (tween.Length == 0 && !isSilent)
                tween.Finish();
        }
    }

    internal override void Reset()
    {
        base.Reset();
        _round = 0;
        ResetSteps();
    }

    void ResetSteps()
    {
        _time = 0;
        foreach (var (_, tween) in _steps)
            tween.Reset();
    }

    private protected override void EndSteps(TweenState state)
    {
        foreach (var (_, tween) in _steps.ToArray())
            tween.End(tween.IsAtEnd ? TweenState.Completed : state, isFinished: true);
    }

    internal override void Collect(Predicate<Tween> match, List<Tween> found)
    {
        base.Collect(match, found);
        foreach (var (_, tween) in _steps)
            tween.Collect(match, found);
    }
}
