using SkiaSharp;
using static Art.Shape;
using static Art.SignPainter;

namespace Art;

partial class FacePainter
{
    const float EyeX = .188f, EyeY = .012f, EyeWidth = .08f, EyeHeight = .108f;

    static readonly SKPath EyeShape =
        Path($"M {-EyeWidth} 0 C {-EyeWidth} {-EyeHeight * 1.3f} {EyeWidth} {-EyeHeight * 1.3f} {EyeWidth} 0 C {EyeWidth} {EyeHeight * 1.25f} {-EyeWidth} {EyeHeight * 1.25f} {-EyeWidth} 0 Z");

    /// <summary>One eye around its middle; the nose is on the side away from it.</summary>
    void Eye(SKCanvas canvas, FaceForm form, int side)
    {
        var lid = Math.Clamp(form[FaceFeature.Lids], 0, 1);
        var lidEdge = -EyeHeight + lid * EyeHeight * 2;

        if (_look.EyeShadow is { } shadow)
            Fill(canvas, Path($"M {-EyeWidth * 1.12f} .02 C {-EyeWidth * 1.3f} {-EyeHeight * 1.72f} {EyeWidth * 1.3f} {-EyeHeight * 1.72f} {EyeWidth * 1.12f} .02 Z"), shadow.WithAlpha(.85f));
        canvas.Save();
        canvas.Scale(1.1f, 1.06f);
        Fill(canvas, new SKPath(EyeShape), Color.Lerp(_skin, _line, .3f * (1 - lid)));
        canvas.Restore();

        canvas.Save();
        canvas.ClipPath(EyeShape, SKClipOperation.Intersect, true);
        canvas.Clear(SKColors.White);
        Iris(canvas, form[FaceFeature.GazeX] - side * .01f, form[FaceFeature.GazeY], form[FaceFeature.Stars], form[FaceFeature.Hearts]);
        Fill(canvas, Box(-.12f, -.14f, .24f, .075f), Color.Hex(0x3A4A80, .24f));
        var slant = side * form[FaceFeature.LidSlant];
        Fill(canvas, Path($"M -.12 -.2 H .12 V {lidEdge - slant} Q 0 {lidEdge - .022f} -.12 {lidEdge + slant} Z"), _look.EyeShadow ?? Color.Lerp(_skin, _line, .14f));
        canvas.Restore();

        var lash = Math.Max(-EyeHeight * .98f, lidEdge - .016f);
        var ink = Color.Lerp(_line, Color.Hex(0x1A1020), .6f);
        Line(canvas,
            $"M {-EyeWidth * 1.02f} {lash * .28f + .002f} C {-EyeWidth * .8f} {lash * 1.25f} {EyeWidth * .8f} {lash * 1.25f} {EyeWidth * 1.02f} {lash * .28f + .002f}",
            .022f, ink);
        if (_look.Feminine)
            Line(canvas,
                $"""
                M {side * EyeWidth * .95f} {lash * .45f} L {side * (EyeWidth + .04f)} {lash * .45f - .036f}
                M {side * EyeWidth * .68f} {lash * .8f} L {side * (EyeWidth + .012f)} {lash * .8f - .042f}
                """,
                .017f, ink);
    }

    /// <summary>Dark above, coloured below, with a large light and a small one.</summary>
    void Iris(SKCanvas canvas, float x, float y, float stars, float hearts)
    {
        if (hearts > 0)
        {
            var size = .0036f * hearts;
            canvas.Save();
            canvas.Translate(0, .004f);
            canvas.Scale(size);
            Fill(canvas, Path("M0 25 C-12 15 -24 5 -21 -9 C-19 -21 -4 -23 0 -11 C4 -23 19 -21 21 -9 C24 5 12 15 0 25 Z"), Color.Hex(0xFF2E5C));
            Fill(canvas, Oval(-10, -10, 4.6f, 5.4f), Color.Hex(0xFFC4D2));
            canvas.Restore();
            return;
        }
        var color = _look.Eyes;
        using (var shade = SKShader.CreateLinearGradient(new(0, -.08f + y), new(0, .095f + y),
            [Ink(Dark(color, .22f)), Ink(Dark(color, .42f)), Ink(Dark(color, 1.25f))], [0, .5f, 1], SKShaderTileMode.Clamp))
        {
            _paint.Shader = shade;
            Fill(canvas, Oval(x, y + .006f, .062f, .086f), Color.White);
            _paint.Shader = null;
        }
        if (stars > 0)
        {
            Fill(canvas, Star(x, y + .006f, .07f * stars, .035f * stars, .006f), Color.Hex(0xFFD93A));
            return;
        }
        Fill(canvas, Oval(x, y, .036f, .052f), Color.Hex(0x140E1C));
        Fill(canvas, Oval(x - .022f, y - .034f, .02f, .025f), Color.White);
        Fill(canvas, Oval(x + .024f, y + .036f, .011f, .014f), Color.White.WithAlpha(.67f));
    }
}
