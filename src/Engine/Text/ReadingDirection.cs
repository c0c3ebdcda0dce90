namespace Engine;

/// <summary>
/// Finds which characters of a paragraph run from right to left. Levels count the changes of direction: even ones read to the
/// right, odd ones to the left.
/// </summary>
static class ReadingDirection
{
    enum Kind : byte
    {
        Neutral,
        Right,
        Left,
        Digit,
    }

    /// <summary>Most texts read to the right altogether.</summary>
    public static bool IsNeeded(ReadOnlySpan<char> text) =>
        text.ContainsAnyInRange('\u0590', '\u08FF') || text.ContainsAnyInRange('\uFB1D', '\uFEFF');

    public static void Find(ReadOnlySpan<char> text, Span<byte> levels)
    {
        var kinds = new Kind[text.Length];
        for (var i = 0; i < text.Length; i++)
            kinds[i] = KindOf(text[i]);
        JoinNumbers(text, kinds);

        var first = Array.Find(kinds, kind => kind is Kind.Right or Kind.Left);
        JoinNeutrals(kinds, first);

        var around = first;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Digit)
                around = kinds[i];
            levels[i] = (byte)(kinds[i] == Kind.Left ? 1 : first == Kind.Left || around == Kind.Left ? 2 : 0);
        }
    }

    /// <summary>What stands between two words of one direction follows them, everything else follows the paragraph.</summary>
    static void JoinNeutrals(Kind[] kinds, Kind first)
    {
        var before = first;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Neutral)
            {
                before = kinds[i] == Kind.Digit ? before : kinds[i];
                continue;
            }
            var end = i + 1;
            while (end < kinds.Length && kinds[end] == Kind.Neutral)
                end++;
            var after = end == kinds.Length ? first : kinds[end] == Kind.Digit ? before : kinds[end];
            kinds.AsSpan(i, end - i).Fill(before == after ? before : first);
            i = end - 1;
        }
    }

    /// <summary>Signs within and around a number belong to it: 1,250.5 and +20% stay whole.</summary>
    static void JoinNumbers(ReadOnlySpan<char> text, Kind[] kinds)
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Neutral)
                continue;
            var afterDigit = i > 0 && kinds[i - 1] == Kind.Digit;
            var beforeDigit = i + 1 < kinds.Length && kinds[i + 1] == Kind.Digit;
            if (text[i] is '.' or ',' or ':' or '/' ? afterDigit && beforeDigit : text[i] is '+' or '-' or '%' or '$' or '€' && (afterDigit || beforeDigit))
                kinds[i] = Kind.Digit;
        }
    }

    static Kind KindOf(char character) => character switch
    {
        (>= '0' and <= '9') or (>= '\u0660' and <= '\u0669') or (>= '\u06F0' and <= '\u06F9') => Kind.Digit,
        (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFDFF') or (>= '\uFE70' and <= '\uFEFE') => Kind.Left,
        _ when char.IsLetter(character) || char.IsSurrogate(character) => Kind.Right,
        _ => Kind.Neutral,
    };
}
