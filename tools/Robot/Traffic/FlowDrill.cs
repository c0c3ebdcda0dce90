using Game;
using R3;

namespace Robot;

/// <summary>
/// <c>flow [--level 5] [--seconds 4]</c>: how many cars each business of a finished level serves with more and more visitors and
/// workers, and how many it would serve if it had the road to itself.
/// </summary>
public static class FlowDrill
{
    /// <summary>How many visitors a business has room for: four at its places, and one in the driveway.</summary>
    public const int Room = 5;

    public static int Run(string[] args)
    {
        var (plan, seconds) = (Campaign.Levels[args.Option("--level", 5)], args.Option("--seconds", 4));
        Console.WriteLine($"{"a minute",-12}{string.Concat(plan.Plots.Select(plot => $"{plot.Business,16}"))}{"all",8}");
        for (var each = 1; each <= Room; each++)
            Print($"{each * plan.Plots.Count} visitors", ServedAMinute(plan, each * plan.Plots.Count, seconds));
        for (var workers = 1; workers < Room; workers++)
            Print($"{workers} workers", ServedAMinute(plan, Room * plan.Plots.Count, seconds, workers: workers));
        Print("alone", Alone(plan, seconds));
        return 0;
    }

    /// <summary>The cars that each business serves in a minute, in the order of the plan.</summary>
    /// <param name="seconds">Seconds that a service takes.</param>
    /// <param name="only">The only business that is open. None: all are.</param>
    public static double[] ServedAMinute(LevelPlan plan, int visitors, float seconds, int minutes = 10, Plot? only = null, int workers = 4)
    {
        using var drill = new TrafficDrill(plan, visitors, workers: workers);
        drill.Numbers.Duration = seconds;
        drill.Stats.SetEmployeeSpeedMult(2);
        foreach (var plot in plan.Plots.Where(plot => only is not null && plot != only))
            drill.Services.Get<SWaystallBuilding>().StopSpawnToStation(plot.Business.Type);
        drill.Game.Play(30);
        var served = new double[plan.Plots.Count];
        drill.Services.Get<StationProcessor>().IncomeGranted.Subscribe(visit => served[visit.Station.Building.Site.Number] += 1d / minutes);
        drill.Game.Play(minutes * 60);
        return served;
    }

    /// <summary>The same for each business with nobody else on the road.</summary>
    public static double[] Alone(LevelPlan plan, float seconds, int minutes = 10) =>
        [.. plan.Plots.Select(plot => ServedAMinute(plan with { HasPassingTraffic = false }, Room, seconds, minutes, plot).Sum())];

    static void Print(string name, double[] served) =>
        Console.WriteLine($"{name,-12}{string.Concat(served.Select(cars => $"{cars,16:0.0}"))}{served.Sum(),8:0.0}");
}
