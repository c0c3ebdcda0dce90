using System.Collections.Concurrent;

namespace Events;

/// <summary>Boards with two lines. They aren't translated, like all signs of the highway.</summary>
static class SeasonalSigns
{
    static readonly ConcurrentDictionary<(string, string), Sign> Known = [];

    public static Sign Of(string first, string second, float width, float height, SignColors colors) => Known.GetOrAdd((first, second), _ =>
        SignPainter.Paint(width, height, canvas =>
        {
            var (across, down) = (width * 100, height * 100);
            SignPainter.Ground(canvas, down, colors);
            SignPainter.Text(canvas, first, across / 2, down * .3f, across * .9f, down * .36f, colors);
            SignPainter.Text(canvas, second, across / 2, down * .7f, across * .9f, down * .42f, colors);
        }));
}
