using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Cuts a styled text into pieces and shapes them.</summary>
sealed class TextPieces
{
    const string NeverFirst = "”、。，．！？：；…—～·）」』】》〉〕〗］｝ーゝ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";
    const string NeverLast = "“（「『【《〈〔〖［｛";

    const char SoftHyphen = '\u00AD';

    readonly List<TextPiece> _pieces = [];
    readonly HashSet<int> _wordStarts = [];
    byte[] _levels = [];

    public List<TextPiece> Cut(StyledText text, TextStyle style)
    {
        _pieces.Clear();
        var characters = text.Characters;
        FindDirections(characters);
        FindAsianWords(characters, style);

        var run = 0;
        for (var start = 0; start < characters.Length;)
        {
            while (run + 1 < text.Runs.Count && text.Runs[run + 1].Start <= start)
                run++;
            var look = text.Runs[run];
            var rest = characters[start..(run + 1 < text.Runs.Count ? text.Runs[run + 1].Start : characters.Length)];
            var (kind, face) = Read(rest, look.Font, out var length);
            if (kind is TextPieceKind.Word or TextPieceKind.Blank)
                while (length < rest.Length && LevelAt(start + length) == LevelAt(start) && !IsJoint(characters, start + length)
                    && Read(rest[length..], look.Font, out var more) is var next && next.Kind == kind
                    && (next.Face == face || IsMark(rest[length])))
                    length += more;

            var canBreak = BreakBefore(kind, characters, start);
            Add(kind, rest[..length], start, run, look, face, style.Size, canBreak);
            start += length;
        }
        return _pieces;
    }

    void Add(TextPieceKind kind, ReadOnlySpan<char> word, int start, int run, TextRun look, FontFace face, float size, TextBreak canBreak)
    {
        var level = LevelAt(start);
        var shaped = kind == TextPieceKind.NewLine ? null : face.Shape(kind == TextPieceKind.Hyphen ? "-" : word, level % 2 == 1);
        var width = shaped is null ? 0 : shaped.Width * look.Size + shaped.Glyphs.Length * look.Spacing;
        if (start == look.Start)
            width += look.Lead;
        _pieces.Add(new(kind, start, run, face, shaped, width * size, canBreak, level));
    }

    TextBreak BreakBefore(TextPieceKind kind, ReadOnlySpan<char> text, int start) => _pieces.Count == 0 ? TextBreak.Never
        : _pieces[^1].Kind == TextPieceKind.NewLine ? TextBreak.Always
        : kind is TextPieceKind.Blank or TextPieceKind.NewLine ? TextBreak.Never
        : _pieces[^1].Kind == TextPieceKind.Blank || _wordStarts.Contains(start) ? TextBreak.Allowed
        : IsJoint(text, start) ? TextBreak.Emergency
        : kind == TextPieceKind.Ideograph && !NeverFirst.Contains(text[start]) && !NeverLast.Contains(text[start - 1]) ? TextBreak.Emergency
        : TextBreak.Never;

    static (TextPieceKind Kind, FontFace Face) Read(ReadOnlySpan<char> text, Font font, out int length)
    {
        Rune.DecodeFromUtf16(text, out var rune, out length);
        return rune.Value switch
        {
            '\n' => (TextPieceKind.NewLine, font.Face),
            ' ' or '\t' => (TextPieceKind.Blank, font.Face),
            SoftHyphen => (TextPieceKind.Hyphen, font.Face),
            < 0x2E80 => (TextPieceKind.Word, font.FaceFor(rune.Value)),
            (>= 0x2E80 and < 0xA000) or (>= 0xF900 and < 0xFB00) or (>= 0xFF00 and < 0xFFF0) or >= 0x20000 =>
                (TextPieceKind.Ideograph, font.FaceFor(rune.Value)),
            _ => (TextPieceKind.Word, font.FaceFor(rune.Value)),
        };
    }

    /// <summary>A word that is too long for a line is broken after a hyphen, or after a soft hyphen, which is only seen there.</summary>
    static bool IsJoint(ReadOnlySpan<char> text, int start) => start > 1
        && (text[start - 1] == SoftHyphen || (text[start - 1] == '-' && char.IsLetter(text[start - 2]) && char.IsLetter(text[start])));

    /// <summary>Accents and joiners are set with the letter they change.</summary>
    public static bool IsMark(char character) => character >= 0x300 && CharUnicodeInfo.GetUnicodeCategory(character)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format;

    byte LevelAt(int character) => _levels.Length > 0 ? _levels[character] : (byte)0;

    void FindDirections(ReadOnlySpan<char> characters)
    {
        _levels = [];
        if (!ReadingDirection.IsNeeded(characters))
            return;
        _levels = new byte[characters.Length];
        for (var start = 0; start < characters.Length;)
        {
            var line = characters[start..];
            if (line.IndexOf('\n') is var end and >= 0)
                line = line[..(end + 1)];
            ReadingDirection.Find(line, _levels.AsSpan(start));
            start += line.Length;
        }
    }

    void FindAsianWords(ReadOnlySpan<char> characters, TextStyle style)
    {
        _wordStarts.Clear();
        if (!style.Wrap || !characters.ContainsAnyInRange('\u2E80', '\u9FFF'))
            return;
        var text = characters.ToString();
        var start = 0;
        foreach (var word in characters.ContainsAnyInRange('\u3040', '\u30FF') || Font.Language.StartsWith("ja")
            ? AsianLanguagesWrapper.SplitJapanese(text)
            : AsianLanguagesWrapper.SplitChinese(text))
        {
            // A number stays on one line with the word that it counts.
            if (start == 0 || !char.IsDigit(text[start - 1]))
                _wordStarts.Add(start);
            start += word.Length;
        }
    }
}
