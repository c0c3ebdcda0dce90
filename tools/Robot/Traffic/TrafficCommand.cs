using Engine;
using Game;

namespace Robot;

/// <summary>
/// <c>traffic [--first 0] [--plans 200] [--minutes 60] [--fps 60]</c>: an hour on each level of the campaign and on many random ones,
/// with businesses closed and opened at random. With another first plan, several processes can share the work.
/// </summary>
static class TrafficCommand
{
    public static int Run(string[] args)
    {
        var (first, minutes) = (args.Option("--first", 0), args.Option("--minutes", 60));
        LevelPlan[] plans = [.. first == 0 ? Campaign.Levels : [], .. Enumerable.Range(first, args.Option("--plans", 200)).Select(RandomPlans.Make)];
        var errors = 0;
        Logger.Written += entry =>
        {
            if (entry.Level != LogLevel.Error)
                return;
            errors++;
            Console.Error.WriteLine(entry);
        };
        var passed = plans.Where((plan, number) => Passes(plan, minutes, args.Option("--fps", 60), seed: first + number)).Count();
        Console.WriteLine($"{passed} of {plans.Length} levels passed, {errors} errors were logged");
        return passed == plans.Length && errors == 0 ? 0 : 1;
    }

    static bool Passes(LevelPlan plan, int minutes, int fps, int seed)
    {
        using var drill = new TrafficDrill(plan, visitors: 1 + (seed + 2) * 7 % (plan.Plots.Count * 5)) { FramesPerSecond = fps };
        var problems = drill.PlayAtRandom(minutes, seed);
        Console.WriteLine($"{plan.Id,-24} {plan.Plots.Count,2} businesses, {drill.Stats.VisitorAmount.CurrentValue,2} visitors, {drill.Served,5} served, {problems.Count} problems, "
            + FormattableString.Invariant($"within a car: workers up to {drill.Workers.Deepest:0.00} m, {drill.Workers.Seconds:0.0} s, ")
            + FormattableString.Invariant($"drivers up to {drill.Drivers.Deepest:0.00} m, {drill.Drivers.Seconds:0.0} s"));
        foreach (var place in drill.Workers.Places.Take(2).Concat(drill.Drivers.Places.Take(2)))
            Console.WriteLine($"  {place}");
        foreach (var problem in problems.Take(5))
            Console.WriteLine($"  {problem}");
        return problems.Count == 0;
    }
}
