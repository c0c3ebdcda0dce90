using System.Numerics;
using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>A folded boat, as worn behind a counter.</summary>
    public static void PaperHat(Sculptor on, PersonLook look)
    {
        var color = look.HatColor;
        on.Mesh.Loft([Fold(.4f, .44f, .34f, -.03f), Fold(.66f, .47f, .3f, .05f), Fold(.68f, .44f, .2f, .05f)], [color], Caps.Top, color.Shade(.95f), 30);
        on.Mesh.Loft([Fold(.44f, .455f, .35f, -.03f), Fold(.53f, .468f, .345f, 0)], [look.Accent], Caps.None);

        Vector3[] Fold(float y, float width, float depth, float lift)
        {
            var points = new Vector3[on.Corners(24, 10)];
            for (var i = 0; i < points.Length; i++)
            {
                var (sin, cos) = SinCos(i * Tau / points.Length);
                points[i] = new(cos * width, y + lift * cos * cos, .14f + sin * depth);
            }
            return points;
        }
    }
}
