/*
 * Builds a band over the head, two capped cushions and a microphone arm; band, cushions and the
 * start of the arm are measured from the side of the head.
 */
using System.Numerics;

namespace Art;

partial class Extra
{
    /// <summary>Headphones, and a microphone before the mouth. He is always on the air.</summary>
    public static void Headset(Sculptor on, PersonLook look)
    {
        Finish band = Finish.Satin(0x2E3244), cushion = Finish.Satin(0xE8392F);
        var side = on.Head.Side + .115f;
        var path = new Vector3[15];
        for (var i = 0; i < path.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / (path.Length - 1));
            path[i] = new(cos * (side + .02f), .02f + sin * .72f, -.02f);
        }
        on.Mesh.Tube(path, .045f, band, sides: on.IsFine ? 10 : 4);
        foreach (var ear in Physique.Sides)
            on.Mesh.Axle(new(ear * side, -.03f, .0f), .2f, .17f, cushion, on.IsFine ? 24 : 8, cap: 0xFFF0D8);
        // Only the first point follows the head's width. The last lies inside the ball drawn next,
        // so arm and microphone join.
        on.Strand(band, [new(-side, -.14f, .1f), new(-.5f, -.34f, .36f), new(-.26f, -.39f, .53f)], [.018f, .018f, .018f], sides: 7);
        on.Ball(band, new(-.22f, -.385f, .55f), new Vector3(.075f, .065f, .065f));
    }
}
