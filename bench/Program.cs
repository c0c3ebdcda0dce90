using System.Globalization;
using Bench;

// dotnet run -c Release --project bench [-- GROUP]
// One group by name, or all of them. A missed goal ends the program with an error.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var groups = new Dictionary<string, Func<IAsyncEnumerable<Figure>>>
{
    ["drawing"] = DrawingFigures.MeasureAsync,
    ["live-ops"] = LiveOpsFigures.MeasureAsync,
    ["start"] = StartFigures.MeasureAsync,
    ["store"] = StoreFigures.MeasureAsync,
    ["interface"] = UiFigures.MeasureAsync,
    ["traffic"] = TrafficFigures.MeasureAsync,
};
if (args is [var name, ..] && !groups.ContainsKey(name))
    throw new ArgumentException($"No group {name}; there is {string.Join(", ", groups.Keys)}");

var isMissed = false;
foreach (var group in groups.Where(group => args.Length == 0 || args[0] == group.Key))
{
    await foreach (var figure in group.Value())
    {
        Console.WriteLine($"{group.Key,-10} {figure}");
        isMissed |= figure.IsMissed;
    }
}
return isMissed ? 1 : 0;
