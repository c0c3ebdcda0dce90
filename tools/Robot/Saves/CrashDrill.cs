using Engine;
using Game;

namespace Robot;

/// <summary>
/// <c>crashes [--levels 2] [--times 300]</c>: plays from an empty save, and notes what was on the disk at random moments.
/// From each of them the game must start and go on, with all that the player had a few seconds before.
/// </summary>
static class CrashDrill
{
    /// <summary>The most seconds of play that may get lost: those until the game saves by itself, and those until the disk is written.</summary>
    const int MostLost = (int)PrefsManager.SaveTimeout + 2;

    const double MinutesToGoOn = .25, MinutesToFinish = 600;

    public static int Report(string[] args)
    {
        var times = args.Option("--times", 300);
        var moments = Record(args.Option("--levels", 2)).ToArray();
        new Random(1).Shuffle(moments);
        var problems = moments.Take(times).SelectMany(moment => Resume(moment).Select(problem => $"crash at {moment.Time:T}: {problem}")).ToList();
        foreach (var problem in problems)
            Console.Error.WriteLine(problem);
        Console.WriteLine($"{Math.Min(times, moments.Length)} crashes in {moments.Length / 60} minutes of play, {problems.Count} problems");
        return problems.Count == 0 ? 0 : 1;
    }

    /// <summary>Plays the levels, and notes a moment in each second.</summary>
    static List<Moment> Record(int levels)
    {
        var (disk, moments, past) = (new CrashingDisk(), new List<Moment>(), new Queue<Standing>());
        var level = 0;
        using var game = disk.StartGame();
        PrefsManager.ForceSave();
        using var noting = game.Runtime.Loop.On(Phase.EndOfFrame, Note, nameof(CrashDrill));
        var pupil = new Pupil(game);
        for (; level < levels; level++)
        {
            var school = new Schooling(game, pupil, new HandPickedCrew(game, pupil));
            school.Play(MinutesToFinish);
            school.MoveOn();
        }
        return moments;

        void Note()
        {
            // A finished level runs on for a moment under the number of the next one. Such moments aren't noted.
            if (game.Runtime.Clock.Frame % 60 != 0 || game.Root!.Get<MSceneLoader>().IsSceneLoading || game.Root!.Get<GameStats>().LevelNumber != level)
                return;
            past.Enqueue(Standing.Of(game));
            if (past.Count > MostLost)
                moments.Add(new(disk.States[^1], game.Runtime.Clock.UtcNow, past.Dequeue()));
        }
    }

    static List<string> Resume(Moment moment)
    {
        using var game = new CrashingDisk(moment.Save).StartGame(new SimulatedTime(moment.Time));
        using var watchman = new Watchman(game);
        var (pupil, problems) = (new Pupil(game), new List<string>());
        try
        {
            pupil.Attend();
            var found = Standing.Of(game);
            if (found.IsBehind(moment.Had))
                problems.Add($"he has {found}, and had {moment.Had}");
            new Schooling(game, pupil).Play(MinutesToGoOn);
        }
        catch (TimeoutException stuck)
        {
            problems.Add(stuck.Message);
        }
        return [.. problems, .. watchman.Problems];
    }

    sealed record Moment(IReadOnlyDictionary<string, object> Save, DateTime Time, Standing Had);

    /// <summary>All that can only grow within a level.</summary>
    sealed record Standing(int Level, int StationLevels, int Upgrades, int Quests, int Cards)
    {
        public static Standing Of(GameHost game)
        {
            var (level, belongings) = (game.Level!, RestartDrill.Belongings.Of(game));
            return new(
                level.Get<GameStats>().LevelNumber, level.Get<MLevelStats>().Stats.Stations.Values.Sum(station => station.UpgradedLevelNumber.Value),
                level.Get<MLevelUpgrades>().CompletedAmount, belongings.Quests, belongings.Cards);
        }

        public bool IsBehind(Standing other) => Level < other.Level || Cards < other.Cards
            || Level == other.Level && (StationLevels < other.StationLevels || Upgrades < other.Upgrades || Quests < other.Quests);
    }
}
