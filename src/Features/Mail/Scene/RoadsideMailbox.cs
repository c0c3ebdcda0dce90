using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>June's mailbox on its post. Its lid opens, and its flag stands up while there is something in it.</summary>
static class RoadsideMailbox
{
    static readonly Finish Blue = Paint(0x18A8A0), Dark = Satin(0x0E6E6A), Wood = Satin(0xB8743C), Red = Paint(0xE8392F), Cream = Satin(0xFFF6E0);

    public static readonly Vector3 Hinge = new(0, .97f, .74f), FlagPin = new(.42f, 1.21f, .1f);

    public static readonly Prop Box = new("mailbox", mesh =>
    {
        mesh.Box(new(0, -1.2f, -.1f), new(.2f, 2.15f, .2f), Wood, .03f).Box(new(0, .86f, 0), new(.66f, .09f, 1.25f), Wood, .03f);
        using (mesh.At(y: .95f))
        {
            mesh.Extrude(Arch(.38f, 0), -.72f, .7f, Blue, .02f);
            mesh.Extrude(Arch(.405f, -.015f), .62f, .72f, Dark, .02f).Extrude(Arch(.405f, -.015f), -.72f, -.62f, Dark, .02f);
            mesh.Extrude(Arch(.325f, .05f), .7f, .728f, 0x14302E, 0);
            using (mesh.At(.4f, .3f, -.05f, 90))
                mesh.Extrude(Star(.13f), -.02f, .012f, Cream, .005f);
        }
    });

    /// <summary>Letters that haven't been taken out yet.</summary>
    public static readonly Prop Letters = new("letters", mesh =>
    {
        foreach (var (x, y, turn, paper) in new[] { (-.1f, .16f, 5f, Cream), (.08f, .24f, -7, Satin(0xFFD9E4)), (0f, .34f, 2, Cream) })
            using (mesh.At(x, .95f + y, .72f, turn, roll: turn * .6f))
                mesh.Box(default, new(.44f, .045f, .5f), paper, .01f);
    });

    public static readonly Prop Lid = new("lid", mesh => mesh.Extrude(Arch(.38f, 0), -.03f, .03f, Blue, .015f));

    public static readonly Prop Flag = new("flag", mesh => mesh
        .Cylinder(default, .045f, .05f, Red, sides: 12)
        .Box(new(.01f, 0, 0), new(.05f, .74f, .07f), Red, .015f)
        .Box(new(.01f, .52f, .17f), new(.05f, .24f, .4f), Red, .02f));

    static Vector2[] Arch(float half, float low) =>
    [
        new(half, low),
        .. Enumerable.Range(0, 17).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 16) * half, .36f + MathF.Sin(i * MathF.PI / 16) * half)),
        new(-half, low),
    ];

    static Vector2[] Star(float radius) =>
        [.. Enumerable.Range(0, 10).Select(i => new Vector2(-MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * radius * (i % 2 == 0 ? 1 : .48f))];
}
