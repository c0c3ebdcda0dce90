using System.Numerics;

namespace Engine;

partial class TextLayout
{
    readonly List<int> _order = [];

    void Place()
    {
        _glyphs.Clear();
        var face = Style.Font.Face;
        var height = Height() * FontSize / Style.Size;
        var width = 0f;
        var baseline = FirstBaseline(height);
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            if (i > 0)
                baseline += line.Height * face.LineHeight * FontSize;
            var lineWidth = line.Width * FontSize / Style.Size;
            width = Math.Max(width, lineWidth);
            PlaceLine(i, new(LineStart(lineWidth), baseline));
        }
        Size = new(width, height);
    }

    float LineStart(float width) => Style.Align switch
    {
        _ when !float.IsFinite(Box.X) => 0,
        TextAlign.Left => 0,
        TextAlign.Right => Box.X - width,
        _ => (Box.X - width) / 2,
    };

    float FirstBaseline(float height)
    {
        var face = Style.Font.Face;
        var ascent = _lines[0].Size * face.Ascent * FontSize;
        if (!float.IsFinite(Box.Y))
            return ascent;
        var capitals = _lines[0].Size * face.CapHeight * FontSize;
        return Style.Anchor switch
        {
            TextAnchor.Top => ascent,
            TextAnchor.Bottom => Box.Y - height + ascent,
            TextAnchor.Middle => (Box.Y - height) / 2 + ascent,
            _ => (Box.Y - (height - ascent - _lines[^1].Size * face.Descent * FontSize + capitals)) / 2 + capitals,
        };
    }

    void PlaceLine(int index, Vector2 pen)
    {
        Order(_lines[index]);
        foreach (var i in _order)
        {
            var piece = _pieces[i];
            var run = _styled.Runs[piece.Run];
            var size = run.Size * FontSize;
            if (piece.Start == run.Start)
                pen.X += run.Lead * FontSize;
            var origin = pen - new Vector2(0, run.Raise * FontSize);
            foreach (var glyph in piece.Word?.Glyphs ?? [])
            {
                var advance = glyph.Advance * size + run.Spacing * FontSize;
                _glyphs.Add(new(piece.Face, glyph.Id, piece.Run, piece.Start + glyph.Character, index, origin + glyph.Offset * size, size));
                origin.X += advance;
                pen.X += advance;
            }
        }
    }

    /// <summary>Puts the pieces of a line in their order from left to right, which differs from that of reading in scripts that run to the left.</summary>
    void Order(TextLine line)
    {
        _order.Clear();
        var highest = 0;
        var end = line.End;
        // Blanks at the end of a line take no room, or a centred line would stand off centre.
        while (end > line.First && _pieces[end - 1].Kind is TextPieceKind.Blank or TextPieceKind.NewLine)
            end--;
        for (var i = line.First; i < end; i++)
        {
            if (_pieces[i].Kind == TextPieceKind.Hyphen && i + 1 < end)
                continue;
            _order.Add(i);
            highest = Math.Max(highest, _pieces[i].Level);
        }
        for (var level = highest; level > 0; level--)
            for (var i = 0; i < _order.Count; i++)
            {
                var run = i;
                while (run < _order.Count && _pieces[_order[run]].Level >= level)
                    run++;
                if (run > i)
                    _order.Reverse(i, run - i);
                i = run;
            }
    }
}
