using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>Purple, gold and far too long. It looks to -Z, as everything that drives.</summary>
static class BikeModel
{
    /// <summary>Where the rider's feet would be if he stood.</summary>
    public static readonly Vector3 Seat = new(0, .5f, .42f);

    static readonly Finish Purple = Paint(0x6A3CC0), Gold = Satin(0xF5B62A), Chrome = Satin(0xD5DBE6), Leather = Satin(0x2A2230), Rubber = 0x2B2C33;

    public static Mesh Mesh => field ??= Build();

    static Mesh Build()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Wheel(mesh, new(0, .5f, .95f), .5f, .46f);
        Wheel(mesh, new(0, .46f, -1.55f), .46f, .22f);
        mesh.Ball(new(0, .82f, 1), new(.33f, .3f, .62f), Purple).Ball(new(0, .88f, 1.58f), new(.12f, .08f, .07f), Lamp(0xF0281E));
        mesh.Ball(new(0, 1.04f, -.32f), new(.29f, .22f, .48f), Purple).Cylinder(new(0, 1.24f, -.36f), .07f, .05f, Gold);
        mesh.Box(new(0, .76f, .36f), new(.52f, .16f, .66f), Leather, .07f).Box(new(0, .95f, .86f), new(.44f, .62f, .13f), Leather, .06f);
        mesh.Box(new(0, .28f, -.12f), new(.44f, .34f, .9f), Satin(0x4A4E5C), .08f);
        foreach (var z in new[] { -.36f, .04f })
            mesh.Cylinder(new(0, .58f, z), .17f, .26f, Chrome, sides: 12);
        mesh.Ball(new(0, 1.2f, -1.02f), new(.19f, .19f, .18f), Gold).Ball(new(0, 1.2f, -1.1f), new(.15f, .15f, .13f), Lamp(0xFFF6D0));
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(side * .17f, .46f, -1.55f), new(side * .17f, 1.36f, -.74f)], .045f, Chrome, sides: 8);
            mesh.Tube([new(side * .14f, 1.32f, -.76f), new(side * .34f, 1.7f, -.5f), new(side * .42f, 1.68f, -.1f)], .035f, Chrome, sides: 8);
            mesh.Tube([new(side * .24f, .56f, -.4f), new(side * .38f, .32f, -.1f), new(side * .4f, .36f, .9f), new(side * .42f, .62f, 1.6f)],
                .055f, Gold, .1f, 8);
            mesh.Box(new(side * .44f, .56f, 1), new(.2f, .38f, .56f), Leather, .06f);
        }
        return mesh.Build("bike");
    }

    static void Wheel(MeshBuilder mesh, Vector3 hub, float radius, float width) => mesh
        .Axle(hub, radius, width, Rubber, 20, .09f).Axle(hub, radius * .62f, width + .02f, Chrome, 16).Axle(hub, radius * .26f, width + .1f, Gold, 12);
}
