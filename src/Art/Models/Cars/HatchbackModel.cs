namespace Art;

/// <summary>Small, square and cheerful, with a roof in the second colour.</summary>
sealed class HatchbackModel() : StockCarModel("hatchback")
{
    protected override CarShape Shape => new()
    {
        HalfWidth = .94f, Length = (-1.75f, 1.75f), Belt = .98f, Roof = 1.64f,
        Cabin = (-1.64f, .82f), Top = (-1.38f, .22f), WheelRadius = .37f, Axles = (-1.12f, 1.12f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Accent, (.08f, .47f), (.53f, .92f));
        car.Doors(-.42f, .62f);
    }
}
