using System.Diagnostics;
using System.Globalization;
using Bench;
using Engine;

// dotnet run -c Release --project bench [-- GROUP]
// One group by name, or all of them. A missed goal ends the program with an error.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var groups = new Dictionary<string, Func<IAsyncEnumerable<Figure>>>
{
    ["drawing"] = DrawingFigures.MeasureAsync,
    ["wide"] = DrawingFigures.MeasureWideAsync,
    ["events"] = EventFigures.MeasureAsync,
    ["live-ops"] = LiveOpsFigures.MeasureAsync,
    ["memory"] = MemoryFigures.MeasureAsync,
    ["start"] = StartFigures.MeasureAsync,
    ["store"] = StoreFigures.MeasureAsync,
    ["interface"] = UiFigures.MeasureAsync,
    ["shop"] = ShopFigures.MeasureAsync,
    ["traffic"] = TrafficFigures.MeasureAsync,
};
if (args is [var name, ..] && !groups.ContainsKey(name))
    throw new ArgumentException($"No group {name}; there is {string.Join(", ", groups.Keys)}");

var chosen = args is [] ? [.. groups.Keys] : args[..1];
string[] drawn = ["drawing", "wide", "events", "memory", "start"];
if (OperatingSystem.IsLinux() && chosen.Intersect(drawn).Any())
{
    using var display = XDisplay.Open();
    if (display is null)
    {
        Console.Error.WriteLine($"There is no display, which {string.Join(", ", drawn)} need. Start the bench below tools/setup/virtual-screen.sh, "
            + $"or measure one of the others: {string.Join(", ", groups.Keys.Except(drawn))}.");
        return 2;
    }
}

var isMissed = false;
if (chosen is [var only])
    await foreach (var figure in groups[only]())
    {
        Console.WriteLine($"{only,-10} {figure}");
        isMissed |= figure.IsMissed;
    }
else
    foreach (var group in chosen)
    {
        // Each in a process of its own, or what one leaves in memory would count for the next.
        using var run = Process.Start("dotnet", [typeof(Figure).Assembly.Location, group]);
        await run.WaitForExitAsync();
        isMissed |= run.ExitCode != 0;
    }
return isMissed ? 1 : 0;
