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

    [GeneratedRegex("""([“〈《「『｢（(\[【〔〚〖〘❮❬❪❨(<{❲❰｛❴])""")]
    private static partial Regex BracketsBeginRegex { get; }

    [GeneratedRegex("""([”〉》」』｣)）\]】〕〗〙〛}>\)❩❫❭❯❱❳❵｝])""")]
    private static partial Regex BracketsEndRegex { get; }

    [GeneratedRegex("""([，、。！！？：；…—～·\.\,\!\?\;\%]+)""")]
    private static partial Regex PunctuationStartProhibitedRegex { get; }

    [GeneratedRegex("""([a-zA-Z0-9]+|[一-龥])""")]
    private static partial Regex ChineseAtomsRegex { get; }

    public static string WrapJapanese(string text, int maxLineLength) => LinesToSB(maxLineLength, SplitJapanese(text));

    public static string WrapChinese(string text, int maxLineLength) => LinesToSB(maxLineLength, SplitChinese(text));

    /// <summary>The pieces of a Japanese text that must not be torn apart.</summary>
    public static List<string> SplitJapanese(string text)
    {
        var (pieces, start, last) = (new List<string>(), 0, -1);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '<' && text.IndexOf('>', i) is var end and >= 0)
            {
                i = end;
                continue;
            }
            if (last >= 0 && JapaneseWords.BeginAt(text, i, last))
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

    /// <summary>The pieces of a Chinese text that must not be torn apart.</summary>
    public static List<string> SplitChinese(string text)
    {
        var entries = new Entries();
        foreach (var piece in Split(text, BracketsBeginRegex, BracketsEndRegex, PunctuationStartProhibitedRegex, ChineseAtomsRegex))
        {
            if (entries.AddTagOrBracket(piece))
                continue;
            var word = entries.TakeBracket(piece);
            if (entries.Count > 0 && PunctuationStartProhibitedRegex.IsMatch(piece))
                entries.Append(word);
            else
                entries.Add(word);
        }
        return entries.Finish();
    }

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

    public static bool IsTag(string piece) => piece.StartsWith('<') && piece.EndsWith('>');

    static IEnumerable<string> Split(string text, params IEnumerable<Regex> patterns)
    {
        IEnumerable<string> pieces = TagsRegex.Split(text);
        foreach (var pattern in patterns)
            pieces = pieces.SelectMany(piece => IsTag(piece) ? [piece] : pattern.Split(piece));
        return pieces.Where(piece => piece.Length > 0);
    }

    /// <summary>The pieces found so far, and an opening bracket that waits for its first word.</summary>
    sealed class Entries
    {
        readonly List<string> _entries = [];
        string _held = "";

        public int Count => _entries.Count;

        public bool AddTagOrBracket(string piece)
        {
            if (IsTag(piece))
            {
                // A tag inside the bracket stays inside.
                if (_held.Length > 0)
                    _held += piece;
                else
                    _entries.Add(piece);
            }
            else if (BracketsBeginRegex.IsMatch(piece))
                _held += piece;
            else if (BracketsEndRegex.IsMatch(piece))
            {
                if (_held.Length > 0)
                    Add(TakeBracket(piece));
                else
                    Append(piece);
            }
            else
                return false;
            return true;
        }

        public string TakeBracket(string piece)
        {
            if (_held.Length == 0)
                return piece;
            piece = _held + piece;
            _held = "";
            return piece;
        }

        public void Append(string piece)
        {
            if (_entries.Count > 0)
                _entries[^1] += piece;
            else
                _entries.Add(piece);
        }

        public void Add(string piece) => _entries.Add(piece);

        public List<string> Finish()
        {
            if (_held.Length > 0)
                _entries.Add(_held);
            return _entries;
        }
    }
}
