namespace Stories;

/// <summary>Who drives what in Oregon.</summary>
static class OregonCars
{
    static readonly CarPaint Teal = new(Color.Hex(0x1FA098), Color.Hex(0xFFF4E0)), Emerald = new(Color.Hex(0x12A566), Color.Hex(0xFFC62E));

    /// <summary>June's camper, full of hoses.</summary>
    public static SceneCar AddJunesCamper(this Stage stage) => stage.Add(new(Cars.Camper), Teal);

    /// <summary>Sabrina's truck, which is for sale, too.</summary>
    public static SceneCar AddSabrinasTruck(this Stage stage)
    {
        var truck = stage.Add(new(Cars.Pickup), Emerald);
        truck.Body.Add(Timber.Tag("$39,999", .5f).Moving().At(-1.15f, 1.5f, -.2f).Turned(-90));
        return truck;
    }

    /// <summary>A police car with its light on.</summary>
    public static SceneCar AddPatrol(this Stage stage, Camera camera)
    {
        var car = stage.Add(new(new PoliceCarModel()), new CarPaint(Color.White, Color.White));
        car.Node.Add(PoliceLight.Make(camera));
        return car;
    }

    /// <summary>The lumberjacks' pickup.</summary>
    public static SceneCar AddJacksTruck(this Stage stage) => stage.Add(new(Cars.Pickup), CarPaint.All[0]);
}
