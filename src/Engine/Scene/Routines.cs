namespace Engine;

/// <summary>All routines that run.</summary>
sealed class Routines
{
    readonly PassList<Routine> _running = new();
    readonly Clock _clock;

    public Routines(GameLoop loop, Clock clock)
    {
        _clock = clock;
        loop.On(Phase.Waits, () => _running.Run(static routine => routine.Advance()), nameof(Routines));
    }

    public Routine Start(Component owner, IEnumerator<Until> steps)
    {
        var routine = new Routine(owner, steps, _clock, _running.Remove);
        if (!owner.Node.IsActive)
        {
            Logger.For<Routine>().Warning($"{owner} isn't active and can't start a routine");
            routine.Stop();
            return routine;
        }
        _running.Add(routine);
        routine.Advance();
        return routine;
    }
}
