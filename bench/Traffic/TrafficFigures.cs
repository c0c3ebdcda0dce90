using Art;
using Game;
using Robot;

namespace Bench;

/// <summary>What a second of a living level takes. A car must cost the same in any company.</summary>
static class TrafficFigures
{
    const int Seconds = 60;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        var alone = 0d;
        foreach (var cars in new[] { 60, 200, 600 })
        {
            using var drill = new TrafficDrill(Long(rows: cars / 10), visitors: cars);
            // Until the road is full.
            drill.Game.Play(120 + cars / 2);
            // Each run is the same amount of work, so that a busy machine interrupts all of them equally often.
            var seconds = 60d / cars;
            var milliseconds = await Measure.MedianAsync(() => drill.Game.Play(seconds), Seconds * cars / 60) / seconds;
            var perCar = milliseconds * 1000 / 60 / drill.Cars.Count;
            if (cars == 60)
            {
                yield return new($"a second with 60 visitors and {drill.Businesses.Sum(business => business.UniqueEmployees.Count)} workers", milliseconds, "ms", 10);
                alone = perCar;
            }
            yield return new($"a frame of one car among {drill.Cars.Count}", perCar, "us", cars == 60 ? null : alone * 1.5);
        }
    }

    /// <summary>A road with that many rows of businesses, one beside the other.</summary>
    static LevelPlan Long(int rows)
    {
        StationType[] types = [.. Campaign.Levels.SelectMany(level => level.Plots).Select(plot => plot.Business.Type).Distinct()];
        return new("long", Land.Nevada, [.. Enumerable.Range(0, rows * 2).Select(i =>
            new Plot(i < types.Length ? types[i] : new StationId(StationType.Dynamic, $"{i}"), i % 2 == 0 ? RoadSide.West : RoadSide.East, i / 2)
            {
                Model = Business.Model(types[i % types.Length]),
            })]);
    }
}
