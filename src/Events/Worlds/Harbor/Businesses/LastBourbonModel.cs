using static Engine.Finish;

namespace Events;

/// <summary>A bar that is open until the police come, and after. The bottle on the roof still has plans.</summary>
sealed class LastBourbonModel() : PierModel("last bourbon")
{
    static readonly Sign Title = SignPainter.Word("LAST BOURBON", 5.7f, 1.05f, SignColors.Orange);
    static readonly Finish Gold = Satin(0xFFC24A), Wood = 0x9A6A44;

    public override Color Accent => Color.Hex(0xD88A34);
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f))
            House(lot);
        lot.Add(BarrelShow.Barrel, -5, -2.2f);
        lot.Add(BarrelShow.Barrel, 5, -3.4f);
    }

    /// <summary>A plank on two barrels, and the same rules.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var x in new[] { -1.2f, 1.2f })
            BarrelShow.Barrel.AddTo(mesh, x, .6f);
        mesh.Box(new(0, 1.02f, .6f), new(4, .14f, .9f), Wood).Cylinder(new(-.4f, 1.16f, .6f), .13f, .5f, Glass(0xE08A2E), .06f, 8)
            .Cylinder(new(.5f, 1.16f, .7f), .1f, .22f, Glass(0xFFE0A0), sides: 8)
            .Person(ManagerLooks.All["m_mafia_1"], Move.Wipe, 0, -.7f).Person(6, Move.Think, .5f, 2.1f, 10);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(8.8f, 3.9f, 3.3f, 0x7A4E66, Gold, 0x4A3A50, 0x4A4658);
        using (mesh.At(z: 1.95f))
        {
            mesh.Door(0, 0xE0303A, 1.2f, 2.1f);
            foreach (var x in new[] { -2.7f, 2.7f })
                mesh.Box(new(x, .72f, 0), new(2.6f, 1.3f, .14f), Gold, .04f).Flat(Side.Upright(new(x, .84f, .08f), 2.3f, 1.06f), Neon(0xF0A040));
            // The upgrade's arrow stands before the other end.
            mesh.Board(Title, -1, 2.3f, .3f, 0x20243A, .2f, legs: false).Bulbs(new(-1, 2.21f, .38f), 6, 1.22f, 12, 2);
        }
        using (mesh.At(.3f, 4.2f, -.1f, roll: -76))
            lot.Emblem(Bottle);
    }

    /// <summary>Around its middle, so that it can roll.</summary>
    static void Bottle(MeshBuilder mesh) => mesh
        .Lathe(new(0, -2.5f, 0), [(.8f, 0), (.95f, .15f), (.95f, 2.5f), (.8f, 3.1f), (.34f, 3.6f), (.32f, 4.4f)], [Satin(0xF0A23C)], 22)
        .Lathe(new(0, 1.75f, 0), [(.4f, 0), (.4f, .5f)], [Satin(0x2A2230)], 14).Lathe(new(0, -1.9f, 0), [(.98f, 0), (.98f, 1.3f)], [Satin(0xFFF1DC)], 22, Caps.None);
}
