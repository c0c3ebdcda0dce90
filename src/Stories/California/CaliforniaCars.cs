namespace Stories;

/// <summary>Who drives what in California.</summary>
static class CaliforniaCars
{
    /// <summary>Conrad's pickup, as old as the road, and looked after as well.</summary>
    public static SceneCar AddConradsCar(this Stage stage) => stage.Add(new(Cars.Pickup), new CarPaint(Color.Hex(0xFFC62E), Color.Hex(0xFFF4E0)));

    public static SceneCar AddDustysTruck(this Stage stage, bool isWashed) => isWashed
        ? stage.Add(DustysTruck.Washed, new CarPaint(Color.Hex(0xFF9AC8), Color.White))
        : stage.Add(DustysTruck.Oily, new CarPaint(Color.Hex(0x3A3248), Color.Hex(0x241C30)));

    /// <summary>Where a car stands while the business serves it.</summary>
    public static Pose PlaceOf(this Site site, int number)
    {
        var way = site.Spots[number].ToStation[^1].Path;
        return new(way.PointAt(way.Length), way.RotationAt(way.Length));
    }

    /// <summary>A point over the roof for the driver's speech bubbles.</summary>
    public static Transform Driver(this SceneCar car)
    {
        if (car.Node.Find("driver") is { } seat)
            return seat.Transform;
        seat = new Node("driver").At(-.4f, 2.1f, -.7f);
        car.Node.Add(seat);
        return seat.Transform;
    }
}
