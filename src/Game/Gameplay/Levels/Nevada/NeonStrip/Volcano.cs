/*
 * Draws one volcano in two states on the same mountain. Cone builds the basin and the slope for
 * both, and each state passes its own finishes: dull ones for Cold, glowing ones for Erupting.
 * Slope gives the outline to the rock and to the lava, so both change together.
 */
using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>The volcano that every good street has. It stays cold until the player pays for its gas.</summary>
static class Volcano
{
    /// <summary>
    /// Listed from the foot to the lip. Cone adds a floor at 3.9, below the lip at 4.1, which makes
    /// the crater hollow.
    /// </summary>
    static readonly (float Radius, float Height)[] Slope = [(3.6f, 0), (2.5f, 1.2f), (1.7f, 2.7f), (1.25f, 4.1f)];

    public static readonly Prop Cold = new("cold volcano", mesh =>
    {
        Cone(mesh, 0x9890A8, 0x484058, 0x605878);
        foreach (var x in new[] { -.35f, .35f })
            mesh.Tube([new(x, .2f, 3.6f), new(x, 4.3f, 1.3f)], .07f, 0xFFC62E, sides: 4);
        // Seven rungs at eighths of the way between the same end points as the rails.
        for (var i = 1; i < 8; i++)
            mesh.Box(Vector3.Lerp(new(0, .2f, 3.6f), new(0, 4.3f, 1.3f), i / 8f), new(.7f, .1f, .1f), 0xFFC62E);
        Street.GlobeLamp.AddTo(mesh, 3.4f, 3.4f, scale: 1.3f);
        mesh.Person(Crowd.Drivers[12] with { Hat = Hat.HardHat, HatColor = 0xFFC62E }, Move.Phone, -2.4f, 3.2f, 170, .3f);
    });

    public static readonly Prop Erupting = new("volcano", mesh =>
    {
        Cone(mesh, 0x583848, Neon(0xFFA020), Neon(0x1878D0));
        // Seven streams, 51 degrees apart, nearly fill the circle. Odd ones skip the lowest ring
        // and end halfway down, at height 1.2.
        for (var i = 0; i < 7; i++)
            using (mesh.At(turn: i * 51 + 10))
                mesh.Tube([.. Slope.Skip(i % 2).Select((ring, step) => new Vector3(MathF.Sin(step * 2 + i) * .25f, ring.Height + .1f, ring.Radius - .05f))],
                    .16f, Neon(0xFF4810), .32f, 4);
        foreach (var side in new[] { -1, 1 })
            Plants.Palm(0).AddTo(mesh, side * 3.9f, -1.4f, 90 - side * 90, .65f);
        mesh.Person(5, Move.Photo, -3.2f, 4.6f, 40).Person(2, Move.Cheer, 3.4f, 4.5f, 200);
    })
    {
        Life = () => [Fx.Eruption().Always().At(0, 4.1f)],
    };

    /// <summary>The mountain in its basin.</summary>
    static void Cone(MeshBuilder mesh, Finish rock, Finish crater, Finish basin) => mesh
        .Lathe(default, [(4.7f, 0), (4.7f, .45f), (4.4f, .5f), (4.3f, .3f)], [0xE6DCEA, 0xFFFFFF, 0xC9BED2], 20, cap: basin)
        .Loft([.. Slope.Select(ring => Ring.Star(ring.Height, ring.Radius, ring.Radius * .86f, 14)), Ring.Circle(3.9f, .9f, 14)],
            [rock, rock.Shade(.85f), rock.Shade(.7f), crater], Caps.Top, crater, 0);
}
