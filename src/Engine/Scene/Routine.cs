namespace Engine;

/// <summary>Work in steps with pauses between them, as a part of an object's life.</summary>
public sealed class Routine
{
    readonly IEnumerator<Until> _steps;
    readonly Clock _clock;
    readonly Action<Routine> _ended;
    long _waitsSince = -1;
    double _waitsUntil;
    bool _isInStep;

    internal Routine(Component owner, IEnumerator<Until> steps, Clock clock, Action<Routine> ended)
    {
        (Owner, _steps, _clock, _ended) = (owner, steps, clock, ended);
        owner.Node.Deactivated += Stop;
    }

    public bool IsRunning { get; private set; } = true;
    internal Component Owner { get; }

    /// <summary>Ends it for good. Called from one of its own steps, the rest of that step still runs.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Owner.Node.Deactivated -= Stop;
        _ended(this);
        if (!_isInStep)
            _steps.Dispose();
    }

    internal void Advance()
    {
        if (Owner.Destroyed)
            Stop();
        if (!IsRunning || _clock.Frame <= _waitsSince || _clock.Time < _waitsUntil)
            return;
        _isInStep = true;
        try
        {
            if (!_steps.MoveNext())
                Stop();
        }
        catch (Exception exception)
        {
            Logger.For<Routine>().Error(exception, Owner.ToString());
            Stop();
        }
        _isInStep = false;
        if (!IsRunning)
        {
            _steps.Dispose();
            return;
        }
        _waitsSince = _clock.Frame;
        // A hair's breadth of tolerance, so that sixty sixtieths of a second make a second.
        _waitsUntil = _clock.Time + _steps.Current.Duration - 1e-6;
    }
}
