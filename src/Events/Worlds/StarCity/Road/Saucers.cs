namespace Events;

/// <summary>The traffic of <see cref="StarCity"/>.</summary>
static class Saucers
{
    public static readonly IReadOnlyList<CarModel> Models =
        [new SaucerModel("green saucer", 0x8FD06A, 2), new SaucerModel("pink saucer", 0xFF9AC8, 1), new SaucerModel("blue saucer", 0x8FB8FF, 3)];

    /// <summary>The saucer of those with three eyes. They have no time for the road: they come out of nowhere, and leave the same way.</summary>
    const int Hasty = 2;

    public static readonly CarModel Cab = new CabModel(StarCityHosts.Roxy);

    public static readonly CarsConfig Visitors = new([.. Models.Select((model, number) => new CarWeightPair(new(model) { CarType = CarType.Space, Warps = number == Hasty }, 1))]);

    /// <summary>All who drive by: the saucers, and Roxy's cab, of which there is only one.</summary>
    public static readonly CarsConfig Passing =
        new([.. Visitors.Pairs, new(new(Cab, Fare.Form) { CarType = CarType.Space, TopSpeed = 8, IsOnlyOne = true }, 1)]);
}
