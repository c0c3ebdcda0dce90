using Engine;

namespace Robot;

/// <summary><c>traffic [--plans 200] [--minutes 60]</c>: an hour on each of many random levels, with businesses closed and opened at random.</summary>
static class TrafficCommand
{
    public static int Run(string[] args)
    {
        var (plans, minutes) = (Option("--plans", 200), Option("--minutes", 60));
        Logger.Written += static entry =>
        {
            if (entry.Level == LogLevel.Error)
                Console.Error.WriteLine(entry);
        };
        var failed = 0;
        for (var seed = 0; seed < plans; seed++)
        {
            var plan = RandomPlans.Make(seed);
            using var drill = new TrafficDrill(plan, visitors: 1 + seed * 7 % (plan.Plots.Count * 5));
            var problems = drill.PlayAtRandom(minutes, seed);
            Console.WriteLine($"{plan.Id,-12} {plan.Plots.Count,2} businesses, {drill.Stats.Stats.VisitorAmount.CurrentValue,2} visitors, {drill.Businesses.Served,5} served, {problems.Count} problems");
            foreach (var problem in problems.Take(5))
                Console.WriteLine($"  {problem}");
            failed += problems.Count > 0 ? 1 : 0;
        }
        Console.WriteLine($"{plans - failed} of {plans} levels passed");
        return failed == 0 ? 0 : 1;

        int Option(string name, int fallback) => Array.IndexOf(args, name) is >= 0 and var index ? int.Parse(args[index + 1]) : fallback;
    }
}
