using System.Text.RegularExpressions;

namespace Game;

/// <summary>Names that the translators have left as they are, such as "Dottie". Capitals treat them differently in Turkish, where "dizi" becomes "DİZİ".</summary>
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

    /// <summary>With an i in it, since all other letters are the same.</summary>
    [GeneratedRegex(@"\b\p{Lu}\p{L}*i\p{L}*")]
    private static partial Regex Name { get; }
}
