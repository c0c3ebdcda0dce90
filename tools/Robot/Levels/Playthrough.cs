using Engine;
using Game;
using R3;
using static Robot.LevelTarget;

namespace Robot;

/// <summary>A level from its first minute to its last, as somebody plays it who looks in four times a day.</summary>
public sealed class Playthrough
{
    /// <summary>A player who needs this many times the planned days is stuck.</summary>
    const int Patience = 4;

    /// <summary>A second, counted in minutes.</summary>
    const double Moment = 1 / 60d;

    /// <summary>Enough for the traffic. With 60 frames, a level takes the same days to the hundredth, and twice as long to play.</summary>
    const int FramesASecond = 20;

    static readonly TimeSpan Away = TimeSpan.FromDays(1) / VisitsADay - TimeSpan.FromMinutes(VisitMinutes);

    readonly GameHost _game;
    readonly Scope _level;
    readonly Schooling _school;
    readonly Routine _routine;
    readonly double _start;
    readonly List<(double Time, string Name)> _purchases = [];
    readonly Diary _diary = new();
    readonly Chronicle? _chronicle;

    Playthrough(GameHost game, Routine routine, ICrew crew, Chronicle? chronicle = null)
    {
        _chronicle = chronicle;
        chronicle?.Open(game, game.Level!.Get<GameStats>().LevelNumber);
        var pupil = new Pupil(game);
        (_game, _level, _school, _routine, _start) = (game, game.Level!, new(game, pupil, crew), routine, game.Runtime.Clock.UnscaledTime);
        _school.Player.Bought += (name, isNews) =>
        {
            _purchases.Add((_school.Minutes * 60, name));
            _diary.Note(Minutes, name, isNews);
        };
        var lessons = _level.Find<BaseTutorialService>()?.Tutorials.Where(tutorial => tutorial.IsNotEnded).ToList() ?? [];
        _school.Dismissed += () =>
        {
            foreach (var lesson in lessons.Where(lesson => !lesson.IsNotEnded))
            {
                _diary.NoteLesson(Minutes, _school.Minutes, lesson.GetType().Name);
                chronicle?.Note(lesson.GetType().Name);
            }
        };
        _level.Get<MManagersInventory>().NewCardAdded.Subscribe(id => Note($"{id.Localized()} joins"));
        _level.Get<LevelQuestPresenter>().QuestRewardClaimed += (chapter, quest) => Note($"quest {chapter + 1}.{quest + 1}");
        _level.Get<SInvestor>().State.Where(state => state == InvestorState.Present).Subscribe(_ => Note("the investor"));
        _level.Get<QuestEvents>().VisitorServed.Subscribe(_ => _diary.NoteCar(Minutes));
        _level.Get<QuestEvents>().OfflineIncomeClaimed.Subscribe(_ => Note("income for an absence"));
        _level.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => Note(chest.Name.Localized()));
    }

    /// <summary>Minutes of play on this level, with lessons and scenes.</summary>
    double Minutes => (_game.Runtime.Clock.UnscaledTime - _start) / 60;

    double Days => Minutes / (VisitsADay * VisitMinutes);

    /// <summary>Plays one level with a save of its own. The very first is played with the managers that its lessons bring.</summary>
    public static LevelRecord Alone(LevelTarget level, ICrew crew, int seed = 1, bool hasCars = false)
    {
        var routine = new Routine(watchesAds: true, hasCars);
        using var game = Start(level.Number, seed, routine, hasCars);
        return new Playthrough(game, routine, level.Number == 0 ? new FoundCrew() : crew).Play(level);
    }

    /// <summary>Plays from an empty save to the last of the levels, or to one that can't be finished.</summary>
    public static IEnumerable<LevelRecord> InTurn(IReadOnlyList<LevelTarget> levels, ICrew crew, int seed, Chronicle? chronicle = null)
    {
        var routine = new Routine(watchesAds: true);
        using var game = Start(0, seed, routine, chronicle: chronicle);
        foreach (var level in All.Take(levels[^1].Number + 1))
        {
            var playthrough = new Playthrough(game, routine, crew, chronicle);
            var record = playthrough.Play(level);
            if (levels.Contains(level) || !record.IsDone)
                yield return record;
            if (!record.IsDone || level == levels[^1])
                yield break;
            chronicle?.EndLevel();
            playthrough._school.MoveOn();
        }
    }

    /// <summary>The very first level, as a new player lives it.</summary>
    /// <param name="hasBreaks">Whether the player takes breaks, and watches commercials for the investor. Otherwise he plays in one sitting, and sends him away.</param>
    public static Diary FirstLevel(bool hasBreaks, int seed)
    {
        var routine = new Routine(watchesAds: hasBreaks);
        using var game = Start(0, seed, routine);
        return new Playthrough(game, routine, new FoundCrew()).Play(All[0], hasBreaks).Diary;
    }

    static GameHost Start(int level, int seed, Routine routine, bool hasCars = false, Chronicle? chronicle = null)
    {
        var save = chronicle?.Save ?? new();
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.StateNumber, (int)Campaign.State(level));
        if (hasCars)
            CarPark.Fill(save, level);
        var game = new GameHost(save, chronicle?.Time, seed, [routine, .. GameModules.In(), .. chronicle?.Modules ?? []], isWatched: false, withTutorials: true);
        game.Runtime.FramesASecond = FramesASecond;
        game.EnterLevel();
        return game;
    }

    LevelRecord Play(LevelTarget level, bool hasBreaks = true)
    {
        _routine.Level = level.Number;
        if (!_routine.IsHere)
            _routine.Arrive(_level);
        // The visit goes on in which the player came from the last level.
        var begun = _start / 60 % VisitMinutes;
        for (var visits = 1; !_school.IsDone && Days < Patience * level.Days;)
        {
            if (hasBreaks && begun + Minutes >= visits * VisitMinutes)
            {
                Leave();
                visits++;
            }
            _school.Play(Moment);
            _chronicle?.Look();
        }
        var stats = _level.Get<MLevelStats>().Stats;
        var managers = stats.Stations.Keys.Select(_level.Get<MManagersInventory>().GetTotalMultiplier).ToList();
        return new(level, _school.IsDone, Days, stats.LevelStarsAmount.CurrentValue, _purchases, managers, _diary);
    }

    void Leave()
    {
        _game.Runtime.Application.Pause();
        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(Away);
        _chronicle?.BeginVisit();
        _game.Runtime.Application.Resume();
        _game.Play(2);
        _school.Attend();
        _chronicle?.Look();
        _routine.Arrive(_level);
    }

    void Note(string news) => _diary.Note(Minutes, news);
}
