namespace Events;

/// <summary>The playground's customers.</summary>
static class ToyTanks
{
    public static readonly ToyTank Scout = new("toy tank", mesh => mesh
        .Lathe(new(.1f, .76f, .2f), [(.34f, 0), (.36f, .1f), (.2f, .17f)], [Toy.Cream], 10, Caps.Top)
        .Cylinder(new(.5f, .5f, .5f), .035f, 1.35f, 0xFFFFFF, sides: 4)
        .Quad(new(.5f, 1.4f, .5f), new(1.2f, 1.45f, .5f), new(1.2f, 1.85f, .5f), new(.5f, 1.8f, .5f), Toy.Red)
        .Quad(new(.5f, 1.8f, .5f), new(1.2f, 1.85f, .5f), new(1.2f, 1.45f, .5f), new(.5f, 1.4f, .5f), Toy.Red));

    /// <summary>A tank with a duck on it. She isn't a passenger: she gives the orders.</summary>
    public static readonly ToyTank DuckCarrier = new("duck tank", mesh => Animals.Duck.AddTo(mesh, 0, .1f, 0, 1.35f, .78f));

    public static readonly ToyTank Digger = new("bucket tank", mesh => mesh
        .Lathe(new(0, .74f, .1f), [(.36f, 0), (.5f, .56f), (.54f, .6f)], [Toy.Red], 12, Caps.Top, cap: 0xF3D48E)
        .Ball(new(0, 1.32f, .1f), new(.42f, .2f, .42f), 0xF3D48E, 1));

    public static readonly CarsConfig Customers = new(Drive(Scout, 5), Drive(DuckCarrier, 2), Drive(Digger, 3));

    static CarWeightPair Drive(ToyTank tank, int weight) => new(new(tank)
    {
        CarType = CarType.Tank, TopSpeed = 11,
        Colors = [CarSubtype.Red, CarSubtype.Blue, CarSubtype.Yellow, CarSubtype.Green, CarSubtype.Orange, CarSubtype.Pink, CarSubtype.White],
    }, weight);
}
