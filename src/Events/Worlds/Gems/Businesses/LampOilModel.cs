using static Engine.Finish;

namespace Events;

/// <summary>Gas under a canopy in the colours of a warning, and a miner's lamp that is higher than a miner.</summary>
sealed class LampOilModel() : BuildingModel("lamp oil")
{
    static readonly Sign Title = SignPainter.Word("GAS", 3.9f, 1.6f, SignColors.Red);
    static readonly Finish Yellow = Satin(0xFFC62E), Ink = 0x2E2A44, Brass = Satin(0x8A5A24);

    public override Color Accent => Color.Hex(0xFFC62E);
    protected override Finish Pad => 0xC8B4DC;
    protected override Sign Promise => Title;
    protected override Finish Lines => 0xFFD23F;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -3.6f))
        {
            Canopy(lot.Mesh);
            using (lot.Mesh.At(2.7f, 4.32f, .2f, turn: 14, scale: 1.3f))
                lot.Emblem(MinersLamp);
        }
        foreach (var x in new[] { Parking.Line(-1), Parking.Line(1) })
            using (lot.At(x, Parking.Middle - .3f))
                Pump(lot.Mesh);
        lot.Add(Crystals.Sprouts(3), 5.2f, -5.8f, 0, 1.3f);
        lot.Add(Street.Barrel(0xE8392F), -5.3f, -2.6f);
    }

    /// <summary>Until there is gas, there is the night shift.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        using (mesh.At(-.2f, 0, -.6f, turn: 262))
            new DumpTruck(0).Build(mesh, 0xE8392F, 0xFFFFFF);
        mesh.Person(Miners.Hungry(0), Move.Hold, 2.9f, -1.1f, 82).Person(Miners.Hungry(2), Move.Hold, 2.9f, .1f, 82)
            .Person(Miners.Hungry(1), Move.Explain, -3.6f, 1.4f, 150);
    }

    static void Canopy(MeshBuilder mesh)
    {
        foreach (var x in new[] { -3.9f, 3.9f })
            mesh.Box(new(x, 0, .9f), new(.5f, 3.7f, .5f), Satin(Ink));
        mesh.House(6.8f, 2.6f, 2.6f, 0xFFF0D0, 0xF0453A, 0xC8B89A);
        using (mesh.At(z: 1.3f))
            mesh.Door(-1.9f, 0xF0453A).Window(1.1f, .9f, 2.6f, 1.1f);
        mesh.Slab(-5.1f, 5.1f, -2.2f, 2.3f, 3.6f, .72f, .7f, Yellow, .08f);
        for (var i = 0; i < 13; i++)
        {
            var x = i * .75f - 4.8f;
            mesh.Quad(new(x, 3.68f, 2.32f), new(x + .35f, 3.68f, 2.32f), new(x + .65f, 4.22f, 2.32f), new(x + .3f, 4.22f, 2.32f), Ink);
        }
        mesh.Board(Title, -1.9f, 4.75f, 1.6f, 0xFFF4DF);
    }

    static void MinersLamp(MeshBuilder mesh)
    {
        mesh.Cylinder(default, 1.05f, .5f, Satin(0xC98A3A), sides: 20).Cylinder(new(0, .5f, 0), .8f, 1.3f, Lamp(0xFFE58A), sides: 18)
            .Cylinder(new(0, 1.8f, 0), 1, .5f, Satin(0xC98A3A), .6f, 20)
            .Tube([new(-.9f, 2, 0), new(-.8f, 3, 0), new(.8f, 3, 0), new(.9f, 2, 0)], .09f, Brass, sides: 8);
        for (var i = 0; i < 6; i++)
            using (mesh.At(turn: i * 60))
                mesh.Box(new(0, .5f, .86f), new(.1f, 1.3f, .1f), Brass, 0);
    }

    static void Pump(MeshBuilder mesh) => mesh
        .Slab(-.3f, .3f, -.9f, .9f, 0, .14f, .2f, 0xF7F3EA)
        .Box(new(0, .14f, 0), new(.42f, 1.4f, .7f), Satin(0xF0453A), .1f).Box(new(0, 1.5f, 0), new(.5f, .36f, .82f), Satin(0xFFF4DC), .1f)
        .Ball(new(0, 2.05f, 0), new(.24f), Lamp(0xFFE58A), 1);
}
