using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A vault with the lids off: stones need air. They are sorted by colour, and by who gets along.</summary>
sealed class StorageModel() : BuildingModel("storage")
{
    const float House = -4.7f, Roof = 3.15f, Apart = 1.95f;

    static readonly Sign Title = SignPainter.Word("STORAGE", 4.6f, 1.1f, SignColors.Blue);
    static readonly Finish Cream = Satin(0xFFF4DC);

    /// <summary>The names of the jars, one for each family of stones.</summary>
    static readonly Sign[] Labels = [.. new[] { "SKYE", "ROSE", "OLIVE", "AMBER", "VIOLET" }.Select(name => SignPainter.Word(name, 1.3f, .52f,
        new(Color.Hex(0xFFF8E8), Color.Hex(0xFFF0D4), Color.Hex(0x4A2E5E), Color.Hex(0xFFF4DC))))];

    public override Color Accent => Color.Hex(0x3FA7FF);
    protected override Finish Pad => 0xC0B4E0;
    protected override Sign Promise => Title;

    /// <summary>The open top of the jar for a colour.</summary>
    public static Vector3 Jar(Site site, int color) => site.At(0, House, Roof + 2) + new Vector3((color - 2) * Apart, 0, 0);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, House))
        {
            Vault(lot.Mesh);
            using (lot.Mesh.At(0, Roof, -.3f))
                lot.Emblem(Jars);
            lot.Mesh.Board(Title, 0, 2.72f, 2.5f, 0xFFF4DF, .16f, legs: false);
        }
        lot.Add(Crystals.Sprouts(0), -5.5f, -1.9f, 0, .9f);
    }

    /// <summary>A heap of stones, and one that isn't speaking to the others.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            using (mesh.At(cos * 1.5f - 1.6f, .55f, sin * 1.2f, i * 50))
                mesh.Jewel(.62f, Jewels.Colors[0], 8);
        }
        mesh.Cylinder(new(3, 0, -.4f), .5f, .7f, 0xC98A4B, sides: 10);
        using (mesh.At(3, 1.35f, -.4f))
            mesh.Jewel(.7f, Jewels.Colors[1], 8);
        mesh.Person(Miners.Hungry(3), Move.TakeNotes, 1.2f, 1.5f, 190);
    }

    static void Vault(MeshBuilder mesh)
    {
        mesh.Box(default, new(10.2f, 2.9f, 4.4f), Satin(0x5A6AA8), .2f).Box(new(0, 2.8f, 0), new(10.5f, .38f, 4.7f), Cream, .1f);
        using (mesh.At(0, 1.25f, 2.2f, pitch: -90))
            mesh.Lathe(default, [(1.2f, 0), (1.2f, .2f), (1, .26f)], [Satin(0xC9D2E0)], 26, Caps.Top, cap: Satin(0x8E9BB4));
        for (var i = 0; i < 4; i++)
            using (mesh.At(0, 1.25f, 2.52f, roll: i * 45))
                mesh.Box(new(0, -.62f, 0), new(.14f, 1.24f, .1f), Satin(0xFFC62E), 0);
        using (mesh.At(z: 2.2f))
            mesh.Window(-3.4f, .8f, 1.9f, 1.1f, Cream).Window(3.4f, .8f, 1.9f, 1.1f, Cream);
    }

    static void Jars(MeshBuilder mesh)
    {
        foreach (var (i, color) in Jewels.Colors.Index())
            using (mesh.At((i - 2) * Apart))
            {
                mesh.Lathe(default, [(.82f, 0), (.9f, .2f), (.9f, 1.5f), (.72f, 1.8f)], [Satin(color.Shade(1.08f))], 18, Caps.Bottom)
                    .Lathe(new(0, 1.75f, 0), [(.8f, 0), (.8f, .26f), (.62f, .26f), (.6f, .1f)], [Cream], 18, Caps.Top, cap: color);
                for (var k = 0; k < 3; k++)
                    using (mesh.At(MathF.Cos(k * 2.1f) * .3f, 1.95f + k % 2 * .12f, MathF.Sin(k * 2.1f) * .3f, k * 40, roll: k * 18 - 20))
                        mesh.Jewel(.36f, color, 6);
                mesh.Board(Labels[i], 0, .58f, .93f, Cream, .06f, legs: false);
            }
    }
}
