using R3;

namespace Features;

/// <summary>The player's cars: gives them, levels them with parts, and adds stars for copies. Every step is saved as a whole.</summary>
public sealed partial class AutoparkInventory
{
    const int TenLevels = 10;

    readonly AutoparkProgress _progress;
    readonly AutoparkOnboarding _onboarding;
    readonly BalanceProvider _parts;
    readonly QuestEvents _quests;
    readonly MAnalytics _analytics;
    readonly Subject<Unit> _changed = new();
    readonly Subject<AutoparkCar> _starAdded = new();

    public AutoparkInventory(
        AutoparkBalance balance, AutoparkProgress progress, AutoparkOnboarding onboarding, GameStats stats, QuestEvents quests, MAnalytics analytics)
    {
        (_progress, _onboarding, _parts, _quests, _analytics) = (progress, onboarding, stats.Get(RewardId.CurrencyAutoparkParts), quests, analytics);
        Cars =
        [
            .. from entry in balance.Cars.DistinctBy(car => car.Id)
               let config = AutoparkCars.All.FirstOrDefault(car => car.Id == entry.Id)
               where config is not null
               select new AutoparkCar(config, balance[entry.Rarity], Find(entry.Id)),
        ];
    }

    /// <summary>All cars, also those that the player lacks, in the order of the collection.</summary>
    public IReadOnlyList<AutoparkCar> Cars { get; }

    /// <summary>Found cars before missing ones, and in both groups the rarest first.</summary>
    public IReadOnlyList<AutoparkCar> SortedCars => [.. Cars.OrderByDescending(car => car.IsUnlocked).ThenByDescending(car => car.Rarity)];

    /// <summary>A car has come or grown, or was looked at.</summary>
    public Observable<Unit> Changed => _changed;
    public Observable<AutoparkCar> StarAdded => _starAdded;

    /// <exception cref="KeyNotFoundException">The collection has no such car.</exception>
    public AutoparkCar this[string id] => Cars.FirstOrDefault(car => car.Id == id) ?? throw new KeyNotFoundException($"Unknown autopark car id: {id}");

    public bool IsNew(AutoparkCar car) => car.IsUnlocked && _progress.Data._new.Contains(car.Id);

    /// <summary>The player can afford a level or a star for the car.</summary>
    public bool CanGrow(AutoparkCar car) => GetUpgradeState(car) == AutoparkCarUpgradeState.Available || GetStarState(car) == AutoparkCarStarState.Available;

    /// <summary>Cars that the player has looked at are no longer marked as new.</summary>
    public void MarkSeen(params IEnumerable<AutoparkCar> cars)
    {
        if (cars.Where(IsNew).ToArray() is { Length: > 0 } seen)
            Change(saved => saved._new.RemoveAll(id => seen.Any(car => car.Id == id)));
    }

    /// <summary>Gives the player the car, or another copy of it.</summary>
    /// <returns>Whether the car is new to the player.</returns>
    internal bool Add(AutoparkCar car)
    {
        var isNew = !car.IsUnlocked;
        PrefsManager.Together(() =>
        {
            Change(saved =>
            {
                if (isNew)
                {
                    car.Unlock();
                    saved._new.Add(car.Id);
                }
                else
                    car.AddDuplicates(1);
            });
            _quests.OnAutoparkCarAdding(1);
        });
        return isNew;
    }

    /// <summary>How many levels a tap buys: ten at the most, as many as the parts pay for, or one.</summary>
    public int GetUpgradeLevels(AutoparkCar car, AutoparkUpgradeMode mode) => mode switch
    {
        AutoparkUpgradeMode.Max => Math.Max(1, GetAffordableLevels(car)),
        AutoparkUpgradeMode.Ten => Math.Min(TenLevels, car.MaxLevel - car.Level),
        _ => 1,
    };

    /// <summary>In parts.</summary>
    public int GetUpgradesCost(AutoparkCar car, int levels) =>
        car.IsUnlocked ? Enumerable.Range(car.Level, Math.Clamp(car.MaxLevel - car.Level, 0, levels)).Sum(car.Balance.GetUpgradeCost) : 0;

    public int GetAffordableLevels(AutoparkCar car)
    {
        var levels = 0;
        while (car.IsUnlocked && car.Level + levels < car.MaxLevel && GetUpgradesCost(car, levels + 1) <= _parts.CurrentAmount)
            levels++;
        return levels;
    }

    public AutoparkCarUpgradeState GetUpgradeState(AutoparkCar car, int levels = 1) =>
        !car.IsUnlocked ? AutoparkCarUpgradeState.Locked
        : !_onboarding.IsUpgradeOpened ? AutoparkCarUpgradeState.Closed
        : car.IsMaxLevel ? AutoparkCarUpgradeState.MaxLevel
        : GetUpgradesCost(car, levels) > _parts.CurrentAmount ? AutoparkCarUpgradeState.NotEnoughCurrency
        : AutoparkCarUpgradeState.Available;

    /// <summary>Takes the parts, and stops at the highest level that the car's stars allow.</summary>
    /// <returns>False when something is in the way: see <see cref="GetUpgradeState"/>.</returns>
    public bool Upgrade(AutoparkCar car, int levels = 1)
    {
        if (levels < 1 || GetUpgradeState(car, levels) != AutoparkCarUpgradeState.Available)
            return false;
        var (cost, before) = (GetUpgradesCost(car, levels), car.Level);
        _parts.TryPay(cost, new("car_upgrade", detail: car.Id), () =>
        {
            Change(_ =>
            {
                for (var i = 0; i < levels && !car.IsMaxLevel; i++)
                    car.LevelUp();
            });
            for (var level = before; level < car.Level; level++)
                _quests.OnAutoparkCarUpgraded();
        });
        _analytics.Send("car_upgrade", ("car_id", car.Id), ("rarity", $"{car.Rarity}".ToLowerInvariant()), ("level", car.Level), ("parts_spent", cost));
        return true;
    }

    void Change(Action<AutoparkSavedData> change)
    {
        _progress.Change(change);
        _changed.OnNext(default);
    }

    /// <summary>What is saved of a car. Cars that the player lacks get an entry too, which holds their copies.</summary>
    AutoparkCarSavedData Find(string id)
    {
        if (_progress.Data._c.Find(car => car._id == id) is { } saved)
            return saved;
        var fresh = new AutoparkCarSavedData { _id = id };
        _progress.Data._c.Add(fresh);
        return fresh;
    }
}

/// <summary>How many levels a tap on the large button buys.</summary>
public enum AutoparkUpgradeMode { Single, Ten, Max }

public enum AutoparkCarUpgradeState
{
    Available,

    /// <summary>The player lacks the car.</summary>
    Locked,

    /// <summary>The player hasn't learned about levels yet.</summary>
    Closed,
    MaxLevel,
    NotEnoughCurrency,
}
