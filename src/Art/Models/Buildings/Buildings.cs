namespace Art;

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

    public static readonly BuildingModel HotDog = new HotDogModel();
    public static readonly BuildingModel Corn = new CornModel();
    public static readonly BuildingModel Bbq = new BbqModel();
    public static readonly BuildingModel ChickInn = new ChickInnModel();
    public static readonly BuildingModel Tuning = new TuningModel();
    public static readonly BuildingModel Bath = new BathModel();
    public static readonly BuildingModel Bookmaker = new BookmakerModel();
    public static readonly BuildingModel StarView = new StarViewModel();

    public static readonly IReadOnlyList<BuildingModel> All =
    [
        GasStation, Burgers, Taco, TireService, CarService, Toilet, CarWash, Motel, ChargingStation, Laundry,
        PawnShop, ShootingRange, Cinema, Casino, HotDog, Corn, Bbq, ChickInn, Tuning, Bath, Bookmaker, StarView,
    ];
}
