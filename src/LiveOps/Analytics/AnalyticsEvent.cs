using System.Globalization;
using MessagePack;

namespace LiveOps;

/// <summary>Something that happened in the game, cut to what the backend takes.</summary>
[MessagePackObject]
public sealed record AnalyticsEvent(
    [property: Key(0)] DateTime Time, [property: Key(1)] string Name, [property: Key(2)] IReadOnlyList<EventParameter> Parameters)
{
    public const int MaxNameLength = 64, MaxTextLength = 200, MaxParameters = 25;

    [IgnoreMember]
    public bool IsClean => IsName(Name) && Parameters is { Count: <= MaxParameters }
        && Parameters.All(item => item is not null && IsName(item.Name) && !(item.Text?.Length > MaxTextLength) && double.IsFinite(item.Number));

    /// <summary>What has no value is left out, and of two with one name the first counts.</summary>
    public static AnalyticsEvent Clean(DateTime time, string name, IEnumerable<KeyValuePair<string, object?>> parameters) => new(
        time, CleanName(name),
        [.. parameters.Select(item => Clean(CleanName(item.Key), item.Value)).OfType<EventParameter>().DistinctBy(item => item.Name).Take(MaxParameters)]);

    static EventParameter? Clean(string name, object? value) => value switch
    {
        null => null,
        bool flag => new(name, null, flag ? 1 : 0),
        // By its digits, or a tenth would arrive as 0.10000000149.
        float number => Clean(name, double.Parse(number.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture)),
        double number => double.IsFinite(number) ? new(name, null, number) : null,
        int or long => new(name, null, Convert.ToDouble(value)),
        _ => new(name, string.Concat($"{value}".Take(MaxTextLength)), 0),
    };

    static string CleanName(string name) => name.Length == 0 ? "_" : string.Concat(name.Take(MaxNameLength).Select(letter => IsOfName(letter) ? letter : '_'));

    static bool IsName(string? name) => name is { Length: > 0 and <= MaxNameLength } && name.All(IsOfName);

    static bool IsOfName(char letter) => char.IsAsciiLetterOrDigit(letter) || letter == '_';
}

/// <summary>A text, or a number where there is no text.</summary>
[MessagePackObject]
public sealed record EventParameter([property: Key(0)] string Name, [property: Key(1)] string? Text, [property: Key(2)] double Number);
