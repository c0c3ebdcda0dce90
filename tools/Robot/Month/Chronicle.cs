using Backend;
using Engine;
using Features;
using Game;
using Microsoft.Data.Sqlite;
using R3;
using static Robot.LevelTarget;

namespace Robot;

/// <summary>
/// Notes when a player first meets each thing, and what awaits him at each visit. It watches the screen, so that new features appear in here by
/// themselves, with their first button, lesson or window.
/// </summary>
public sealed class Chronicle : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();
    readonly InProcessBackend _backend;
    readonly Dictionary<string, FirstTime> _firsts = [];
    readonly List<Welcome> _welcomes = [];
    GameHost _game;
    int _level;

    public Chronicle() => _backend = new(new(_folder.FullName), Time);

    /// <summary>Goes on from what the month has kept.</summary>
    public Chronicle(DataFolder kept)
    {
        File.Copy(Path.Combine(kept.Path, BackendSettings.DatabaseFile), Path.Combine(_folder.FullName, BackendSettings.DatabaseFile));
        new KeyValueStore(kept, "save", Console.Error.WriteLine).CopyTo(Save);
        Time = new(new EarlyTime(kept).GetUtcNow());
        _backend = new(new(_folder.FullName), Time);
    }

    public MemoryStore Save { get; } = new();

    /// <summary>The player's days begin at midnight, as calendars, gifts and offers go by the date.</summary>
    public SimulatedTime Time { get; } = new(new(2030, 1, 1, 0, 0, 0, TimeSpan.Zero));

    /// <summary>Modules with which the player has the events and offers of a backend, too.</summary>
    public IReadOnlyList<IGameModule> Modules => [new BackendModule(_backend.Access, new(Path.Combine(_folder.FullName, "cache")))];

    public IReadOnlyCollection<FirstTime> Firsts => _firsts.Values;

    /// <summary>What awaited the player at each visit.</summary>
    public IReadOnlyList<Welcome> Welcomes => _welcomes;

    public bool HasScreenLog { get; init; }

    /// <summary>The log of what took the screen, from the first level on. None without <see cref="HasScreenLog"/>.</summary>
    public ScreenLog? Log { get; private set; }

    /// <summary>Minutes of play since the first start.</summary>
    double Now => _game.Runtime.Clock.UnscaledTime / 60;

    public void Open(GameHost game, int level)
    {
        (_game, _level) = (game, level);
        if (HasScreenLog)
            Log ??= new(game);
        Note($"road {level}");
        var queue = game.Level!.Get<QueuedEventsController>();
        game.Level!.Get<MUI>().WindowOpened.Subscribe(window =>
        {
            Note(window.GetType().Name);
            if (window is not (FadeScreen or OfflineIncomePopup) && _welcomes.LastOrDefault() is { IsOver: false } welcome)
                welcome.Add(window.GetType().Name, queue.CurrentEventType);
        });
    }

    public void Note(string name) => _firsts.TryAdd(name, new(name, Now, _level));

    /// <summary>Fires when everything is saved: before each visit, and before the player leaves a level that is done.</summary>
    public event Action<string, DateTime>? Saved;

    /// <summary>The player's account, events and letters, for a game that goes on from here.</summary>
    public void CopyBackend(DataFolder to)
    {
        using var file = new SqliteConnection($"Data Source={Path.Combine(_folder.FullName, BackendSettings.DatabaseFile)};Pooling=False");
        file.Open();
        using var copy = file.CreateCommand();
        copy.CommandText = "VACUUM INTO $path";
        copy.Parameters.AddWithValue("$path", Path.Combine(to.Path, BackendSettings.DatabaseFile));
        copy.ExecuteNonQuery();
    }

    /// <summary>Begins a visit. Windows that open before the player can use the road count as opened by themselves.</summary>
    public void BeginVisit()
    {
        _welcomes.Add(new(Now));
        Saved?.Invoke(VisitOf(Now), _game.Runtime.Clock.UtcNow);
    }

    public void EndLevel()
    {
        _game.Runtime.Application.Pause();
        Saved?.Invoke($"level {_level} done", _game.Runtime.Clock.UtcNow);
        _game.Runtime.Application.Resume();
    }

    /// <summary>Notes which buttons there are, at a moment in which the player can use the road.</summary>
    public void Look()
    {
        var columns = _game.Runtime.Scenes.Active.All<GameScreenScroll>().ToList();
        foreach (var (type, button) in columns.SelectMany(column => column.Shown))
            // The player leaves his letters unread, so each new one makes their number grow.
            Note(type == GameScreenScrollElementType.Mailbox ? $"letter {button.Badge.Text}" : $"{type} button");
        if (_welcomes.LastOrDefault() is { IsOver: false } welcome)
            (welcome.IsOver, welcome.Buttons, welcome.Seconds) = (true, columns.Sum(column => column.Seen), (Now - welcome.Minute) * 60);
    }

    public void Dispose()
    {
        _backend.Dispose();
        _folder.Delete(recursive: true);
    }

    public static string DateOf(double minute) => $"{VisitOf(minute)} minute {minute % (VisitsADay * VisitMinutes):F1}";

    public static string VisitOf(double minute) => $"day {(int)(minute / VisitMinutes) / VisitsADay + 1} visit {(int)(minute / VisitMinutes) % VisitsADay + 1}";

    /// <param name="Minute">Minutes of play since the first start.</param>
    public sealed record FirstTime(string Name, double Minute, int Level)
    {
        /// <summary>
        /// Whether it is something that the player has to find out about: a place, a scene, a lesson or an offer. All else only belongs to one
        /// of these.
        /// </summary>
        public bool IsNews => Name.StartsWith("road ") || Name.EndsWith("Tutorial") || Name.EndsWith("Lesson") || Name.EndsWith("Offer button");

        public override string ToString() => $"first {Name} {DateOf(Minute)} level {Level}";
    }

    /// <summary>What awaited the player at the start of a visit.</summary>
    public sealed class Welcome(double minute)
    {
        public double Minute => minute;
        QueuedEventType? _turn;

        public List<string> Windows { get; } = [];

        /// <summary>Adds a window that has opened by itself. All windows through which a lesson leads count as one.</summary>
        public void Add(string window, QueuedEventType? turn)
        {
            if (turn?.Urgency == Urgency.Welcome || turn != _turn)
                Windows.Add(window);
            _turn = turn;
        }

        public int Buttons { get; set; }

        /// <summary>Seconds until the player could use the road.</summary>
        public double Seconds { get; set; }
        public bool IsOver { get; set; }
    }
}
