using System.Globalization;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>Reads one cell of a sheet, written the way designers write: "1 250,5", "$40", "2.5K".</summary>
static partial class CsvCell
{
    /// <summary>Reads the cell as a value of the type. An empty one is 0, false, or the name with the number 0.</summary>
    /// <exception cref="FormatException">The text is no such value.</exception>
    public static object GetValue(Type type, string text) => type switch
    {
        _ when type == typeof(string) => text,
        _ when text.Length == 0 => Activator.CreateInstance(type)!,
        _ when type == typeof(bool) => bool.Parse(text),
        { IsEnum: true } => Enum.TryParse(type, text, out var named) || Enum.TryParse(type, text, ignoreCase: true, out named)
            ? named
            : throw new FormatException($"{type.Name} has no '{text}'"),
        _ when type == typeof(int) => int.Parse(ToNumber(text), NumberStyles.Float, CultureInfo.InvariantCulture),
        _ => Convert.ChangeType(double.Parse(ToNumber(text), NumberStyles.Float, CultureInfo.InvariantCulture), type),
    };

    static string ToNumber(string text)
    {
        text = text.Replace(" ", "").Replace(',', '.');
        var end = text.AsSpan().LastIndexOfAny("0123456789.") + 1;
        var zeros = Math.Round(Math.Log10(DoubleConverter.PrettyStringToDouble("1" + text[end..])));
        return Decoration().Replace(text[..end], "") + (zeros > 0 ? $"E+{zeros}" : "");
    }

    [GeneratedRegex("[^-+.eE0-9]")]
    private static partial Regex Decoration();
}
