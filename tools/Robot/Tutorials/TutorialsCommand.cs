using Engine;
using Game;
using Shared;
using Stories;

namespace Robot;

/// <summary>
/// <c>tutorials [--from 0] [--levels 3] [--heir]</c>: plays from an empty save, or from a later level, and says when each tutorial, scene
/// and clue came. An heir can buy something every second, and sees in an hour what others see in days.
/// <c>tutorials restarts</c>: starts the game anew at every step of the first level's tutorials.
/// </summary>
static class TutorialsCommand
{
    /// <summary>A player who needs more minutes for a level is stuck.</summary>
    const double MostMinutes = 600;

    /// <summary>How many lessons and scenes may follow each other without a pause.</summary>
    const int LongestRow = 2;

    /// <summary>Minutes of play within which the first level has to teach everything.</summary>
    const double LessonMinutes = 60;

    public static int Run(string[] args)
    {
        var problems = args is ["restarts"] ? Restart() : Play(args.Option("--from", 0), args.Option("--levels", 3), args.Contains("--heir"));
        foreach (var problem in problems)
            Console.Error.WriteLine(problem);
        return problems.Count == 0 ? 0 : 1;
    }

    static List<string> Restart()
    {
        var problems = new List<string>();
        foreach (var (number, restart) in RestartDrill.Run(LessonMinutes).Index())
        {
            Console.WriteLine($"{number,3} {restart.Step}: {(restart.Problems.Count == 0 ? "fine" : "FAILED")}");
            problems.AddRange(restart.Problems.Select(problem => $"{number} {restart.Step}: {problem}"));
        }
        return problems;
    }

    static List<string> Play(int from, int levels, bool isHeir)
    {
        using var game = Begin(from);
        using var watchman = new Watchman(game);
        var log = new ScreenLog(game);
        var pupil = new Pupil(game);
        pupil.Tapping += _ =>
        {
            foreach (var found in game.Level!.Get<MUI>().OpenedWindows.OfType<EvidenceFound>())
                Console.WriteLine($"minute {Minute(),5:F1}: {found.Model.Case.State}, clue {found.Model.Step + 1} of {found.Model.Case.Clues.Count}, {found.Model.Clue.Name.Localized()}");
        };
        for (var number = from; number < from + levels; number++)
        {
            var (school, open, taps) = (new Schooling(game, pupil, new HandPickedCrew(game, pupil)), NotEnded(), 0);
            pupil.Tapping += _ => taps++;
            school.Dismissed += () =>
            {
                foreach (var name in open.Except(open = NotEnded()))
                    Console.WriteLine($"level {number}, minute {Minute(),5:F1}: {name}");
            };
            if (isHeir)
                Inherit(game, school);
            else
                school.Play(MostMinutes);
            Console.WriteLine($"level {number}, minute {Minute(),5:F1}: {(school.IsDone ? "done" : "stuck")}, {taps} taps as he was told");
            if (!school.IsDone)
                return [.. watchman.Problems, $"Level {number} can't be finished."];
            if (number < from + levels - 1)
                school.MoveOn();
        }
        Console.WriteLine($"Not seen: {string.Join(", ", NotEnded().DefaultIfEmpty("nothing"))}");
        return
        [
            .. watchman.Problems,
            .. log.Rows().Where(row => row.Count > LongestRow).Select(row => $"Minute {row[0].Start / 60:F1}: {string.Join(", ", row.Select(turn => turn.Name))} follow each other without a break."),
        ];

        double Minute() => game.Runtime.Clock.RealTime / 60;

        string[] NotEnded() =>
            [.. game.Level!.Get<BaseTutorialService>().Tutorials.Where(tutorial => tutorial.IsNotEnded).Select(tutorial => tutorial.GetType().Name)];
    }

    static void Inherit(GameHost game, Schooling school)
    {
        while (school is { IsDone: false, Minutes: < MostMinutes })
        {
            if (school.Player.NextPrice is { } price)
                game.Level!.Get<MLevelStats>().Stats.AddMoney(price);
            school.Play(1 / 60d);
        }
    }

    /// <summary>
    /// Starts the game on a level. If it isn't the first, the player has had all earlier lessons, and knows the story of earlier states.
    /// </summary>
    static GameHost Begin(int level)
    {
        var (save, state) = (new MemoryStore(), Campaign.State(level));
        if (level > 0)
        {
            save.SetInt(PrefKeys.LevelNumber, level);
            save.SetInt(PrefKeys.StateNumber, (int)state);
            save.SetInt(PrefKeys.LastFinishedStateIndex, (int)state);
            save.SetBool(PrefKeys.HasSceneReplay, true);
        }
        var game = new GameHost(save, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        if (level > 0)
        {
            foreach (var past in game.Level!.Get<BaseTutorialService>().Tutorials.Where(tutorial => tutorial is not StoryScene scene || scene.State != state))
                PrefsManager.SetBool(past.TutorialKeyString, true);
            game.Restart();
            game.EnterLevel();
        }
        return game;
    }
}
