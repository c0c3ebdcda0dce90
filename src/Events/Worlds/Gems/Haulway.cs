using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The orange road that heavy wheels have pressed into the quarry, and what lights it.</summary>
static class Haulway
{
    const float North = -40, South = 58;

    /// <summary>Up north every road bends aside. This one bends back as far, and so goes straight into the mountain.</summary>
    static readonly RoadPoint[] IntoTheMountain = [new(-36, -112.15f), new(-28.5f, -104.15f), new(-21, -96.15f), new(-14, -88.15f), new(-7.7f, -80.15f),
        new(-3.1f, -73.15f), new(-.1f, -66.15f), new(1.5f, -59.15f), new(2, -52.15f)];

    static readonly RoadPoint[] Bends = [new(2, -43), new(1.6f, -30), new(-1.8f, -14), new(-1.2f, 1), new(2.2f, 17), new(4.4f, 42)];

    public static readonly IReadOnlyList<RoadPoint> Course = [.. IntoTheMountain, .. Bends];

    /// <summary>What the tyres have left, and a line between them. It lies where the road is, if it is put at the level's origin.</summary>
    public static readonly Prop Treads = new("treads", mesh =>
    {
        var road = new RoadCourse(Bends);
        var middle = road.X(0);
        for (var z = North; z < South; z += 3)
            Rib(0, z, .11f, 1.6f, 0xFFF0B0);
        for (var z = North; z < South; z += .6f)
            foreach (var lane in new[] { -RoadCourse.Lane, RoadCourse.Lane })
                foreach (var wheel in new[] { -.95f, .95f })
                    Rib(lane + wheel, z, .3f, .26f, 0x875F43);

        void Rib(float east, float z, float half, float length, Finish finish) =>
            mesh.Quad(At(east - half, z + length), At(east + half, z + length), At(east + half, z), At(east - half, z), finish);

        Vector3 At(float east, float z) => road.At(east, z, GroundMarks.OnRoad - .005f) - new Vector3(middle, 0, 0);
    });

    /// <summary>A crystal that glows, on a pole. It doesn't mind.</summary>
    public static readonly Prop Lamp = new("crystal lamp", mesh =>
    {
        mesh.Cylinder(default, .24f, .3f, 0x5A4A7A, .18f, 8).Cylinder(new(0, .3f, 0), .1f, 3.2f, 0x6E5A92, .08f, 6)
            .Cylinder(new(0, 3.4f, 0), .3f, .16f, Satin(0xFFC62E), .4f, 8);
        foreach (var (y, low, high) in new[] { (3.55f, .3f, .42f), (4.15f, .42f, .02f) })
            mesh.Lathe(new(0, y, 0), [(low, 0), (high, .6f)], [Neon(0xFFA8E8)], 6, Caps.None, smoothing: 0);
    });
}
