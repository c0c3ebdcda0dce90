namespace Events;

/// <summary>Everybody who comes to the bayou, each in the same kind of boat.</summary>
static class Airboats
{
    public static readonly CarsConfig Guests = new([.. new[] { 1, 3, 5, 9, 14, 15, 16 }
        .Select(who => new CarWeightPair(new(new AirboatModel(Crowd.Drivers[who])) { TopSpeed = 11.5f, Wades = true }, 1))]);
}
