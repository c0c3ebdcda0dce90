namespace Stories;

/// <summary>Who drives what in California, and how customers come to June's pumps.</summary>
static class CaliforniaCars
{
    const float Approach = 46;

    /// <summary>As old as the road, and looked after as well.</summary>
    public static SceneCar AddConradsCar(this Stage stage) => stage.Add(new(Cars.Pickup), new CarPaint(Color.Hex(0xFFC62E), Color.Hex(0xFFF4E0)));

    public static SceneCar AddDustysTruck(this Stage stage, bool isWashed) => isWashed
        ? stage.Add(DustysTruck.Washed, new CarPaint(Color.Hex(0xFF9AC8), Color.White))
        : stage.Add(DustysTruck.Oily, new CarPaint(Color.Hex(0x3A3248), Color.Hex(0x241C30)));

    /// <summary>Off the road, and to a place of the business.</summary>
    public static Task ComeIn(this SceneCar car, Site site, int place, CancellationToken token)
    {
        var way = Join([.. site.Queue, .. site.Spots[place].ToStation]);
        return car.Drive(PathPen.Part(way, Math.Max(0, way.Length - Approach), way.Length), 13, Ease.OutQuad, token);
    }

    public static async Task GoOut(this SceneCar car, Site site, int place, CancellationToken token)
    {
        await car.Drive(Join(site.Spots[place].FromStation), 8, Ease.InQuad, token);
        await car.DriveOff(site.Flow * 70, token);
    }

    /// <summary>Over the roof, where a bubble of whoever drives appears.</summary>
    public static Transform Driver(this SceneCar car)
    {
        if (car.Node.Find("driver") is { } seat)
            return seat.Transform;
        seat = new Node("driver").At(0, 2.1f);
        car.Node.Add(seat);
        return seat.Transform;
    }

    static BezierPath Join(IReadOnlyList<TravelPathParameter> legs) =>
        new([.. legs.SelectMany((leg, place) => leg.Path.Points[(place == 0 ? 0 : 1)..].ToArray())]);
}
