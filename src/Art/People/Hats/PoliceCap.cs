using System.Numerics;

namespace Art;

partial class Hat
{
    /// <summary>A peaked cap with a star that can be seen from the next lane.</summary>
    public static void PoliceCap(Sculptor on, PersonLook look)
    {
        PeakedCap(on, look);
        if (!on.IsFine)
            return;
        using (on.Mesh.At(0, .49f, .6f, pitch: 10))
        {
            var star = new Vector2[10];
            for (var i = 0; i < star.Length; i++)
                star[i] = Vector2.Transform(new(0, i % 2 == 0 ? .145f : .07f), Matrix3x2.CreateRotation(i * MathF.PI / 5));
            on.Mesh.Extrude(star, -.03f, .03f, Finish.Paint(0xFFC93A), .014f, 0xC8841A).Ball(new(0, 0, .03f), new(.04f, .04f, .02f), Finish.Paint(0x3A56A8), 2);
        }
    }
}
