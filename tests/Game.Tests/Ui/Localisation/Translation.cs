using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>The texts of one feature in another language, beside the English ones.</summary>
static partial class Translation
{
    /// <summary>Places for values, tags and line breaks, which a translation keeps.</summary>
    [GeneratedRegex(@"\{\d[^}]*\}|<[^>]+>|\n")]
    private static partial Regex Kept { get; }

    public static IEnumerable<string> Faults(string language, IReadOnlyDictionary<string, string> english, IReadOnlyDictionary<string, string> translated)
    {
        foreach (var key in english.Keys.SelectMany(key => Needed(language, english, key)))
            if (string.IsNullOrWhiteSpace(translated.GetValueOrDefault(key)))
                yield return $"{key} is missing";
        foreach (var (key, text) in translated.Where(text => !string.IsNullOrWhiteSpace(text.Value)))
        {
            var form = Plurals.Needed(language).Append(Plurals.One).FirstOrDefault(form => key.EndsWith(form) && Counts(english, key[..^form.Length]));
            var plain = form is null ? key : key[..^form.Length];
            if (!english.TryGetValue(plain, out var original))
                yield return $"{key} is unknown";
            else if (Marks(original) is var marks && Marks(text) is var kept && !kept.SequenceEqual(marks) && !(IsAlone(language, form) && kept.SequenceEqual(marks.Where(mark => mark != "{0}"))))
                yield return $"{key} has [{string.Join(' ', kept)}] for [{string.Join(' ', marks)}]";
        }
    }

    static bool Counts(IReadOnlyDictionary<string, string> english, string key) => english.ContainsKey(key + Plurals.One);

    static IEnumerable<string> Needed(string language, IReadOnlyDictionary<string, string> english, string key) =>
        Counts(english, key) ? Plurals.Needed(language).Prepend("").Select(form => key + form)
        : key.EndsWith(Plurals.One) && english.ContainsKey(key[..^Plurals.One.Length]) ? []
        : [key];

    /// <summary>"Open a chest" needs no number, unless the same form also serves 21 chests.</summary>
    static bool IsAlone(string language, string? form) => form == Plurals.One && Plurals.FormFor(language, 21) != form;

    static string[] Marks(string text) => [.. Kept.Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal)];
}
