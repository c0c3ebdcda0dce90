using System.Numerics;
using Engine;

namespace Game;

partial class Kit
{
    static readonly Mesh GoldenStar = MakeStar();

    /// <summary>A star of solid gold that can turn.</summary>
    public ModelView GoldStar(float size = 300)
    {
        var star = new Node("star") { new MeshRenderer { Mesh = GoldenStar, Material = SignPainter.Material } };
        return Make("gold star", new ModelView(star) { Width = 2.5f, Pitch = 0, Detail = 1 }, size, size);
    }

    static Mesh MakeStar()
    {
        const float tip = 1.05f, dent = .6f, thickness = .2f;
        // Blunt tips catch the light.
        (float Turn, float Reach)[] corners = [(-.13f, tip * .93f), (0, tip), (.13f, tip * .95f), (MathF.PI / 5, dent)];
        var outline = new List<Vector2>();
        for (var i = 0; i < 5; i++)
            foreach (var (turn, reach) in corners)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / 5 + turn);
                outline.Add(reach * new Vector2(-sin, cos));
            }
        return new MeshBuilder { CloseUp = true }.Extrude([.. outline], -thickness, thickness, Finish.Paint(0xFF9A10), .08f).Build("star");
    }
}
