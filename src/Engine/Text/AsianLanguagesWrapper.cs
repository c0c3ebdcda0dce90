using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Breaks lines of Chinese and Japanese, which have no spaces: words keep their particles and punctuation, brackets their
/// first and last words, tags stay whole.
/// </summary>
public static partial class AsianLanguagesWrapper
{
    [GeneratedRegex("""(<[^>]+>)""")]
    private static partial Regex TagsRegex { get; }

    public static string WrapJapanese(string text, int maxLineLength) => LinesToSB(maxLineLength, SplitJapanese(text));

    public static string WrapChinese(string text, int maxLineLength) => LinesToSB(maxLineLength, SplitChinese(text));

    /// <summary>The pieces of a Japanese text that must not be torn apart.</summary>
    public static List<string> SplitJapanese(string text) => Split(text, JapaneseWords.BeginAt);

    /// <summary>The pieces of a Chinese text that must not be torn apart.</summary>
    public static List<string> SplitChinese(string text) => Split(text, ChineseWords.BeginAt);

    /// <summary>Joins pieces to lines shorter than the given length; a longer piece has a line to itself.</summary>
    public static string LinesToSB(int maxLineLength, List<string> pieces)
    {
        var text = new StringBuilder();
        var line = 0;
        for (var i = 0; i < pieces.Count; i++)
        {
            var length = TagsRegex.Replace(pieces[i], "").Length;
            if (length > 0 && i > 0 && line + length >= maxLineLength)
            {
                text.Append('\n');
                line = 0;
            }
            text.Append(pieces[i]);
            line += length;
        }
        return text.ToString();
    }

    /// <param name="beginsAt">Whether a piece may begin at a letter, given the text, the letter and the one before.</param>
    static List<string> Split(string text, Func<string, int, int, bool> beginsAt)
    {
        var (pieces, start, last) = (new List<string>(), 0, -1);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '<' && text.IndexOf('>', i) is var end and >= 0)
            {
                i = end;
                continue;
            }
            if (last >= 0 && beginsAt(text, i, last))
            {
                pieces.Add(text[start..i]);
                start = i;
            }
            last = i;
        }
        if (start < text.Length)
            pieces.Add(text[start..]);
        return pieces;
    }
}
