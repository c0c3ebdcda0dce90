using static Engine.Finish;

namespace Events;

/// <summary>Sells fireworks, and nothing else. Please step back.</summary>
sealed class PowderYardModel() : PierModel("powder yard")
{
    static readonly Sign Title = SignPainter.Word("POWDER YARD", 5.4f, 1.05f, SignColors.Red);
    static readonly Finish Cream = Satin(0xFFF1DC), Iron = 0x3A3E52;

    public override Color Accent => Color.Hex(0xF0503A);
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.4f, -4.9f))
            House(lot);
    }

    /// <summary>Three rockets and a match. Fuse has read about it.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var (x, z, paint) in new[] { (-1.7f, -.6f, 0xE0303A), (0, -.9f, 0x2F7F66), (1.7f, -.5f, 0xFFB42E) })
            using (mesh.At(x, 0, z, scale: 1.3f))
                RocketShow.Rocket(mesh, paint);
        mesh.Person(ManagerLooks.All["m_mafia_5"], Move.Cheer, -.4f, 1.6f).Ball(new(.5f, .5f, 1.7f), new(.14f), Neon(0xFFB42E), 1);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(8.2f, 3.6f, 2.7f, 0x7A4A44, Cream, 0x8A6A60, 0x5A4A4C);
        using (mesh.At(z: 1.8f))
            mesh.Hatch(0, 6.4f, 0x4A2A2A, Cream).Board(Title, -1, 2.5f, .3f, 0x20243A, .2f, legs: false);
        // Sandbags, for the neighbours.
        for (var i = 0; i < 8; i++)
            mesh.Ball(new(i * .85f - 3, 3.1f, -1.3f), new(.5f, .26f, .34f), 0xB8A07A, 1);
        using (mesh.At(2.2f, 2.75f, -.1f, roll: -8, scale: 2.2f))
            lot.Emblem(mesh => RocketShow.Rocket(mesh, 0xE0303A));
        foreach (var x in new[] { -2.6f, -1.5f, -.4f })
            mesh.Cylinder(new(x, 2.75f, .2f), .34f, .9f, Iron, .38f, 12, cap: 0x14161F);
    }
}
