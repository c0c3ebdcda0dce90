using Engine;
using Game;
using R3;
using static Robot.LevelTarget;

namespace Robot;

/// <summary>A whole run of an event with a level of its own, as somebody plays it who looks in four times a day.</summary>
public static class EventRun
{
    /// <summary>How many hours the event lasts.</summary>
    public const double Hours = 92;

    /// <summary>Hours of the run for which a minute of play stands.</summary>
    public const double HoursAMinute = 24d / (VisitsADay * VisitMinutes);

    /// <summary>
    /// The player saves for a new business as soon as an upgrade costs more than this share of it. So a new business takes a quarter of what he
    /// earns.
    /// </summary>
    const double Thrift = .2;

    const int FramesASecond = 20;

    static readonly TimeSpan Away = TimeSpan.FromDays(1) / VisitsADay - TimeSpan.FromMinutes(VisitMinutes);

    const int Players = 4;

    public static EventRecord Play(EventTarget target) =>
        EventRecord.Mean([.. Enumerable.Range(1, Players).AsParallel().WithDegreeOfParallelism(Players).Select(seed => Play(target, seed))]);

    static EventRecord Play(EventTarget target, int seed)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, 2);
        save.SetInt(PrefKeys.NewCardsShownLevel, 2);
        var routine = new EventRoutine(target.Event.FreeChest);
        using var game = new GameHost(save, seed: seed, modules: [routine, .. GameModules.In()], isWatched: false);
        game.Runtime.FramesASecond = FramesASecond;
        game.EnterLevel();
        game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(game.Root.All<IEventLevel>().First(level => level.Id == target.Event.Id));
        game.EnterLevel();

        var (level, pupil) = (game.Level!, new Pupil(game));
        var visitor = new Visitor(game, new EventCrew()) { Thrift = Thrift };
        var stats = level.Get<MLevelStats>().Stats;
        var (openings, earned, shares) = (new List<double>(), new List<double>(), new List<double>());
        var (sum, last, sinceOpening) = (0d, stats.CurrentAmount, 0d);
        using var money = stats.Money.Subscribe(now =>
        {
            sum += Math.Max(0, now.GetValue() - last);
            last = now.GetValue();
        });
        routine.Arrive(level);
        var (visits, seconds) = (1, 0);
        for (; seconds / 60d * HoursAMinute < Hours && !visitor.IsDone; seconds++)
        {
            if (seconds >= visits * VisitMinutes * 60)
            {
                game.Runtime.Application.Pause();
                ((SimulatedTime)game.Runtime.Clock.Provider).Advance(Away);
                game.Runtime.Application.Resume();
                game.Play(2);
                pupil.Attend();
                routine.Arrive(level);
                visits++;
            }
            if (seconds % 60 == 0)
                earned.Add(sum);
            game.Play(1);
            visitor.Act();
            pupil.Attend();
            while (openings.Count < stats.GetUnlockedBuildingAmount())
            {
                if (openings.Count > 0)
                    shares.Add(Math.Min(1, level.Get<IPriceValueCalculator>().GetUpgradePrice(openings.Count, 0).GetValue() / (sum - sinceOpening)));
                openings.Add(seconds / 60d * HoursAMinute);
                sinceOpening = sum;
            }
        }
        if (visitor.IsDone)
            openings.Add(seconds / 60d * HoursAMinute);
        // Businesses that haven't opened within the run count as opened some time after it.
        while (openings.Count < target.Openings.Count)
            openings.Add(Math.Max(Hours, openings[^1]) * 1.2);
        return new(target, openings, earned, shares);
    }
}
