using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A hot dog as long as a limousine.</summary>
sealed class HotDogModel() : BuildingModel("hot dogs")
{
    static readonly Sign Title = SignPainter.Word("HOT DOGS", 3.8f, 1, SignColors.Orange);
    static readonly Finish Orange = 0xF0761E, Cream = 0xFFF4DF;

    public override Color Accent => Color.Hex(0xF0761E);
    protected override Finish Pad => 0xC9AC92;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.6f, -4.7f, scale: 1.06f))
            House(lot);
        lot.Add(Street.Table(Orange, Cream), 4.6f, -4.4f);
        lot.Add(Street.Bin(Orange), 3.7f, -2.1f);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Box(new(-.8f, .45f, .4f), new(2.8f, .95f, 1.3f), 0xE8392F, .1f, top: 0xE6EAF0);
        using (mesh.At(-.8f, .5f, 1.1f, turn: 90))
            mesh.Axle(default, .5f, .14f, 0x33343C, 12, cap: 0xFFC62E);
        using (mesh.At(-.8f, 0, .4f))
            Street.Parasol(mesh, 2.7f, 1.6f, Orange, Cream);
        mesh.Person(10, Move.Serve, -.8f, -.9f).Person(3, Move.Cheer, 2.2f, 1.2f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(7.6f, 4.2f, 3.1f, Cream, Orange, 0xE0A878, 0xA8684A);
        using (mesh.At(z: 2.1f))
            mesh.Hatch(-.7f, 3.6f, 0x8A3A1A, Cream).Awning(-3.1f, 1.7f, 2.97f, .75f, .2f, Orange, Cream).Door(2.9f, 0xE8392F, .85f, 1.95f);
        using (mesh.At(0, 3.25f, -.1f, scale: 2.5f, pitch: -24, roll: 4))
            lot.Emblem(HotDog);
    }

    static void HotDog(MeshBuilder mesh)
    {
        using var _ = mesh.At(scale: 0.5f);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(0, side < 0 ? .34f : .1f, side * .52f, pitch: side * 14))
                mesh.Ball(new(0, .55f, 0), new(2.25f, .62f, .55f), Satin(side > 0 ? 0xF0A850 : 0xE09440));
        Vector3[] sausage = [.. Enumerable.Range(0, 13).Select(i =>
            new Vector3(i * .42f - 2.52f, 1.02f + MathF.Pow(MathF.Abs(i - 6) / 6f, 2.4f) * .28f, 0))];
        mesh.Tube(sausage, .5f, Satin(0xD8422A), sides: 10).Ball(sausage[0], new(.5f), Satin(0xC83822), 1)
            .Ball(sausage[^1], new(.5f), Satin(0xC83822), 1);
        mesh.Tube([.. Enumerable.Range(0, 15).Select(i => new Vector3(i * .3f - 2.1f, 1.52f + MathF.Pow(MathF.Abs(i - 7) / 7f, 2) * .16f,
            i % 2 * .5f - .22f))], .13f, Satin(0xFFD028), sides: 6);
    }
}
