using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="SilverValley"/> has.</summary>
static class SilverValleySights
{
    public static readonly Prop Poppies = Plants.Flowers(0xF86420), Lupines = Plants.Flowers(0x8050E0);

    static readonly Prop Rotor = new("rotor", mesh =>
    {
        mesh.Ball(default, new(.42f, .42f, .5f), 0xE8392F, 0);
        for (var i = 0; i < 3; i++)
            using (mesh.At(roll: i * 120))
                mesh.Extrude([new(-.16f, .2f), new(.3f, .5f), new(.42f, 1.5f), new(.1f, 5.4f), new(-.06f, 5.4f)], -.05f, .07f, 0xFFFFFF, .02f);
    });

    /// <param name="speed">Degrees a second.</param>
    public static Prop Turbine(float speed) => new("wind turbine", mesh => mesh
        .Cylinder(default, .9f, .3f, 0xC9C6CC, sides: 12).Cylinder(new(0, .3f, 0), .5f, 13, 0xFFFFFF, .26f, 12)
        .Box(new(0, 13, .1f), new(.8f, .75f, 1.9f), 0xF4F6FA, .2f))
    {
        Life = () => [Rotor.Moving().At(0, 13.4f, 1.25f).Turning(Vector3.UnitZ, -speed)],
    };

    /// <summary>The sheep are counted every evening. Nobody has ever got to the end.</summary>
    public static readonly Prop Pasture = new("pasture", mesh =>
    {
        using (mesh.At(2.2f, 0, -1.6f, turn: 8))
        {
            mesh.Extrude([new(-2.2f, 0), new(2.2f, 0), new(2.2f, 2.2f), new(1.4f, 3.4f), new(0, 4), new(-1.4f, 3.4f), new(-2.2f, 2.2f)], -1.8f, 1.8f,
                0xD0382E, .06f, 0x70647C)
                .Flat(Side.Upright(new(0, 0, 1.82f), 2.1f, 2.1f), 0xFFF4DF).Flat(Side.Upright(new(0, 0, 1.84f), 1.7f, 1.9f), 0x5A2A26)
                .Panel(Side.Upright(new(0, 2.6f, 1.8f), .7f, .7f), 0xFFF4DF, .35f);
            mesh.Axle(new(-3.2f, .6f, .8f), .6f, 1.1f, 0xE8C050, 9, cap: 0xC89838);
        }
        foreach (var (x, z, turn) in new[] { (-3.6f, .6f, 20), (-1.4f, 2.2f, 170), (1, 3, -15), (3.6f, 2.4f, 200), (-3.9f, 3.1f, -30) })
            Animals.Sheep.AddTo(mesh, x, z, turn);
        Landmarks.Fence(5, 0xFFF4DF).AddTo(mesh, -5, 4.6f);
    });

    /// <summary>Rows of low bloom that one can walk through.</summary>
    public static readonly Prop Field = new("flower field", mesh =>
    {
        for (var row = 0; row < 7; row++)
        {
            Finish bloom = (row % 3) switch { 0 => 0x8050E0, 1 => 0xF86420, _ => 0xFFD030 };
            mesh.Panel(Side.Lying(new(0, -.01f, row * 1.7f), 10.4f, 1.15f), 0x3E7038, .5f);
            for (var i = 0; i < 24; i++)
                mesh.Lathe(new(i * .41f - 4.7f, .02f, row * 1.7f + (i % 2 - .5f) * .45f), [(.34f, 0), (0, .24f)], [bloom.Shade(1 - i % 3 * .08f)], 5, Caps.None);
        }
    });

    public static readonly Prop Panels = new("solar panels", mesh =>
    {
        for (var row = 0; row < 3; row++)
            using (mesh.At(0, .35f, row * -2.6f, pitch: 28))
            {
                mesh.Box(default, new(6.4f, .12f, 2), 0xE6EAF0);
                for (var i = 0; i < 8; i++)
                    mesh.Flat(Side.Lying(new(-2.75f + i * .785f, .13f, 0), .72f, 1.84f), Paint(i % 2 == 0 ? 0x2C5BC8 : 0x3468D8));
            }
    });
}
