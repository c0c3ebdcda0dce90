using Engine;
using Game;

namespace Robot;

/// <summary>
/// <c>profile [--levels 3]</c>: plays from an empty save, tutorials and all, and moves to another machine every few minutes.
/// There the profile must give the same save, and the game must go on from it just as it does from the old one.
/// </summary>
public static class ProfileDrill
{
    /// <summary>Minutes of play between two moves.</summary>
    const double MinutesAtHome = 8;

    /// <summary>Minutes for which both machines play on after a move, to be compared.</summary>
    const double MinutesToCompare = 2;

    /// <summary>The time until the player sits at the other machine: long enough for offline income.</summary>
    static readonly TimeSpan Journey = TimeSpan.FromHours(1);

    /// <summary>Keys that don't move along: they belong to the machine, or are copies of documents that every machine gets by itself.</summary>
    static readonly HashSet<string> StayingKeys =
    [
        .. PrefKeys.MarkedWith(typeof(GlobalPrefKeyAttribute)),
        PrefKeys.GameBalanceKey, PrefKeys.LastGameBalanceVersionKey, PrefKeys.LevelBalanceKey, PrefKeys.LevelBalanceVersionKey, PrefKeys.ManagerBalanceKey,
        PrefKeys.MoneyPurchaseCoefficientKey, PrefKeys.UpgradePurchaseCoefficientKey, PrefKeys.ManagersRebalanceSnapshotRetaken,
    ];

    public static int Report(string[] args)
    {
        var run = Run(args.Option("--levels", 3));
        foreach (var problem in run.Problems)
            Console.Error.WriteLine(problem);
        Console.WriteLine($"{run.Moves} moves, {run.Keys.Count} keys, profiles of up to {run.LargestProfile} bytes, {run.Problems.Count} problems");
        return run.Problems.Count == 0 ? 0 : 1;
    }

    /// <param name="mostMoves">Ends the drill before the last level is done.</param>
    public static ProfileRun Run(int levels, int mostMoves = int.MaxValue)
    {
        var problems = new List<string>();
        var moves = Record(levels, problems).Take(mostMoves).ToList();
        foreach (var move in moves)
        {
            var arrived = Take(move.Profile);
            problems.AddRange(Differences(move.Save, arrived).Select(difference => $"{move.Name}, on arrival: {difference}"));
            problems.AddRange(Differences(GoOn(move.Save, move.Time, problems), GoOn(arrived, move.Time, problems))
                .Select(difference => $"{move.Name}, after playing on: {difference}"));
        }
        return new(moves.Count, moves.SelectMany(move => move.Save.Keys).ToHashSet(), moves.Max(move => move.Profile.Length), problems);
    }

    static IEnumerable<Move> Record(int levels, List<string> problems)
    {
        var disk = new CrashingDisk();
        using var game = disk.StartGame();
        using var watchman = new Watchman(game);
        var pupil = new Pupil(game);
        _ = PrefsManager.UserId;
        for (var level = 0; level < levels; level++)
        {
            var school = new Schooling(game, pupil, new HandPickedCrew(game, pupil));
            while (!school.IsDone)
            {
                school.Play(MinutesAtHome);
                problems.AddRange(watchman.Problems.Except(problems).ToArray());
                yield return new($"level {level}, minute {school.Minutes:F0}", Saved(disk), game.Root!.Get<PrefComposer>().MakeProfile(), game.Runtime.Clock.UtcNow);
            }
            school.MoveOn();
        }
    }

    /// <summary>The save of a new installation that has got the profile.</summary>
    static IReadOnlyDictionary<string, object> Take(byte[] profile)
    {
        var disk = new CrashingDisk();
        using (var game = disk.StartGame())
            game.Root!.Get<PrefComposer>().TryTakeCloudKeys(profile);
        return disk.States[^1];
    }

    static IReadOnlyDictionary<string, object> GoOn(IReadOnlyDictionary<string, object> save, DateTime left, List<string> problems)
    {
        var disk = new CrashingDisk(save);
        using var game = disk.StartGame(new SimulatedTime(left + Journey));
        using var watchman = new Watchman(game);
        var pupil = new Pupil(game);
        new Schooling(game, pupil, new HandPickedCrew(game, pupil)).Play(MinutesToCompare);
        problems.AddRange(watchman.Problems);
        return Saved(disk);
    }

    static IReadOnlyDictionary<string, object> Saved(CrashingDisk disk)
    {
        disk.States.Clear();
        PrefsManager.ForceSave();
        return disk.States[^1];
    }

    static IEnumerable<string> Differences(IReadOnlyDictionary<string, object> here, IReadOnlyDictionary<string, object> there) =>
        from key in here.Keys.Union(there.Keys).Except(StayingKeys)
        where !Equals(here.GetValueOrDefault(key), there.GetValueOrDefault(key))
        select $"{key} is {there.GetValueOrDefault(key, "missing")} instead of {here.GetValueOrDefault(key, "missing")}";

    sealed record Move(string Name, IReadOnlyDictionary<string, object> Save, byte[] Profile, DateTime Time);
}

/// <summary>What came of a drill.</summary>
/// <param name="Keys">All keys that were in any of the saves.</param>
public sealed record ProfileRun(int Moves, IReadOnlySet<string> Keys, int LargestProfile, IReadOnlyList<string> Problems);
