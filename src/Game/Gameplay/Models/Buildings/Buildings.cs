namespace Game;

/// <summary>All businesses of the highway.</summary>
public static class Buildings
{
    public static readonly BuildingModel GasStation = new GasStationModel();
    public static readonly BuildingModel Burgers = new BurgersModel();
    public static readonly BuildingModel Taco = new TacoModel();
    public static readonly BuildingModel TireService = new TireServiceModel();
    public static readonly BuildingModel CarService = new CarServiceModel();
    public static readonly BuildingModel Toilet = new ToiletModel();
    public static readonly BuildingModel CarWash = new CarWashModel();
    public static readonly BuildingModel Motel = new MotelModel();
    public static readonly BuildingModel ChargingStation = new ChargingStationModel();
    public static readonly BuildingModel Laundry = new LaundryModel();
    public static readonly BuildingModel PawnShop = new PawnShopModel();
    public static readonly BuildingModel ShootingRange = new ShootingRangeModel();
    public static readonly BuildingModel Cinema = new CinemaModel();
    public static readonly BuildingModel Casino = new CasinoModel();

    public static readonly IReadOnlyList<BuildingModel> All =
    [
        GasStation, Burgers, Taco, TireService, CarService, Toilet, CarWash, Motel, ChargingStation, Laundry,
        PawnShop, ShootingRange, Cinema, Casino,
    ];
}
