using System.Text.RegularExpressions;

namespace Game;

/// <summary>
/// Names that the Turkish translation has kept, such as "Dottie". Turkish words have other capitals than these names: "dizi" becomes "DİZİ", with dots.
/// </summary>
static partial class ForeignNames
{
    const string Turkish = "tr";

    static readonly Lazy<HashSet<string>> Names = new(() =>
    [
        .. from translated in Texts.Of(Turkish)
           let names = NamesIn(translated.Value).ToArray()
           where names is not [] && Texts.Of("en").ContainsKey(translated.Key)
           from name in names.Intersect(NamesIn(Texts.Of("en")[translated.Key]))
           select name,
    ]);

    public static bool Contains(ReadOnlySpan<char> word) => Texts.Language == Turkish && Names.Value.GetAlternateLookup<ReadOnlySpan<char>>().Contains(word);

    static IEnumerable<string> NamesIn(string text) => Name.Matches(text).Select(name => name.Value);

    /// <summary>Only names with an i, because all other letters have the same capitals in both languages.</summary>
    [GeneratedRegex(@"\b\p{Lu}\p{L}*i\p{L}*")]
    private static partial Regex Name { get; }
}
