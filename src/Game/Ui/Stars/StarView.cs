using System.Numerics;

namespace Game;

partial class Kit
{
    static readonly Mesh GoldenStar = MakeStar();
    static readonly Lighting FromTheFront = Lighting.Display with { ToSun = new(-.35f, .5f, 1) };

    /// <summary>A star of solid gold that can turn.</summary>
    public ModelView GoldStar(float size = 300)
    {
        var star = new Node("star") { new MeshRenderer { Mesh = GoldenStar, Material = SignPainter.Material } };
        return Make("gold star", new ModelView(star) { Width = 2.5f, Pitch = 0, Detail = 1, Lighting = FromTheFront }, size, size);
    }

    static Mesh MakeStar()
    {
        const float tip = 1, dent = .58f, rim = .1f, ridge = .38f;
        // Blunt tips catch the light.
        (float Turn, float Reach)[] arm = [(-.12f, tip * .93f), (0, tip), (.12f, tip * .93f), (MathF.PI / 5, dent)];
        Vector2[] outline =
            [.. from i in Enumerable.Range(0, 5) from corner in arm select corner.Reach * Towards(MathF.Tau * i / 5 + corner.Turn)];
        var mesh = new MeshBuilder { CloseUp = true }
            .Extrude([.. outline.Select(corner => corner * 1.1f)], -rim, rim, Finish.Paint(0xC8500A), .04f);
        // Each arm has a light and a dark side, in front and behind.
        foreach (var turn in new[] { 0, 180 })
            using (mesh.At(turn: turn))
                for (var i = 0; i < outline.Length; i++)
                    mesh.Triangle(new(0, 0, ridge), new(outline[i], rim), new(outline[(i + 1) % outline.Length], rim),
                        Finish.Sign(i % 4 is 1 or 2 ? 0xFFAE2C : 0xF58812));
        return mesh.Build("star");

        static Vector2 Towards(float turn) => new(-MathF.Sin(turn), MathF.Cos(turn));
    }
}
