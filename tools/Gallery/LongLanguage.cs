using System.Text;
using System.Text.RegularExpressions;

namespace Gallery;

/// <summary>
/// English as a translator might stretch it: four tenths longer, with marks above and below. It shows which places are too small for other
/// languages.
/// </summary>
static partial class LongLanguage
{
    public const string Code = "long";

    const double Longer = 1.4;

    [GeneratedRegex(@"<[^>]+>|\{[^}]+\}|%\w")]
    private static partial Regex Untouchable { get; }

    /// <summary>Adds the language to the game.</summary>
    public static void Teach() => Texts.Add(Code, Texts.Of("en").Select(text => KeyValuePair.Create(text.Key, Of(text.Value))));

    internal static string Of(string text)
    {
        var result = new StringBuilder();
        var from = 0;
        foreach (Match match in Untouchable.Matches(text))
        {
            result.Append(Stretch(text[from..match.Index])).Append(match.Value);
            from = match.Index + match.Length;
        }
        return result.Append(Stretch(text[from..])).ToString();
    }

    static string Stretch(string text)
    {
        var result = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
        {
            var letter = Accented(text[i]);
            result.Append(letter);
            while (char.IsLetter(letter) && result.Length < (i + 1) * Longer)
                result.Append(letter);
        }
        return result.ToString();
    }

    static char Accented(char letter) => "aeiouAEIOU".IndexOf(letter) is >= 0 and var vowel ? "ậệịộựẬỆỊỘỰ"[vowel] : letter;
}
