namespace Events;

/// <summary>Who does business in <see cref="StarCity"/>.</summary>
sealed class StarCityHouses : IAddsTo<StationType, BuildingModel>
{
    public IReadOnlyDictionary<StationType, BuildingModel> Entries { get; } = new Dictionary<StationType, BuildingModel>
    {
        [StationType.StarCityHallOfBureacracy] = new BureaucracyModel(),
        [StationType.StarCityHotel] = new HotelModel(),
        [StationType.StarCityWC] = new ClosetModel(),
        [StationType.StarCityGarden] = new GardenModel(),
        [StationType.StarCityOpera] = new OperaModel(),
        [StationType.StarCitySauna] = new SaunaModel(),
    };
}
