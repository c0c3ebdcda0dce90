namespace Game;

static class TimberTrucks
{
    /// <summary>Mostly cars that tow the forest away.</summary>
    public static readonly CarsConfig Traffic = new(
        new(new(Cars.Pickup, Timber.Load) { TopSpeed = 11.5f }, 8), new(new(Cars.Suv, Timber.Load) { TopSpeed = 11.5f }, 4), new(new(Cars.Sedan), 2),
        new(new(Cars.Van), 2));
}
