using SkiaSharp;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>The corner of the map, under a lens that shows who has signed it.</summary>
    public static readonly Trinket Signature = new("signature", (mesh, decals) =>
    {
        mesh.Extrude([new(-1.3f, -1), new(1.35f, -1), new(1.35f, .95f), new(1, 1.02f), new(.5f, .8f),
            new(.1f, .98f), new(-.4f, .72f), new(-.8f, .86f), new(-1.3f, .6f)], -.04f, 0, 0xF6D49C, .01f, 0xD8A868);
        decals.Paint(mesh, Side.Upright(new(.02f, -.9f, .01f), 2.5f, 1.4f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 250, 140), 0xF6D49C);
            canvas.Line(Shape.Path("M8 16 Q60 4 96 22"), 5, 0xC01E34, 9, 7);
            canvas.Line(Shape.Path("M18 122 Q120 132 236 112"), 3, 0x8A5A2E);
        }, fine: 1.2f);
        const float x = .06f, y = -.12f, radius = .82f;
        using (mesh.At(x, y, .34f))
        {
            // The signature as it is seen through the glass.
            decals.Dial(mesh, default, radius - .02f, canvas =>
            {
                canvas.Fill(Shape.Circle(80, 80, 82), 0xFFF6DC, 0xFFE6B4);
                Sign(canvas);
                canvas.Line(Shape.Path("M20 114 Q70 128 138 104 Q96 132 44 130"), 4, 0x1F3F9C);
            });
            mesh.Tube(Circle(0, 0, .02f, radius, radius), .1f, Gold, sides: 12);
            mesh.Tube([new(.6f, -.6f, 0), new(.78f, -.78f, 0)], .1f, Gold, sides: 12).Tube([new(.78f, -.78f, 0), new(1.34f, -1.34f, 0)], .15f, Satin(0x8A3E2A), .17f, 12)
                .Ball(new(1.34f, -1.34f, 0), new(.17f), Satin(0x8A3E2A));
        }
    }, 0, 4);

    /// <summary>
    /// The name says who he is, so everybody has to be able to read it: it is written by hand in English, and printed in other languages.
    /// </summary>
    static void Sign(SKCanvas canvas)
    {
        if (Texts.Language == "en")
            canvas.Line(Shape.Path("M22 98 C26 40 36 44 40 74 S50 106 58 44 M62 84 a9 9 0 1 0 .1 0 M76 50 V92 Q94 96 90 80 Q84 70 76 82 M102 82 a9 9 0 1 0 .1 0 " +
                "M124 56 V94 Q110 96 112 82 Q118 72 124 82 M132 74 Q132 92 142 84 L146 72 Q146 118 128 112"), 5.5f, 0x1F3F9C);
        else
            canvas.Text("clue_signature_name".Localized(), 80, 94, 46, 0x1F3F9C, 128);
    }
}
