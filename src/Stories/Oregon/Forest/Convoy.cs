namespace Stories;

/// <summary>Eight trucks with a forest on them, one behind the other in the lane beside a business.</summary>
sealed class Convoy
{
    const float Length = 8.6f, Lane = 1.9f, First = -34, Speed = 12;

    static readonly CarKind Kind = new(new ForestTruck());

    readonly Stage _stage;
    readonly SceneCar[] _trucks;

    public Convoy(Stage stage) => (_stage, _trucks) = (stage, [.. Enumerable.Range(1, ForestLoad.Pieces.Count).Select(place => Load(stage, ForestLoad.Pieces.Count - place))]);

    /// <summary>The trucks come from the south, and keep everybody behind them.</summary>
    public Task Arrive(CancellationToken token) => Task.WhenAll(_trucks.Select((truck, place) =>
        truck.ArriveAt(_stage.Road.Parked(Lane, First + place * Length, 0), First + place * Length + 42, token, Speed, Lane)));

    /// <summary>The trucks drive off one after the other.</summary>
    public Task Leave(CancellationToken token) => Task.WhenAll(_trucks.Select(async (truck, place) =>
    {
        await Wait.Seconds(.5 * place, token);
        await truck.DriveOff(-90, token, Speed);
    }));

    static SceneCar Load(Stage stage, int number)
    {
        var truck = stage.Add(Kind, CarPaint.All[number]);
        truck.Body.Add(ForestLoad.Pieces[number].Moving());
        return truck;
    }
}
