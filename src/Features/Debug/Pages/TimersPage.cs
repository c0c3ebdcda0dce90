using R3;

namespace Features;

/// <summary>Countdowns of each kind, to see how they take pauses, commercials and a clock that jumps.</summary>
sealed class TimersPage : IDebugPage
{
    static readonly TimeSpan Length = TimeSpan.FromSeconds(10), Step = TimeSpan.FromSeconds(5);

    readonly ClocksService _clocks;
    readonly Linker _level;
    readonly (string Name, Func<ICountdownTimer> Make)[] _kinds;
    readonly Dictionary<string, ICountdownTimer> _timers = [];
    IDisposable? _failing;

    public TimersPage(ClocksService clocks, Linker level)
    {
        (_clocks, _level) = (clocks, level);
        _kinds =
        [
            ("Local", () => clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: true)),
            ("Server", () => clocks.CreateRealtime(GameClockId.ServerUtc, tickUnderAds: true)),
            ("Time of play", () => clocks.CreateGameTime(GameClockId.LocalTime)),
            ("Not under commercials", () => clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: false)),
        ];
    }

    public string Name => "Timers";

    public IEnumerable<DebugCommand> More =>
        from kind in _kinds
        from action in ((string Name, Action<ICountdownTimer> Do)[])
        [
            ("start 10 s", timer => timer.Start(Length)), ("+5 s", timer => timer.Add(Step)), ("-5 s", timer => timer.Add(-Step)),
            ("pause", timer => timer.Pause()), ("resume", timer => timer.Resume()), ("complete", timer => timer.Complete()), ("stop", timer => timer.Stop()),
        ]
        select new DebugCommand($"{kind.Name} {action.Name}", "", null, _ =>
        {
            var timer = _timers.TryGetValue(kind.Name, out var running) ? running : _timers[kind.Name] = _level.Own(kind.Make());
            action.Do(timer);
            return $"{timer.State.CurrentValue} {(int)timer.Remaining.CurrentValue.TotalSeconds}s";
        });

    [DebugAction("Dispose all", "The next command begins with a new timer.")]
    string DisposeAll()
    {
        foreach (var timer in _timers.Values)
            timer.Dispose();
        _timers.Clear();
        return "disposed";
    }

    [DebugAction("Listener that fails each second", "All timers have to go on, with a line in the log.")]
    void Fail(bool isOn)
    {
        _failing?.Dispose();
        _failing = isOn ? _level.Own(_clocks.GetTicked(GameClockId.LocalTime, tickUnderAds: true).Subscribe(_ =>
            throw new InvalidOperationException("This listener fails on every tick."))) : null;
    }
}
