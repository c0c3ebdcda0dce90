using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The orange road that heavy wheels have pressed into the quarry, and what lights it.</summary>
static class Haulway
{
    public static Node Of(LevelMap map) => new("haulway") { RoadView.Make(map), new Prop("treads", mesh => Treads(mesh, map)).Standing() };

    /// <summary>What the tyres have left, and a line between them.</summary>
    static void Treads(MeshBuilder mesh, LevelMap map)
    {
        for (var z = map.RoadNorth; z < map.South; z += 3)
            Rib(0, z, .11f, 1.6f, 0xFFF0B0);
        for (var z = map.RoadNorth; z < map.South; z += .6f)
            foreach (var lane in new[] { -RoadCourse.Lane, RoadCourse.Lane })
                foreach (var wheel in new[] { -.95f, .95f })
                    Rib(lane + wheel, z, .3f, .26f, 0x875F43);

        void Rib(float east, float z, float half, float length, Finish finish) =>
            mesh.Quad(At(east - half, z + length), At(east + half, z + length), At(east + half, z), At(east - half, z), finish);

        Vector3 At(float east, float z) => map.Road.At(east, z, GroundMarks.OnRoad - .005f);
    }

    /// <summary>A crystal that glows, on a pole. It doesn't mind.</summary>
    public static readonly Prop Lamp = new("crystal lamp", mesh =>
    {
        mesh.Cylinder(default, .24f, .3f, 0x5A4A7A, .18f, 8).Cylinder(new(0, .3f, 0), .1f, 3.2f, 0x6E5A92, .08f, 6)
            .Cylinder(new(0, 3.4f, 0), .3f, .16f, Satin(0xFFC62E), .4f, 8);
        foreach (var (y, low, high) in new[] { (3.55f, .3f, .42f), (4.15f, .42f, .02f) })
            mesh.Lathe(new(0, y, 0), [(low, 0), (high, .6f)], [Neon(0xFFA8E8)], 6, Caps.None, smoothing: 0);
    });
}
