namespace Engine;

partial class TextLayout
{
    /// <summary>Allows for rounding errors in sums of widths, so that a text fits a box of exactly its preferred width.</summary>
    const float Tolerance = 1.0005f;

    /// <summary>The least line height for the scripts of India, whose letters carry marks above and below.</summary>
    const float MarkedLine = 1.08f;

    /// <summary>The largest size at which the text fits its box, always starting from the style's own.</summary>
    float Fit()
    {
        var width = Style.Wrap ? Box.X : float.PositiveInfinity;
        if (Style.SmallestSize is not { } smallest || Fits(1))
        {
            BreakEvenly(width);
            return Style.Size;
        }

        var (low, high) = (Math.Min(1, smallest / Style.Size), 1f);
        for (var i = 0; i < 9; i++)
        {
            var middle = (low + high) / 2;
            (low, high) = Fits(middle) ? (middle, high) : (low, middle);
        }
        BreakEvenly(width / low);
        return Style.Size * low;
    }

    /// <summary>Centred lines are made as short as their number allows, so that no last word stands alone. Others only change where one would.</summary>
    void BreakEvenly(float width)
    {
        Break(width);
        var count = _lines.Count;
        if (count < 2 || !float.IsFinite(width))
            return;
        if (Style.Align != TextAlign.Center)
        {
            if (EndsInOrphan(width))
                JoinOrphan(width);
            return;
        }
        var (low, high) = (width / 2, width);
        for (var i = 0; i < 6; i++)
        {
            var middle = (low + high) / 2;
            var isSound = Break(middle) <= middle * Tolerance && _lines.Count == count && !SplitsWord();
            (low, high) = isSound ? (low, middle) : (middle, high);
        }
        Break(high);
    }

    /// <summary>Whether the last line is a single short word. A line that the text itself begins doesn't count, nor a sentence of one word.</summary>
    bool EndsInOrphan(float width)
    {
        var last = _lines[^1];
        if (last.Width > width / 2 || last.First == 0 || _pieces[last.First - 1].Kind == TextPieceKind.NewLine || FollowsPause(last.First))
            return false;
        for (var i = last.First; i < last.End; i++)
            if (_pieces[i].Kind == TextPieceKind.Blank)
                return false;
        return true;
    }

    /// <summary>Brings the rest of its sentence to the last word if there is room, or else one more word.</summary>
    void JoinOrphan(float width)
    {
        var (before, end, count) = (_lines[^2], _lines[^1].First, _lines.Count);
        var (sentence, word) = (0, 0);
        for (var i = before.First + 1; i < end; i++)
            if (_pieces[i].Break == TextBreak.Allowed)
            {
                // Only a first line may be as short as in "Motel: hire a worker".
                if (FollowsPause(i) && (before.First == 0 || word > 0))
                    sentence = i;
                word = i;
            }
        if (!(BreaksBefore(sentence) || BreaksBefore(word) && _lines[^1].Width <= before.Width))
            Break(width);

        bool BreaksBefore(int start)
        {
            if (start == 0)
                return false;
            var piece = _pieces[start];
            _pieces[start] = piece with { Break = TextBreak.Always };
            Break(width);
            _pieces[start] = piece;
            return _lines.Count == count;
        }
    }

    /// <summary>Whether a reader pauses before a piece. After "Mr." and "3." he doesn't.</summary>
    bool FollowsPause(int piece) => _styled.Characters[.._pieces[piece].Start].TrimEnd() switch
    {
        [.., var a, var b, var c, '.'] => char.IsLetter(a) && char.IsLetter(b) && char.IsLetter(c),
        [.., var end] => ":!?…。：！？।、，を".Contains(end),
        _ => false,
    };

    bool SplitsWord()
    {
        foreach (var line in _lines)
            if (line.End < _pieces.Count && _pieces[line.End].Break == TextBreak.Emergency)
                return true;
        return false;
    }

    bool Fits(float scale)
    {
        var widest = Break(Style.Wrap ? Box.X / scale : float.PositiveInfinity);
        return widest * scale <= Box.X * Tolerance && Height() * scale <= Box.Y * Tolerance;
    }

    /// <summary>Breaks the text into lines no longer than the width, at the style's own size, and answers with the longest.</summary>
    float Break(float width)
    {
        _lines.Clear();
        var widest = 0f;
        for (var start = 0; start < _pieces.Count;)
        {
            var line = NextLine(start, width * Tolerance);
            _lines.Add(line);
            widest = Math.Max(widest, line.Width);
            start = line.End;
        }
        // A line break at the very end begins an empty line.
        if (_pieces.Count == 0 || _pieces[^1].Kind == TextPieceKind.NewLine)
            _lines.Add(Measured(_pieces.Count, _pieces.Count, 0));
        return widest;
    }

    TextLine NextLine(int start, float width)
    {
        var (total, filled) = (0f, 0f);
        var (end, endWidth) = (-1, 0f);
        var (emergency, emergencyWidth) = (-1, 0f);
        for (var i = start; i < _pieces.Count; i++)
        {
            var piece = _pieces[i];
            if (i > start && piece.Break == TextBreak.Always)
                return Measured(start, i, filled);
            if (i > start && piece.Break == TextBreak.Allowed)
                (end, endWidth) = (i, filled);
            if (i > start && piece.Break == TextBreak.Emergency)
            {
                var hyphen = _pieces[i - 1] is { Kind: TextPieceKind.Hyphen } last ? last.Width : 0;
                if (emergency < 0 || filled + hyphen <= width)
                    (emergency, emergencyWidth) = (i, filled + hyphen);
            }
            if (piece.Kind == TextPieceKind.Hyphen)
                continue;

            total += piece.Width;
            if (piece.Kind is TextPieceKind.Blank or TextPieceKind.NewLine)
                continue;
            filled = total;
            if (filled <= width)
                continue;
            if (end > 0)
                return Measured(start, end, endWidth);
            if (emergency > 0)
                return Measured(start, emergency, emergencyWidth);
        }
        return Measured(start, _pieces.Count, filled);
    }

    TextLine Measured(int first, int end, float width)
    {
        var (size, height) = (0f, 0f);
        for (var i = first; i < end; i++)
        {
            var run = _styled.Runs[_pieces[i].Run];
            if (_pieces[i].Kind == TextPieceKind.Blank)
                continue;
            size = Math.Max(size, run.Size);
            var isMarked = _styled.Characters[_pieces[i].Start] is >= '\u0900' and < '\u0E00';
            height = Math.Max(height, run.Size * (isMarked ? Math.Max(run.LineHeight, MarkedLine) : run.LineHeight));
        }
        return size > 0 ? new(first, end, width, size, height) : new(first, end, width, 1, Style.LineHeight);
    }

    /// <summary>From the top of the first line's letters to the bottom of the last line's, at the style's own size.</summary>
    float Height()
    {
        var face = Style.Font.Face;
        var height = _lines[0].Size * face.Ascent + _lines[^1].Size * face.Descent;
        for (var i = 1; i < _lines.Count; i++)
            height += _lines[i].Height * face.LineHeight;
        return height * Style.Size;
    }
}
