using Engine;
using Game;

namespace Robot;

/// <summary>Notes what has taken the screen from the player, one thing after the other.</summary>
public sealed class ScreenLog
{
    /// <summary>Two things with fewer seconds between them count as one after the other without a pause.</summary>
    const double Moment = 5;

    readonly GameHost _game;
    readonly List<Turn> _turns = [];
    object? _last;

    public ScreenLog(GameHost game)
    {
        _game = game;
        game.Runtime.Loop.On(Phase.EndOfFrame, Look, nameof(ScreenLog));
    }

    public IReadOnlyList<Turn> Turns => _turns;

    /// <summary>Rows of lessons and scenes without a pause between them.</summary>
    public IEnumerable<IReadOnlyList<Turn>> Rows()
    {
        var row = new List<Turn>();
        foreach (var turn in _turns.Where(turn => turn.IsLesson))
        {
            if (row.Count > 0 && turn.Start - row[^1].End >= Moment)
            {
                yield return row;
                row = [];
            }
            row.Add(turn);
        }
        yield return row;
    }

    void Look()
    {
        var now = _game.Runtime.Clock.UnscaledTime;
        var (holder, level) = _game.Level is { } scope && !_game.Root!.Get<MSceneLoader>().IsSceneLoading ? (HolderIn(scope), scope.Get<GameStats>().LevelNumber) : (null, 0);
        if (holder is not null && holder == _last)
            _turns[^1].End = now;
        else if (holder is not null)
            _turns.Add(new((holder as Type ?? holder.GetType()).Name, now, level, holder is QueuedTutorial) { End = now });
        _last = holder;
    }

    /// <summary>What has the screen: an event of the queue, or else an open window.</summary>
    static object? HolderIn(Scope level)
    {
        var queue = level.Get<QueuedEventsController>();
        return queue.CurrentHolder ?? (object?)level.Get<MUI>().OpenedWindows.FirstOrDefault(window => window is not (GameScreen or FadeScreen))?.GetType() ?? queue.CurrentEventType;
    }

    /// <summary>One thing that had the screen, from <paramref name="start"/> on, in seconds of play.</summary>
    public sealed class Turn(string name, double start, int level, bool isLesson)
    {
        public string Name => name;
        public double Start => start;
        public double End { get; set; }
        public int Level => level;

        /// <summary>Whether it was a lesson, or a scene of the story.</summary>
        public bool IsLesson => isLesson;
    }
}
