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

    [GeneratedRegex("""(でなければ|について|かしら|くらい|けれど|なのか|ばかり|ながら|ことよ|こそ|こと|さえ|しか|した|たり|だけ|だに|だの|つつ|ても|てよ|でも|とも|から|など|なり|ので|のに|ほど|まで|もの|やら|より|って|で|と|な|に|ね|の|も|は|ば|へ|や|わ|を|か|が|さ|し|ぞ|て)""")]
    private static partial Regex JoshiRegex { get; }

    [GeneratedRegex("""(\&nbsp;|[a-zA-Z0-9]+\.[a-z]{2,}|[一-龠々〆ヵヶゝ]+|[ぁ-んゝ]+|[ァ-ヴー]+|[a-zA-Z0-9]+|[ａ-ｚＡ-Ｚ０-９]+)""")]
    private static partial Regex KeywordsRegex { get; }

    [GeneratedRegex("""([\.\,。、！\!？\?]+)$""")]
    private static partial Regex PeriodsRegex { get; }

    [GeneratedRegex("""[ぁ-んゝ]+""")]
    private static partial Regex HiraganaRegex { get; }

    [GeneratedRegex("""([，、。！！？：；…—～·\.\,\!\?\;\%]+)""")]
    private static partial Regex PunctuationStartProhibitedRegex { get; }

    [GeneratedRegex("""([a-zA-Z0-9]+|[一-龥])""")]
    private static partial Regex ChineseAtomsRegex { get; }

    public static string WrapJapanese(string text, int maxLineLength) => LinesToSB(maxLineLength, SplitJapanese(text));

    public static string WrapChinese(string text, int maxLineLength) => LinesToSB(maxLineLength, SplitChinese(text));

    /// <summary>The pieces of a Japanese text that must not be torn apart.</summary>
    public static List<string> SplitJapanese(string text)
    {
        var entries = new Entries();
        foreach (var piece in Split(text, KeywordsRegex, JoshiRegex, BracketsBeginRegex, BracketsEndRegex))
        {
            if (entries.AddTagOrBracket(piece))
                continue;
            var attaches = PeriodsRegex.IsMatch(piece) || JoshiRegex.IsMatch(piece);
            var word = entries.TakeBracket(piece);
            if (entries.Count > 0 && attaches && entries.Last == Kind.None)
                entries.Append(word, Kind.Keyword);
            else if ((entries.Count > 1 && attaches) || (entries.Last == Kind.Keyword && HiraganaRegex.IsMatch(word)))
                entries.Append(word, Kind.None);
            else
                entries.Add(word, Kind.Keyword);
        }
        return entries.Finish();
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
                entries.Append(word, Kind.Keyword);
            else
                entries.Add(word, Kind.Keyword);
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

    enum Kind
    {
        None,
        BracketBegin,
        BracketEnd,
        Keyword,
    }

    /// <summary>The pieces found so far, and an opening bracket that waits for its first word.</summary>
    sealed class Entries
    {
        readonly List<string> _entries = [];
        string _held = "";

        public int Count => _entries.Count;
        public Kind Last { get; private set; }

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
            {
                _held += piece;
                Last = Kind.BracketBegin;
            }
            else if (BracketsEndRegex.IsMatch(piece))
            {
                if (_held.Length > 0)
                    Add(TakeBracket(piece), Kind.BracketEnd);
                else
                    Append(piece, Kind.BracketEnd);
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
            Last = Kind.None;
            return piece;
        }

        public void Append(string piece, Kind kind)
        {
            if (_entries.Count > 0)
                _entries[^1] += piece;
            else
                _entries.Add(piece);
            Last = kind;
        }

        public void Add(string piece, Kind kind)
        {
            _entries.Add(piece);
            Last = kind;
        }

        public List<string> Finish()
        {
            if (_held.Length > 0)
                _entries.Add(_held);
            return _entries;
        }
    }
}
