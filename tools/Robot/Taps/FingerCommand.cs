using Engine;
using Game;

namespace Robot;

/// <summary>
/// <c>finger [--seed 1] [--seeds 2] [--minutes 30] [--size 1280x720]</c>: plays the campaign in a hurry, from an empty save, and names the buttons that look
/// alive and don't answer.
/// <c>finger --event NAME --save FOLDER</c>: the same with a live event until its end, and with the run after that, for a player whom <c>month --keep</c>
/// has saved.
/// </summary>
static class FingerCommand
{
    public static int Run(string[] args)
    {
        var problems = 0;
        for (var (seed, end) = (args.Option("--seed", 1), args.Option("--seed", 1) + args.Option("--seeds", 2)); seed < end; seed++)
        {
            var (run, dead) = Play(args, seed);
            Console.WriteLine($"seed {seed}: {run.Touches} taps, {run.LevelUps} level-ups, {run.Windows.Count} kinds of windows, {dead.Count} dead buttons, {run.Problems.Count} other problems");
            foreach (var problem in dead.Concat(run.Problems))
                Console.Error.WriteLine($"  {problem}");
            problems += dead.Count + run.Problems.Count;
        }
        return problems == 0 ? 0 : 1;
    }

    static (TapRun Run, IReadOnlySet<string> Dead) Play(string[] args, int seed)
    {
        using var chronicle = Array.IndexOf(args, "--save") is >= 0 and var kept ? new Chronicle(new DataFolder(args[kept + 1])) : new Chronicle();
        using var game = new GameHost(chronicle.Save, chronicle.Time, seed: seed, modules: [.. GameModules.In(), .. chronicle.Modules], isWatched: false, withTutorials: true);
        if (Array.IndexOf(args, "--size") is >= 0 and var shape && args[shape + 1].Split('x') is [var width, var height])
            game.Runtime.Screen.Resize(int.Parse(width), int.Parse(height));
        game.EnterLevel();
        var minutes = args.Option("--minutes", 30);
        var tour = Array.IndexOf(args, "--event") is >= 0 and var named ? EventTour.Begin(game, args[named + 1], minutes) : null;
        var whim = new Randomness(seed);
        var player = new HurriedPlayer(game, whim);
        var run = TapDrill.Play(game, player, whim, minutes, tour is null ? null : tour.Guide);
        if (tour is not null)
            Console.WriteLine($"in the event: {tour.There[0]:F1} minutes of its first run, {tour.There[1]:F1} of its second");
        return (run, player.Dead);
    }
}
