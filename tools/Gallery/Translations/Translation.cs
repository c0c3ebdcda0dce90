using System.Text.RegularExpressions;

namespace Gallery;

/// <summary>Compares the texts of one feature in another language with the English ones.</summary>
static partial class Translation
{
    /// <summary>Places for values, tags and line breaks, which a translation keeps.</summary>
    [GeneratedRegex(@"\{\d[^}]*\}|<[^>]+>|\n")]
    private static partial Regex Kept { get; }

    /// <summary>The keys that still need a text, with those of the forms that the language has for numbers.</summary>
    public static IEnumerable<string> Missing(string language, IReadOnlyDictionary<string, string> english, IReadOnlyDictionary<string, string> translated) =>
        from key in english.Keys
        from needed in Needed(language, english, key)
        where string.IsNullOrWhiteSpace(translated.GetValueOrDefault(needed))
        select needed;

    /// <summary>The English text from which a text is translated, also for forms that English doesn't have.</summary>
    public static string? Original(string language, IReadOnlyDictionary<string, string> english, string key) =>
        english.GetValueOrDefault(FormOf(language, english, key) is { } form ? key[..^form.Length] : key);

    /// <summary>What is wrong in the translations that exist.</summary>
    public static IEnumerable<string> Faults(string language, IReadOnlyDictionary<string, string> english, IReadOnlyDictionary<string, string> translated)
    {
        foreach (var (key, text) in translated.Where(text => !string.IsNullOrWhiteSpace(text.Value)))
            if (Original(language, english, key) is not { } original)
                yield return $"{key} is unknown";
            else if (Marks(original) is var marks && Marks(text) is var kept && !kept.SequenceEqual(marks)
                && !(IsAlone(language, FormOf(language, english, key)) && kept.SequenceEqual(marks.Where(mark => mark != "{0}"))))
                yield return $"{key} has [{string.Join(' ', kept)}] for [{string.Join(' ', marks)}]";
    }

    static string? FormOf(string language, IReadOnlyDictionary<string, string> english, string key) =>
        Plurals.Needed(language).Append(Plurals.One).FirstOrDefault(form => key.EndsWith(form) && Counts(english, key[..^form.Length]));

    static bool Counts(IReadOnlyDictionary<string, string> english, string key) => english.ContainsKey(key + Plurals.One);

    static IEnumerable<string> Needed(string language, IReadOnlyDictionary<string, string> english, string key) =>
        Counts(english, key) ? Plurals.Needed(language).Prepend("").Select(form => key + form)
        : key.EndsWith(Plurals.One) && english.ContainsKey(key[..^Plurals.One.Length]) ? []
        : [key];

    /// <summary>Whether a form serves a single number. "Open a chest" may leave out the number, unless the same form also serves 21 chests.</summary>
    static bool IsAlone(string language, string? form) => form == Plurals.One && Plurals.FormFor(language, 21) != form;

    static string[] Marks(string text) => [.. Kept.Matches(text).Select(match => match.Value.Replace("\n", "\\n")).Order(StringComparer.Ordinal)];
}
