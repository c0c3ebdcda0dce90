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
        var (runs, first) = (args.Option("--runs", 300), args.Option("--seed", 1));
        var (done, differences) = (0, 0);
        // Each game has a thread of its own.
        Parallel.For(first, first + runs, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, seed =>
        {
            using var player = new TwoMachines(seed);
            foreach (var difference in Play(player))
            {
                Interlocked.Increment(ref differences);
                Console.Error.WriteLine($"run {seed}: {difference}\n  {player.Story}");
            }
            if (Interlocked.Increment(ref done) % 10 == 0)
                Console.WriteLine($"{done} runs, {differences} differences");
        });
        return differences == 0 ? 0 : 1;
    }

    static IReadOnlyList<string> Play(TwoMachines player)
    {
        try
        {
            return [.. player.Play()];
        }
        catch (Exception error)
        {
            return [$"{error}"];
        }
    }
}
