using static Engine.Finish;

namespace Events;

/// <summary>The temple of the stamp. Everything that arrives here is filed, visitors last.</summary>
sealed class BureaucracyModel() : DishModel("bureaucracy", SignPainter.Word("BUREAUCRACY", 6.8f, 1.15f, SignColors.Blue))
{
    static readonly Finish Blue = Satin(0x4AB8F0), Orange = Satin(0xFF7A36), Wood = Satin(0xD9985A);

    public override Color Accent => Color.Hex(0x4AB8F0);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.5f, scale: .92f))
            Temple(lot);
        using (lot.At(-4.9f, -2.4f))
            Files(lot.Mesh, 13);
        using (lot.At(4.75f, -3))
            Files(lot.Mesh, 8);
    }

    /// <summary>A desk without a house. The form for a roof has been handed in.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0, -.6f), new(2.6f, 1, 1), Wood, .08f).Person(Aliens.Clerk, Move.Wait, 0, -1.6f);
        using (mesh.At(1.9f, 0, -.5f))
            Files(mesh, 11);
        for (var i = 0; i < 3; i++)
            mesh.Person(Aliens.Of(i), i == 1 ? Move.Phone : Move.Wait, -1.6f + i * 1.1f, 1.1f + i * .25f, 330 + i * 20);
    }

    void Temple(Lot lot)
    {
        var mesh = lot.Mesh;
        for (var i = 0; i < 3; i++)
            mesh.Box(new(0, i * .28f, .1f - i * .2f), new(8.4f - i * .6f, .3f, 4.6f - i * .5f), White, .06f);
        mesh.Box(new(0, .8f, -.6f), new(6.4f, 3, 2.6f), Shade, .08f).Box(new(0, .8f, .74f), new(1.5f, 2.3f, .1f), Satin(0x2F6FD0), .05f);
        foreach (var x in new[] { -3.1f, -1.55f, 1.55f, 3.1f })
            mesh.Cylinder(new(x, .8f, 1.35f), .44f, 3, White, .38f, 14).Box(new(x, 3.7f, 1.35f), new(1, .25f, 1), White, .05f);
        mesh.Box(new(0, 3.9f, .1f), new(7.6f, .5f, 3.9f), White, .08f)
            .Extrude([new(-3.9f, 4.4f), new(3.9f, 4.4f), new(0, 5.8f)], 1.4f, 2, White, .08f)
            .Extrude([new(-3.1f, 4.55f), new(3.1f, 4.55f), new(0, 5.55f)], 2, 2.06f, Blue, .02f)
            .Extrude([new(-3.9f, 4.4f), new(3.9f, 4.4f), new(0, 5.8f)], -1.7f, 1.4f, Orange, .05f)
            .Board(Promise, 0, 3.35f, 2.3f, Cream, .2f, legs: false);
        using (mesh.At(0, 5.5f, -.3f, scale: 1.1f))
            lot.Emblem(Stamp);
    }

    static void Stamp(MeshBuilder mesh) => mesh.Box(default, new(2.5f, .7f, 1.7f), Satin(0xFF5E62), .12f)
        .Cylinder(new(0, .65f, 0), .5f, 1.3f, Wood, .36f, 16).Ball(new(0, 2.3f, 0), new(.78f, .7f, .78f), Wood, 3);

    static void Files(MeshBuilder mesh, int count)
    {
        for (var i = 0; i < count; i++)
            mesh.Box(new(i * 37 % 5 * .05f, i * .24f, i * 23 % 4 * .06f), new(1.3f, .2f, 1), i % 4 == 1 ? 0xFFE9A8 : 0xFFFFFF, .02f);
    }
}
