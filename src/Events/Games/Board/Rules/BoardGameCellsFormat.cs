using System.Globalization;

namespace Events;

/// <summary>
/// Reads the stops of a board from a line such as "x2;10;x3;20". Numbers are miles, and their stops are yellow. Those with an x add to the
/// multiplier, and have the other colours in turn.
/// </summary>
static class BoardGameCellsFormat
{
    static readonly StopColor[] Multiplying = [StopColor.Green, StopColor.Blue, StopColor.Lavender];

    /// <exception cref="FormatException">Names the stop that can't be read.</exception>
    public static IReadOnlyList<BoardStop> Parse(string text)
    {
        List<BoardStop> stops = [];
        var multiplying = 0;
        foreach (var cell in text.Replace('\u00A0', ' ').Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var address = $"'cell {stops.Count + 1}': ";
            // An author with a Russian keyboard may have typed the Cyrillic letter.
            var isMiles = char.ToLowerInvariant(cell[0]) is not ('x' or 'х');
            var amount = isMiles ? cell : cell[1..].Trim();
            if (amount.Length == 0)
                throw new FormatException($"{address}'{cell}' has no number after the multiplier sign.");
            if (!decimal.TryParse(amount.Replace(" ", "").Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
                || value != (int)Math.Clamp(value, int.MinValue, int.MaxValue))
                throw new FormatException($"{address}'{amount}' is not a whole number.");
            stops.Add(new(isMiles ? StopColor.Yellow : Multiplying[multiplying++ % Multiplying.Length], (int)value, isMiles));
        }
        return stops;
    }
}
