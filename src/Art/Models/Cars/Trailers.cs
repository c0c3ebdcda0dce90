using static Engine.Finish;

namespace Art;

/// <summary>What cars pull. Each begins at its coupling and reaches backwards, to +Z.</summary>
public static class Trailers
{
    public static readonly Prop Boat = new("boat", mesh =>
    {
        Undercarriage(mesh);
        using (mesh.At(z: 2))
        {
            mesh.Loft([Hull(.55f, .45f), Hull(.95f, .9f), Hull(1.12f, .97f), Hull(1.3f, 1)], [Satin(0xFFFFFF), Satin(0xE8392F), Satin(0xFFFFFF)],
                Caps.Top, 0xD9A05A);
            mesh.Box(new(0, 1.3f, -.1f), new(1.3f, .4f, .12f), Glass(0x78C4F0), .03f, new(.85f, 1));
            mesh.Box(new(0, 1.3f, .7f), new(1.3f, .16f, .6f), Satin(0x2E8BFF)).Box(new(0, .8f, 1.45f), new(.42f, .8f, .4f), Satin(0x39404F), .12f);
        }
    });

    public static readonly Prop Caravan = new("caravan", mesh =>
    {
        Undercarriage(mesh);
        mesh.Box(new(0, .5f, 2.05f), new(2, 1.7f, 2.9f), Paint(0xE6EAF0), .55f).Box(new(0, .95f, 2.05f), new(2.04f, .26f, 2.5f), Satin(0x21B08A), .04f);
        mesh.Box(new(0, 1.3f, 2.05f), new(2.03f, .42f, 1.3f), Glass(0x2B5C8C), .04f).Box(new(0, 2.18f, 2.05f), new(.7f, .14f, .7f), Satin(0x21B08A));
    });

    static void Undercarriage(MeshBuilder mesh)
    {
        mesh.Tube([new(0, .45f, 0), new(0, .45f, 3)], .07f, 0x39404F);
        foreach (var side in new[] { -1, 1 })
            mesh.Axle(new(side * .92f, .36f, 2.3f), .36f, .26f, 0x2B2C33, 12, .05f, Satin(0xE6EAF0));
    }

    /// <summary>Pointed in front, square behind.</summary>
    static System.Numerics.Vector3[] Hull(float y, float half) =>
        [new(0, y, -1 - half * .5f), new(half * .7f, y, -.7f), new(half, y, .2f), new(half * .9f, y, 1.3f),
            new(-half * .9f, y, 1.3f), new(-half, y, .2f), new(-half * .7f, y, -.7f)];
}
