using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The dance floor of the Last Bourbon. It is on the water, because it isn't allowed on land.</summary>
static class DanceFloor
{
    const int Columns = 6, Rows = 3;

    const float Tile = 1.25f, Back = -Rows * Tile / 2;

    /// <summary>The height of the step for the DJ, who would hide behind the records without it.</summary>
    const float Step = .55f;

    /// <summary>Seconds from one beat to the next.</summary>
    const float Beat = .5f;

    static readonly Finish[] Colors = [Neon(0xF0489C), Neon(0xFFB84A), Neon(0x3FC8E8), Neon(0x8A5BF0)];

    static readonly PersonLook Dj = Crowd.Drivers[4] with { Outfit = Outfit.Vest, Top = 0xFFC24A, Hat = Hat.Beanie, HatColor = 0xE0303A };

    static readonly Prop Platform = new("dance floor", mesh =>
    {
        mesh.Slab(-Columns * Tile / 2 - .3f, Columns * Tile / 2 + .3f, Back - 2.4f, -Back + .3f, -.4f, .52f, .4f, 0x2A2E44);
        foreach (var x in new[] { -3.2f, 3.2f })
            mesh.Box(new(x, .12f, Back - 1.2f), new(1.3f, 2.3f, 1), 0x3A3E52, .08f).Panel(Side.Upright(new(x, .9f, Back - .69f), .9f, .9f), 0x14182A, .45f)
                .Panel(Side.Upright(new(x, 1.8f, Back - .69f), .5f, .5f), 0x14182A, .25f);
        mesh.Box(new(0, .12f, Back - 1.8f), new(2.6f, Step, 1), 0x3A3E52, .05f)
            .Box(new(0, .12f, Back - .9f), new(3.4f, 1.15f, .9f), Satin(0xE0303A), .08f).Box(new(0, 1.27f, Back - .9f), new(3.7f, .1f, 1.1f), Satin(0xFFF1DC), .03f);
    });

    static readonly Prop Record = new("record", mesh => mesh
        .Cylinder(default, .42f, .05f, 0x1A1E30, sides: 18).Cylinder(new(.05f, .05f, 0), .16f, .01f, Satin(0xFFC24A), sides: 10));

    /// <summary>Every other tile, in the colours of one beat.</summary>
    static readonly Prop[] Lit = [.. Enumerable.Range(0, 2).Select(beat => new Prop("lit tiles", mesh =>
    {
        for (var i = 0; i < Columns * Rows; i++)
            if ((i + i / Columns) % 2 == beat)
                mesh.Flat(Side.Lying(new((i % Columns + .5f - Columns / 2f) * Tile, .15f, (i / Columns + .5f) * Tile + Back), Tile - .08f, Tile - .08f),
                    Colors[(i * 3 + beat) % Colors.Length]);
    }))];

    public static readonly Prop Place = new("mooring", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * 4.4f, -1, Back), .24f, 1.9f, 0x5A4A44, sides: 9).Cylinder(new(side * 4.4f, .9f, Back), .28f, .12f, Satin(0xFFF1DC), sides: 9);
    })
    {
        Life = () =>
        [
            new Node("dance")
            {
                new DanceIdleActivity(StationType.MafiaLastBourbon, Dj, Pose.Facing(new(0, .12f + Step, Back - 1.75f), default),
                    [.. HarborCustomers.Drivers.Take(5).Select(driver => driver.Look)], [.. Spots]),
                Platform.Standing(), Lit[0].Moving().Doing(time => Flash(time, 0)), Lit[1].Moving().Doing(time => Flash(time, 1)),
                Record.Moving().At(-.9f, 1.37f, Back - .9f).Turning(Vector3.UnitY, -200), Record.Moving().At(.9f, 1.37f, Back - .9f).Turning(Vector3.UnitY, -200),
                Fx.Pictures(Icon.Music, .9f).Always().At(0, 2.6f, Back - .9f),
            },
        ],
    };

    static IEnumerable<Pose> Spots =>
        from row in new[] { 0, 1 }
        from column in Enumerable.Range(0, 4)
        let at = new Vector3(column * 1.8f - 2.9f + row * .5f, .15f, row * 1.8f - .9f)
        select Pose.Facing(at, at + new Vector3(column % 2 - .5f, 0, 1));

    /// <summary>Lit tiles are hidden under the floor while they are dark.</summary>
    static Pose Flash(float time, int beat) => new(new(0, (int)(time / Beat) % 2 == beat ? 0 : -.1f, 0), Quaternion.Identity);
}
