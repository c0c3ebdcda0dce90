using static Engine.Finish;

namespace Events;

/// <summary>A moon for the planet, and pocket moons for gardens.</summary>
static class Moons
{
    public static readonly Prop Green = new("moon", mesh =>
    {
        mesh.Ball(default, new(4.6f), Satin(0x4FC4B8), 3);
        foreach (var (x, y, z, r) in new[] { (-1.6f, 3.6f, 2, 1.1f), (1.6f, 3.4f, 2.4f, .7f), (.3f, 2.4f, 3.7f, .9f), (-2.6f, 1.6f, 3.3f, .6f) })
            mesh.Ball(new(x, y, z), new(r, r * .6f, r), Satin(0x349C98), 1);
    });

    /// <summary>Pocket moons with a tree each: all that grows here.</summary>
    public static readonly IReadOnlyList<Prop> Gardens = [Garden(0), Garden(1), Garden(2)];

    /// <summary>A pocket moon with a tree, and no room for a second one.</summary>
    static Prop Garden(int kind) => new("pocket moon", mesh => mesh
        .Rock(new(0, -.3f, 0), new(1.3f, 1.1f, 1.2f), kind == 1 ? 0xF2B184 : 0xA498B8, kind + 3, .16f, 2)
        .Cylinder(new(0, .6f, 0), .1f, 1.2f, 0xC98A4B, .07f, 6).Ball(new(0, 2.2f, 0), new(.75f, .7f, .75f), kind == 1 ? 0x35D0B0 : 0xFF7AA8, 2));
}
