using static Engine.Finish;

namespace Events;

/// <summary>Sells whatever fell off a ship. One crate would rather go back.</summary>
sealed class DockSevenModel() : PierModel("dock seven")
{
    static readonly Sign Title = SignPainter.Word("DOCK 7", 3.6f, 1.2f, SignColors.Yellow);
    static readonly Finish Steel = Satin(0xFFB42E), Ivory = 0xFFF1DC;

    public override Color Accent => Color.Hex(0xF0A02E);
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f))
            House(lot);
        Crane(lot);
        lot.Add(Wharf.Cargo, -4.6f, -2.3f);
    }

    /// <summary>Tiny, a docker, and the crates that he has carried so far.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Person(ManagerLooks.All["m_mafia_6"], Move.Hold, 0, .8f).Box(new(0, .62f, 1.45f), new(1.1f, .8f, .9f), 0xC08A52, .05f);
        foreach (var (x, z, turn) in new[] { (-2.2f, -.4f, 10), (2.3f, -.2f, -20) })
            Street.Crates.AddTo(mesh, x, z, turn, 1.3f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(7.6f, 3.7f, 2.9f, 0x4E7A86, Steel, 0x6A8A94, 0x44586A);
        using (mesh.At(z: 1.85f))
            mesh.Gate(-1.6f, 3.2f, 2.2f, Steel).Box(new(2, .72f, 0), new(2, 1.4f, .14f), Ivory, .04f).Flat(Side.Upright(new(2, .86f, .08f), 1.7f, 1.12f), Neon(0xF0A840));
        mesh.Board(Title, -1.9f, 3.6f, 1.6f, 0x20243A, .25f);
        using (mesh.At(1.9f, 2.95f, .1f, turn: -12))
            lot.Emblem(Crate);
    }

    /// <summary>An open crate. Whatever is in it waves.</summary>
    static void Crate(MeshBuilder mesh)
    {
        mesh.Box(default, new(2.5f, 1.9f, 2.2f), 0xC08A52, .06f);
        foreach (var y in new[] { .1f, 1.6f })
            mesh.Box(new(0, y, 0), new(2.62f, .26f, 2.32f), 0xDDA25C, .03f);
        using (mesh.At(0, 2.25f, -.9f, pitch: -28))
            mesh.Box(default, new(2.6f, .2f, 2.3f), 0xDDA25C, .04f);
        Finish arm = Satin(0xF26D9B);
        foreach (var (x, z, reach) in new[] { (-1, .9f, -1f), (-.2f, 1, .5f), (.9f, .8f, 1.1f) })
            mesh.Tube([new(x * .7f, 1.5f, z * .4f), new(x, 2.3f, z), new(x + reach * .5f, 2.5f, z + .7f), new(x + reach * .9f, 1.8f, z + .9f),
                new(x + reach * 1.2f, 1.9f, z + .8f)], .26f, arm, .07f, 8);
        foreach (var x in new[] { -.4f, .4f })
            mesh.Ball(new(x, 2.15f, .7f), new(.3f), 0xFFFFFF, 1).Ball(new(x, 2.12f, .94f), new(.14f), 0x1B2545, 1);
    }

    /// <summary>A crane whose beam runs across all places.</summary>
    static void Crane(Lot lot)
    {
        using (lot.At(0, Parking.Middle))
        {
            foreach (var x in new[] { -5.72f, 5.72f })
                lot.Mesh.Box(new(x, 0, 0), new(.34f, CraneShow.Beam, .5f), Steel, .05f).Ball(new(x, CraneShow.Beam + .7f, 0), new(.22f), Lamp(0xFFD07A), 1);
            lot.Mesh.Box(new(0, CraneShow.Beam, 0), new(11.8f, .5f, .5f), Steel, .06f);
            for (var i = -5; i <= 5; i++)
                lot.Mesh.Flat(Side.Upright(new(i * 1.06f, CraneShow.Beam + .06f, .256f), .5f, .38f), 0x2A2E44);
        }
    }
}
