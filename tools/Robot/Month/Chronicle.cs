using Engine;
using Game;
using static Robot.LevelTarget;

namespace Robot;

/// <summary>
/// When a player first meets each thing, from his first day on, and what awaits him when he comes back. It watches the screen:
/// a new feature is in here with its first button, lesson or window, and has to do nothing for it.
/// </summary>
public sealed class Chronicle
{
    readonly Dictionary<string, FirstTime> _firsts = [];
    readonly List<Welcome> _welcomes = [];
    GameHost _game;
    int _level;

    public IReadOnlyCollection<FirstTime> Firsts => _firsts.Values;

    /// <summary>One for each visit.</summary>
    public IReadOnlyList<Welcome> Welcomes => _welcomes;

    /// <summary>Minutes of play since the first start.</summary>
    double Now => _game.Runtime.Clock.UnscaledTime / 60;

    public void Open(GameHost game, int level)
    {
        (_game, _level) = (game, level);
        game.Level!.Get<MUI>().WindowOpened += window =>
        {
            Note(window.GetType().Name);
            if (_welcomes.LastOrDefault() is { IsOver: false } welcome)
                welcome.Windows.Add(window.GetType().Name);
        };
    }

    public void Note(string name) => _firsts.TryAdd(name, new(name, Now, _level));

    /// <summary>He is about to come back, and everything is saved.</summary>
    public event Action<DateTime>? VisitBegins;

    /// <summary>What opens before the screen is his counts as having opened by itself.</summary>
    public void BeginVisit()
    {
        _welcomes.Add(new(Now));
        VisitBegins?.Invoke(_game.Runtime.Clock.UtcNow);
    }

    /// <summary>The screen is his.</summary>
    public void Look()
    {
        var buttons = _game.Runtime.Scenes.Active.All<GameScreenScroll>().SelectMany(column => column.Shown).Select(shown => shown.Type).ToList();
        foreach (var button in buttons)
            Note($"{button} button");
        if (_welcomes.LastOrDefault() is { IsOver: false } welcome)
            (welcome.IsOver, welcome.Buttons) = (true, buttons.Count);
    }

    public static string DateOf(double minute) => $"{VisitOf(minute)} minute {minute % (VisitsADay * VisitMinutes):F1}";

    public static string VisitOf(double minute) => $"day {(int)(minute / VisitMinutes) / VisitsADay + 1} visit {(int)(minute / VisitMinutes) % VisitsADay + 1}";

    /// <param name="Minute">Of play since the first start.</param>
    public sealed record FirstTime(string Name, double Minute, int Level)
    {
        public override string ToString() => $"first {Name} {DateOf(Minute)} level {Level}";
    }

    /// <summary>The start of a visit.</summary>
    public sealed class Welcome(double minute)
    {
        public double Minute => minute;
        public List<string> Windows { get; } = [];
        public int Buttons { get; set; }
        public bool IsOver { get; set; }
    }
}
