namespace Game;

/// <summary>The kinds of cars that make up the traffic.</summary>
public static class Cars
{
    public static readonly CarModel Hatchback = new Hatchback();
    public static readonly CarModel Sedan = new Sedan();
    public static readonly CarModel Suv = new Suv();
    public static readonly CarModel MuscleCar = new MuscleCar();
    public static readonly CarModel Pickup = new Pickup();
    public static readonly CarModel Van = new Van();
    public static readonly CarModel Camper = new Camper();
    public static readonly CarModel Truck = new Truck();

    public static readonly IReadOnlyList<CarModel> All = [Hatchback, Sedan, Suv, MuscleCar, Pickup, Van, Camper, Truck];
}
