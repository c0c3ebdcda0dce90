using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A betting shop. All odds are honest, and all are bad.</summary>
sealed class BookmakerModel() : BuildingModel("bookmaker")
{
    static readonly Sign Title = SignPainter.Word("BETS", 2.9f, 1, SignColors.Green);
    static readonly Finish Green = 0x13803F;

    public override Color Accent => Color.Hex(0x13803F);
    protected override Finish Pad => 0xAEB4A4;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.2f, -4.7f, scale: 1.06f))
            House(lot);
        lot.Add(Street.Bin(Green), 4.9f, -2.2f);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Box(new(-.6f, 0, .6f), new(2, .9f, .8f), 0x8A5F3E, .06f).Box(new(-.6f, 1, -.9f), new(2.6f, 1.7f, .1f), 0x26443A);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(-.6f, 1.2f + i * .36f, -.84f), new(1.9f - i % 2 * .5f, .12f, .02f), 0xFFFFFF, 0);
        mesh.Person(13, Move.Wave, -.6f, -.2f).Person(2, Move.Cheer, 2.2f, 1.3f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.2f;
        mesh.House(7.8f, 4.2f, height, 0xF0E8D0, Green, 0x8CA890, 0x5A6A5C);
        using (mesh.At(z: 2.1f))
            mesh.Door(0, Green, 1.2f, 2.1f).Window(-2.3f, 1.1f, 1.6f, 1.1f, 0xFFC62E).Window(2.3f, 1.1f, 1.6f, 1.1f, 0xFFC62E)
                .Awning(-3.3f, 3.3f, 3.05f, .75f, .2f, Green, 0xFFF4DF);
        mesh.Board(Title, -1.8f, height + .55f, 1.7f, 0x0B4A26, .3f);
        using (mesh.At(1.8f, height + .2f, .2f, scale: 1.35f, pitch: 8, roll: -8))
            lot.Emblem(Horseshoe);
    }

    static void Horseshoe(MeshBuilder mesh)
    {
        Vector2 Arc(float radius, float degrees) => new(MathF.Cos(float.DegreesToRadians(degrees)) * radius,
            1.3f - MathF.Sin(float.DegreesToRadians(degrees)) * radius * 1.05f);
        Vector2[] outline = [.. Enumerable.Range(0, 15).Select(i => Arc(1.25f, i * 16 - 22)), .. Enumerable.Range(0, 15)
            .Select(i => Arc(.72f, 202 - i * 16))];
        mesh.Extrude(outline, -.18f, .18f, Satin(0xFFC62E), .06f, Satin(0xD8901A));
        for (var i = 0; i < 7; i++)
        {
            var nail = Arc(.98f, i * 34 - 12);
            mesh.Box(new(nail.X, nail.Y - .07f, .2f), new(.16f, .16f, .04f), 0x8A5A14, 0);
        }
    }
}
