using System.Collections.Concurrent;
using Engine;
using Game;
using LiveOps;

namespace Robot;

/// <summary>
/// <c>machines [--runs 300] [--seed 1]</c>: a player with two machines does on them whatever comes into his head: claims letters and throws them
/// away, goes on with this game or with that one, logs out and in, pulls the plug. Answers get lost meanwhile. In the end, each letter's gift
/// must be in his game once, wherever he plays.
/// </summary>
static class MachinesDrill
{
    public static int Report(string[] args)
    {
        var (runs, seed, problems) = (args.Option("--runs", 300), args.Option("--seed", 1), new ConcurrentBag<string>());
        // Each game has a thread of its own.
        Parallel.For(seed, seed + runs, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, run =>
        {
            using var player = new TwoMachines(run);
            try
            {
                foreach (var difference in player.Play())
                    problems.Add($"run {run}: {difference}\n  {player.Story}");
            }
            catch (Exception error)
            {
                problems.Add($"run {run}: {error}\n  {player.Story}");
            }
        });
        foreach (var problem in problems)
            Console.Error.WriteLine(problem);
        Console.WriteLine($"{runs} runs, {problems.Count} differences");
        return problems.IsEmpty ? 0 : 1;
    }
}
