namespace Events;

/// <summary>The quarry's traffic: families of stones on a day out.</summary>
static class QuarryTraffic
{
    static readonly IReadOnlyList<CarSubtype> Paints = [CarSubtype.Red, CarSubtype.Blue, CarSubtype.Yellow, CarSubtype.Green, CarSubtype.Orange];

    public static readonly CarsConfig Trucks = new([.. Jewels.Colors.Select((_, load) =>
        new CarWeightPair(new(new DumpTruck(load)) { Colors = Paints, TopSpeed = 11, Acceleration = 14 }, 1))]);
}
