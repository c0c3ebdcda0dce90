using static Engine.Finish;

namespace Art;

/// <summary>A garage that makes cars louder and lower, and gives them flames.</summary>
sealed class TuningModel() : BuildingModel("tuning")
{
    static readonly Sign Title = SignPainter.Word("TUNING", 3.6f, 1, SignColors.Purple);
    static readonly Finish Violet = 0x6A3AC8;

    public override Color Accent => Color.Hex(0x7D3FC0);
    protected override Finish Pad => 0xA6A2B4;
    protected override Sign Promise => Title;
    protected override Finish Lines => 0xC8F040;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.2f, -4.6f, scale: 1.08f))
            House(lot);
        lot.Add(Street.TirePile, -5.2f, -2.4f);
        lot.Add(Street.Cone, 5.2f, -2.8f);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Parked(Cars.Hatchback, 0x7A5BE0, -.8f, .6f, 60, .35f);
        foreach (var (x, z) in new[] { (-2.2f, 0), (.6f, 1.4f) })
            mesh.Box(new(x, 0, z), new(.5f, .4f, .5f), 0xB97A44, 0);
        mesh.Tube([new(1.6f, .2f, -1), new(2.8f, .5f, -.6f)], .3f, Satin(0xD7DCE4), .45f, 10).Person(14, Move.Think, 2.4f, 1.4f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.1f;
        mesh.House(8.6f, 4.2f, height, 0x39344A, Violet, 0x5A5470, 0x2B2836);
        using (mesh.At(z: 2.1f))
            mesh.Gate(-2, 3, 2.4f, Violet).Gate(1.9f, 3, 2.4f, Violet);
        mesh.Board(Title, -1.9f, height + .55f, 1.75f, 0x2C0F50, .3f);
        using (mesh.At(1.9f, height + .75f, -.1f, turn: 212, scale: .95f, pitch: -10, roll: 12))
            lot.Emblem(Racer);
    }

    static void Racer(MeshBuilder mesh)
    {
        Cars.MuscleCar.Build(mesh, 0xFF5A1E, 0xFFE24A);
        mesh.Box(new(0, 1, -1.2f), new(.75f, .5f, .9f), Satin(0xD7DCE4), .08f).Box(new(0, 1.35f, 2.05f), new(2.2f, .1f, .5f), Satin(0x1B2545));
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * .8f, .95f, 2.05f), new(.1f, .45f, .3f), 0x1B2545, 0);
            for (var i = 0; i < 3; i++)
                mesh.Tube([new(side * .95f, .45f, -1.3f + i * .45f), new(side * 1.3f, .6f, -1.05f + i * .45f),
                    new(side * 1.35f, .85f, -.7f + i * .45f)], .1f, Satin(0xFFD24A), sides: 6);
        }
    }
}
