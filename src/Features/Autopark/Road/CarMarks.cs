using System.Numerics;
using R3;

namespace Features;

/// <summary>
/// Marks the player's own cars among the visitors, in the colours of their rarities: there is light under them, and the bar of their service
/// shines.
/// </summary>
sealed class CarMarks(AutoparkTraffic traffic, StationProcessor processor, Infos infos, ICurrentLevel level, Linker lifetime)
{
    readonly Dictionary<TrafficCar, CarGlow> _glows = [];

    public void OnAwake()
    {
        if (!level.Level.IsDressed)
            return;
        lifetime.Own(traffic.Came.Subscribe(car => _glows[car] = CarGlow.Under(car, traffic.OnRoad[car].Rarity.Look)));
        lifetime.Own(traffic.Left.Subscribe(Forget));
        lifetime.Own(processor.CarServing.Subscribe(OnServing));
        lifetime.Own(processor.IncomeGranted.Subscribe(served => OnServed(served.Station, served.Car)));
    }

    void Forget(TrafficCar car)
    {
        if (_glows.Remove(car, out var glow))
            glow.Node.Destroy();
    }

    void OnServing(TrafficCar car)
    {
        if (traffic.OnRoad.TryGetValue(car, out var mine))
            infos.All<WaystallBuilding>().SelectMany(building => building.Stations).FirstOrDefault(station => station.CurrentCar == car)?.Bar?.Tones = mine.Rarity.Look.Tones;
    }

    void OnServed(WaystallStation station, TrafficCar car)
    {
        if (!traffic.OnRoad.TryGetValue(car, out var mine))
            return;
        station.Bar?.Tones = Tones.Green;
        ServedRing.Play(level.Level.Node, car.MovableTransform.Position + new Vector3(0, 1.6f, 0), Color.Hex(mine.Rarity.Look.Tones.Top));
    }
}
