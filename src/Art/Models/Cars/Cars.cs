namespace Art;

/// <summary>The kinds of cars that make up the traffic.</summary>
public static class Cars
{
    public static readonly CarModel Hatchback = new HatchbackModel();
    public static readonly CarModel Sedan = new SedanModel();
    public static readonly CarModel Suv = new SuvModel();
    public static readonly CarModel MuscleCar = new MuscleCarModel();
    public static readonly CarModel Pickup = new PickupModel();
    public static readonly CarModel Van = new VanModel();
    public static readonly CarModel Camper = new CamperModel();
    public static readonly CarModel Truck = new TruckModel();
    public static readonly CarModel Convertible = new ConvertibleModel();
    public static readonly CarModel CyberCar = new CyberCarModel();
    public static readonly CarModel TowTruck = new TowTruckModel();
    public static readonly CarModel Bus = new BusModel();
    public static readonly CarModel MonsterTruck = new MonsterTruckModel();
    public static readonly CarModel AdTruck = new AdTruckModel();
    public static readonly CarModel Tank = new TankModel();

    public static readonly IReadOnlyList<CarModel> All =
        [Hatchback, Sedan, Suv, MuscleCar, Pickup, Van, Camper, Truck, Convertible, CyberCar, TowTruck, Bus, MonsterTruck, AdTruck, Tank];
}
