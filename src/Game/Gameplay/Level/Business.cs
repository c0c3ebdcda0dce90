namespace Game;

/// <summary>What each kind of business looks like.</summary>
public static class Business
{
    static readonly IReadOnlyDictionary<StationType, BuildingModel> Models = new Dictionary<StationType, BuildingModel>
    {
        [StationType.GasStation] = Buildings.GasStation,
        [StationType.Toilet] = Buildings.Toilet,
        [StationType.CarWash] = Buildings.CarWash,
        [StationType.CarService] = Buildings.CarService,
        [StationType.PawnShop] = Buildings.PawnShop,
        [StationType.Motel] = Buildings.Motel,
        [StationType.Burgers] = Buildings.Burgers,
        [StationType.ShootingRange] = Buildings.ShootingRange,
        [StationType.Cinema] = Buildings.Cinema,
        [StationType.Laundry] = Buildings.Laundry,
        [StationType.ChargingStation] = Buildings.ChargingStation,
        [StationType.Casino] = Buildings.Casino,
        [StationType.TireService] = Buildings.TireService,
        [StationType.Taco] = Buildings.Taco,
        [StationType.HotDog] = Buildings.HotDog,
        [StationType.Corn] = Buildings.Corn,
        [StationType.Bbq] = Buildings.Bbq,
        [StationType.ChickInn] = Buildings.ChickInn,
        [StationType.Tuning] = Buildings.Tuning,
        [StationType.Bath] = Buildings.Bath,
        [StationType.Bookmaker] = Buildings.Bookmaker,
        [StationType.StarView] = Buildings.StarView,
    }.WithPlugIns();

    /// <summary>All kinds of business that have a house of their own.</summary>
    public static IReadOnlyList<StationType> Types { get; } = [.. Models.Keys];

    public static BuildingModel Model(StationType type) =>
        Models.TryGetValue(type, out var model) ? model : throw new NotSupportedException($"Nobody has drawn a {type} yet.");
}
