using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>Each key has the colour of its lock and of its card.</summary>
sealed record KeyLook(string Name, uint Body, uint Dark, Tones Tones, uint Letters)
{
    /// <summary>From left to right, as the locks hang.</summary>
    public static readonly IReadOnlyDictionary<SkeletonKey, KeyLook> All = new OrderedDictionary<SkeletonKey, KeyLook>
    {
        [SkeletonKey.Free] = new("green", 0x3FC24A, 0x1B7F2C, new(0x9CF05C, 0x2FB53A), 0x14602A),
        [SkeletonKey.Min] = new("blue", 0x2E8BFF, 0x1650AE, new(0x7FD0FF, 0x2478E8), 0x123C8A),
        [SkeletonKey.Max] = new("golden", 0xFFB42A, 0xC25A08, new(0xFFE45C, 0xFF9F0F), 0x8A3E04),
    };

    /// <summary>An old iron key that somebody has painted.</summary>
    public Trinket Key => field ??= new($"{Name} key", mesh =>
    {
        Finish paint = Paint((int)Body), shade = Paint((int)Dark);
        mesh.Tube([.. Enumerable.Range(0, 25).Select(i => Around(i / 24f, .56f))], .17f, paint, sides: 12);
        for (var i = 0; i < 3; i++)
            mesh.Ball(Around(i / 3f, .74f), new(.2f), paint);
        mesh.Cylinder(new(0, -1.4f, 0), .15f, 2.4f, paint, sides: 14, bevel: .05f).Lathe(new(0, .62f, 0), [(.16f, 0), (.26f, .06f), (.26f, .2f), (.16f, .26f)], [shade], 16)
            .Box(new(.36f, -1.36f, 0), new(.6f, .26f, .2f), paint, .06f).Box(new(.32f, -.9f, 0), new(.5f, .26f, .2f), paint, .06f).Box(new(.58f, -1.36f, 0), new(.18f, .5f, .2f), paint, .05f);

        static Vector3 Around(float turn, float radius) => new(MathF.Sin(turn * MathF.Tau) * radius, 1.5f + MathF.Cos(turn * MathF.Tau) * radius, 0);
    }, Yaw: 22, Pitch: 8, Roll: -34);

    public Mesh Padlock => Stages.Model($"{Name} padlock", mesh =>
    {
        mesh.Tube([new(-.34f, -.1f, 0), .. Enumerable.Range(0, 15).Select(i => new Vector3(-MathF.Cos(i * MathF.PI / 14) * .34f, .34f + MathF.Sin(i * MathF.PI / 14) * .36f, 0)), new(.34f, -.1f, 0)],
            .1f, Paint(0xDCE4F2), sides: 12);
        using (mesh.At(0, -.58f, 0))
        {
            mesh.Extrude(Rounded(1.14f, 1.02f, .28f), -.26f, .26f, Paint((int)Body), .09f, Paint((int)Dark))
                .Extrude(Rounded(.86f, .74f, .2f), .24f, .3f, Paint((int)Dark), .03f)
                .Extrude(WareParts.Disc(.15f, 20), .28f, .34f, 0x141C38, .01f)
                .Extrude([new(-.06f, -.06f), new(.06f, -.06f), new(.11f, -.28f), new(-.11f, -.28f)], .28f, .34f, 0x141C38, .01f);
        }
    });

    static Vector2[] Rounded(float width, float height, float radius) =>
        [.. Ring.Rectangle(0, -width / 2, width / 2, -height / 2, height / 2, radius, 6).Select(point => new Vector2(point.X, point.Z)).Distinct()];
}
