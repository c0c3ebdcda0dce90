namespace Engine;

/// <summary>Work in steps with pauses between them, as a part of an object's life.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator<Until>> _steps = new();
    readonly Clock _clock;
    readonly Action<Routine> _ended;
    Until.Kind _waitsFor = Until.Kind.Steps;
    long _waitsSince;
    double _waitsUntil;
    bool _isInStep;

    internal Routine(Component owner, IEnumerator<Until> steps, Clock clock, Action<Routine> ended)
    {
        (Owner, _clock, _ended) = (owner, clock, ended);
        _steps.Push(steps);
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
            Close();
    }

    internal void Advance(bool isEndOfFrame)
    {
        if (Owner.Destroyed)
            Stop();
        if (!IsRunning || !IsOver(isEndOfFrame))
            return;
        _isInStep = true;
        try
        {
            while (IsRunning && !Pauses())
            {
            }
        }
        catch (Exception exception)
        {
            Logger.For<Routine>().Error(exception, Owner.ToString());
            Stop();
        }
        _isInStep = false;
        if (!IsRunning)
            Close();
    }

    bool IsOver(bool isEndOfFrame) => _waitsFor switch
    {
        Until.Kind.EndOfFrame => isEndOfFrame,
        Until.Kind.Steps => true,
        _ => !isEndOfFrame && _clock.Frame > _waitsSince && _clock.Time >= _waitsUntil,
    };

    /// <summary>Runs one step and says whether it ends with a pause.</summary>
    bool Pauses()
    {
        if (!_steps.Peek().MoveNext())
        {
            _steps.Pop().Dispose();
            if (_steps.Count == 0)
                Stop();
            return false;
        }
        var until = _steps.Peek().Current;
        if (until.Inner is not null)
        {
            _steps.Push(until.Inner);
            return false;
        }
        (_waitsFor, _waitsSince) = (until.What, _clock.Frame);
        // A hair's breadth of tolerance, so that sixty sixtieths of a second make a second.
        _waitsUntil = until.What == Until.Kind.Seconds ? _clock.Time + until.Duration - 1e-6 : 0;
        return true;
    }

    /// <summary>Lets the steps that are open run their <c>finally</c>.</summary>
    void Close()
    {
        while (_steps.TryPop(out var steps))
            steps.Dispose();
    }
}
