namespace Engine;

/// <summary>
/// A change that plays by itself over the coming frames. Awaiting it tells whether it was completed; whoever waits for one
/// that is killed goes on within the call that kills it.
/// </summary>
public abstract partial class Tween
{
    static readonly Logger Log = new(nameof(Tween));

    readonly Tweens _tweens = Runtime.Current.Tweens;
    double _clock;
    long _position;

    private protected Tween(object? target)
    {
        Target = target;
        _tweens.Add(this);
    }

    /// <summary>Whose change this is. It ends with its target, and all tweens of a target can be ended together.</summary>
    public object? Target { get; internal set; }

    /// <summary>Seconds of one round, without the delay.</summary>
    public float Duration => (float)Ticks.ToSeconds(Round);

    /// <summary>1 is normal, 0 stands still. The steps of a sequence go at the sequence's speed.</summary>
    public float Speed { get; set; } = 1;

    public bool IsActive => State == TweenState.Active;
    public bool IsComplete => State == TweenState.Completed || IsActive && IsAtEnd;

    internal TweenState State { get; private set; }
    internal TweenClock Clock { get; set; }
    internal long Delay { get; set; }

    /// <summary>The length of one round.</summary>
    internal long Round { get; private protected set; }

    /// <summary>How many rounds there are; endless below 0.</summary>
    internal int Rounds { get; set; } = 1;
    internal Loop Looping { get; set; }
    internal bool IsEndless => Rounds < 0 && Round > 0;

    /// <summary>From the start of the delay to the end of the last round.</summary>
    internal long Length => IsEndless ? long.MaxValue : Delay + Round * Math.Max(Rounds, 1);

    internal Sequence? Parent { get; private set; }
    internal bool HasBegun { get; private set; }
    internal bool IsAtEnd => HasBegun && _position >= Length;

    /// <summary>Moves a tween on that is stepped by hand.</summary>
    public void Step(double seconds)
    {
        if (seconds * Speed <= 0)
            return;
        _clock += seconds * Speed;
        Play(Ticks.FromSeconds(_clock), skipsInside: false);
    }

    /// <summary>Ends it where it is.</summary>
    public void Kill() => End(TweenState.Killed);

    /// <summary>Jumps to the end. What a sequence would still have called on the way is skipped unless asked for.</summary>
    public void Complete(bool withCallbacks = false)
    {
        if (IsEndless)
            Kill();
        else
            Play(long.MaxValue, skipsInside: !withCallbacks);
    }

    /// <summary>Goes on from moment to moment, so that everything on the way happens once and in the order of time.</summary>
    void Play(long until, bool skipsInside)
    {
        while (IsActive)
        {
            Advance(Math.Min(NextMoment(_position), Math.Min(until, Length)), isSilent: false, skipsInside);
            if (_position >= Length)
                End(TweenState.Completed);
            else if (_position >= until)
                return;
        }
    }

    /// <summary>Goes to a time before which nothing else begins, ends or is called.</summary>
    internal void Advance(long time, bool isSilent, bool skipsInside)
    {
        _position = time;
        if (time < Delay)
            return;
        Show(time - Delay, skipsInside, begins: !HasBegun, isSilent);
    }

    /// <summary>Goes back, as a step of a sequence that turns round or starts again.</summary>
    internal void Retreat(long time, bool isSilent)
    {
        _position = time;
        HasBegun = time > Delay;
        Show(Math.Max(time - Delay, 0), isSilent);
    }

    /// <summary>Waits for its turn again, and leaves what it changed.</summary>
    internal virtual void Reset()
    {
        _position = 0;
        HasBegun = false;
    }

    /// <summary>The next time at which something begins, ends or is called.</summary>
    internal virtual long NextMoment(long time) => time < Delay ? Delay : Length;

    /// <summary>The delay is over.</summary>
    private protected virtual void Begin() { }

    /// <summary>Shows what a time after the delay looks like.</summary>
    private protected abstract void Apply(long time, bool isSilent);

    /// <summary>The round in which a time lies, and the time in it. The moment between two rounds belongs to the earlier.</summary>
    private protected (int Round, long Time) Locate(long time)
    {
        if (Round == 0 || time == 0)
            return (0, time);
        var round = (time - 1) / Round;
        time -= round * Round;
        return ((int)round, IsReversed(round) ? Round - time : time);
    }

    private protected bool IsReversed(long round) => Looping == Loop.BackAndForth && round % 2 == 1;

    void Show(long time, bool skipsInside, bool begins = false, bool isSilent = false)
    {
        try
        {
            if (begins)
            {
                HasBegun = true;
                Begin();
                if (!isSilent)
                    Invoke(AtStart);
            }
            if (IsActive)
                Apply(time, skipsInside);
        }
        catch (Exception exception)
        {
            Log.Error(exception, Target?.ToString());
            Kill();
        }
    }
}
