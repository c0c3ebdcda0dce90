using SkiaSharp;
using static Art.FaceFeature;
using static Art.Shape;

namespace Art;

partial class FacePainter
{
    const float MouthY = .245f;

    /// <summary>How far from the middle the line between the lips is pulled, as a share of its width.</summary>
    const float Round = .5f;

    /// <summary>How far below its middle the corners of a mouth hang that is as sour as can be.</summary>
    const float Sourest = .046f;

    void Mouth(SKCanvas canvas, FaceForm form)
    {
        float width = form[MouthWidth], height = form[MouthOpening], round = Math.Clamp(form[MouthRoundness], 0, 1), tilt = form[MouthTilt];
        float corner = MouthY + form[MouthCorners] * (1 - round), bend = MouthY + form[MouthBend];
        var open = Math.Clamp(height / .06f, 0, 1);
        var sour = Math.Clamp((corner - bend) / Sourest, 0, 1) * (1 - round);
        // A sour mouth opens upwards, so it is moved down, to stay below the nose.
        corner += sour * height * .35f;

        // Two curves from corner to corner: one line when closed, a bowl in a laugh, an arch in anger, an oval in an O.
        var upperX = float.Lerp(width * Round, width * .95f, round);
        var upper = float.Lerp(float.Lerp(bend, corner + height * float.Lerp(.15f, -1, sour), open), corner - height * .62f, round);
        var lowerX = float.Lerp(float.Lerp(width * Round, width * .95f, open), width * .95f, round);
        var lower = float.Lerp(float.Lerp(bend, corner + height * float.Lerp(1.25f, .1f, sour), open), corner + height * .75f, round);
        float left = corner + tilt, right = corner - tilt;

        var lip = _look.Feminine ? Color.Lerp(Color.Hex(0xD8384E), _skin, .25f) : _line;
        if (open < .1f)
        {
            Closed(canvas, width, left, right, bend, lip);
            return;
        }
        using var mouth = Path($"M {-width} {left} C {-upperX} {upper} {upperX} {upper} {width} {right} C {lowerX} {lower} {-lowerX} {lower} {-width} {left} Z");
        Fill(canvas, new SKPath(mouth), Color.Hex(0x5E1222));
        canvas.Save();
        canvas.ClipPath(mouth, SKClipOperation.Intersect, true);
        Fill(canvas, Oval(0, corner + height * (1.02f - .5f * round - .88f * sour), width * .62f, height * .42f), Color.Hex(0xF0606E));
        if (round < .5f)
        {
            float above = corner - .03f - height * sour, edge = corner + height * (.16f - .2f * sour), middle = corner + height * (.52f - 1.2f * sour);
            Fill(canvas, Path($"M {-width} {above} H {width} V {edge} Q 0 {middle} {-width} {edge} Z"), Color.White);
        }
        canvas.Restore();
        Line(canvas, mouth, _look.Feminine ? .02f : .016f, lip);
    }

    void Closed(SKCanvas canvas, float width, float left, float right, float middle, Color lip)
    {
        if (_look.Feminine)
        {
            float inner = width * .82f, above = middle - .02f;
            Fill(canvas, Path($"M {-inner} {left} Q {-inner * .3f} {above - .01f} 0 {above} Q {inner * .3f} {above - .01f} {inner} {right} Q 0 {middle + .075f} {-inner} {left} Z"), lip);
        }
        using var line = Path($"M {-width} {left} C {-width * Round} {middle} {width * Round} {middle} {width} {right}");
        Line(canvas, line, _look.Feminine ? .016f : .021f, _line);
        // Dimples, where the corners point up.
        foreach (var (side, y) in new[] { (-1, left), (1, right) })
            if (y < middle - .06f)
                Line(canvas, $"M {side * (width + .008f)} {y - .02f} Q {side * (width + .026f)} {y} {side * (width + .012f)} {y + .02f}", .013f, _line);
    }
}
