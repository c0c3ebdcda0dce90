using System.Globalization;
using R3;

namespace Features;

/// <summary>Sends the player's cars to his businesses among all others. They only stop where they can fill up, and bring more.</summary>
public sealed class AutoparkTraffic(
    AutoparkBalance balance, AutoparkInventory inventory, TutorialCarBoost boost, CollectionChoice choice, MLevelStats level, QuestEvents quests)
    : ICarCollection, ICarVisits, IVisitIncomeFactor
{
    /// <summary>Makes up for rounding: a tenth of thirty places is three.</summary>
    const float Hair = .0001f;

    readonly Dictionary<TrafficCar, AutoparkCar> _onRoad = [];
    readonly Subject<TrafficCar> _came = new(), _left = new();

    /// <summary>The collected cars that are on the level now.</summary>
    public IReadOnlyDictionary<TrafficCar, AutoparkCar> OnRoad => _onRoad;
    public Observable<TrafficCar> Came => _came;
    public Observable<TrafficCar> Left => _left;

    /// <summary>Random numbers from 0 up to 1.</summary>
    internal Func<double> Draw { get; set; } = () => Runtime.Current.Random.Next();

    CarKind? ICarCollection.TryPickCar(StationType station) => choice.IsCars ? Pick(station)?.Config.Kind : null;

    void ICarCollection.OnCarSpawned(TrafficCar car)
    {
        _onRoad[car] = inventory.Cars.First(mine => mine.Config.Kind == car.Kind);
        _came.OnNext(car);
    }

    void ICarCollection.OnCarLeft(TrafficCar car)
    {
        if (_onRoad.Remove(car))
            _left.OnNext(car);
    }

    bool ICarVisits.CanVisit(TrafficCar car, StationType station) => !_onRoad.TryGetValue(car, out var mine) || FillsUp(mine, station);

    float IVisitIncomeFactor.GetFactor(WaystallStation station, TrafficCar car)
    {
        if (!_onRoad.TryGetValue(car, out var mine))
            return 1;
        quests.OnAutoparkCarServed();
        var multiplier = (float)mine.IncomeMultiplier;
        PrefsManager.SetDouble(PrefKeys.AutoparkTotalIncome, PrefsManager.GetDouble(PrefKeys.AutoparkTotalIncome) + station.Income.GetValue() * (multiplier - 1));
        return multiplier;
    }

    string IVisitIncomeFactor.GetBadge(TrafficCar car) => _onRoad.TryGetValue(car, out var mine) && mine.IncomeMultiplier > 1
        ? string.Create(CultureInfo.InvariantCulture, $" <color=#{mine.Rarity.Look.Tones.Top:X6}>x{mine.IncomeMultiplier:0.##}</color>") : "";

    internal AutoparkCar? Pick(StationType station)
    {
        var fit = inventory.Cars.Where(car => car.IsUnlocked && !_onRoad.ContainsValue(car) && FitsInto(car, station)).ToList();
        if (boost.IsExpected && IsMeetingPoint(station) && fit.Find(car => car.Id == AutoparkCars.TutorialCarId) is { } called)
        {
            boost.Arrive();
            return called;
        }
        if (_onRoad.Count >= Math.Max(1, (int)(balance.PlacesCap * level.Stats.VisitorAmount.CurrentValue + Hair)))
            return null;
        // Chances that add up to more than the cap all shrink, so that ordinary visitors don't stay away.
        var all = inventory.Cars.Where(car => car.IsUnlocked).Sum(ChanceOf);
        var drawn = Draw() * Math.Max(1, all / balance.SpawnChanceCap);
        return fit.Find(car => !(boost.IsExpected && car.Id == AutoparkCars.TutorialCarId) && (drawn -= ChanceOf(car)) < 0);
    }

    static bool FillsUp(AutoparkCar car, StationType station) => station switch
    {
        StationType.GasStation => car.Config.Fuel == AutoparkCarFuel.Gas,
        StationType.ChargingStation => car.Config.Fuel == AutoparkCarFuel.Electric,
        _ => true,
    };

    bool FitsInto(AutoparkCar car, StationType station) =>
        FillsUp(car, station) && car.Config.Kind.CanMoveTo(station) && level.Stats.Stations.Keys.Any(any => car.Config.Kind.HasRequiredStation(any.Type));

    /// <summary>The lesson's car comes for gas. While nobody sells any, it comes to any business.</summary>
    bool IsMeetingPoint(StationType station) => station == StationType.GasStation
        || !level.Stats.Stations.Any(any => any.Key.Type == StationType.GasStation && any.Value.EmployeeIndices.Count > 0);

    float ChanceOf(AutoparkCar car) => boost.GetSpawnChance(car, car.Balance.GetSpawnChance(car.Level));
}
