using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>Spare heads of the Friends, and the carousel that the player makes of them.</summary>
static class Roundabout
{
    const int Heads = 6;

    public static readonly Prop Lost = new("spare heads", mesh =>
    {
        foreach (var (x, z, roll) in new[] { (-1.5f, 0, 25), (.6f, .5f, -35), (2.3f, -.6f, 80) })
            using (mesh.At(x, .8f, z, roll: roll))
                mesh.Head();
    });

    static readonly Prop Ride = new("heads", mesh =>
    {
        mesh.Cylinder(new(0, .3f, 0), 3.3f, .25f, 0xFFF4DF, sides: 24);
        for (var i = 0; i < Heads; i++)
            using (mesh.At(turn: i * 360f / Heads))
            {
                mesh.Cylinder(new(0, .5f, 2.5f), .07f, 3, Satin(0xFFC62E), sides: 6);
                using (mesh.At(0, 1.5f + i % 2 * .4f, 2.5f))
                    mesh.Head();
            }
        using (mesh.At(y: 3.4f, scale: 2.6f))
            Street.Parasol(mesh, 0, 1.35f, 0x8A5AD0, 0xFFF4DF);
    });

    public static readonly Prop Turning = new("carousel", mesh => mesh
        .Cylinder(default, 3.6f, .3f, 0x7A5BE0, sides: 24).Cylinder(new(0, .3f, 0), .4f, 3.6f, 0xFFF4DF, sides: 10))
    {
        Life = () => [Ride.Moving().Turning(Vector3.UnitY, 24)],
    };

    static void Head(this MeshBuilder mesh) => mesh.Ball(default, new(.85f, .8f, .75f), Friends.Yellow, 2).Face(new(0, 0, .68f), .6f);
}
