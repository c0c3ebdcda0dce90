namespace Features;

/// <summary>Decides which cars come out of chests, and gives them.</summary>
public sealed class AutoparkChests(AutoparkBalance balance, AutoparkInventory inventory, AutoparkProgress progress, GameStats stats)
{
    static readonly Logger Log = Logger.For<AutoparkChests>();

    string? _next;

    /// <summary>Random numbers from 0 up to 1.</summary>
    internal Func<double> Draw { get; set; } = () => Runtime.Current.Random.Next();

    /// <summary>Chests until a legendary car is sure, counting that one.</summary>
    public int UntilLegendary => Math.Max(1, balance.LegendaryGuaranteeChests - progress.Data._lg);

    bool AreAllRaritiesBought => balance.AllRaritiesPurchasedChests > 0 && progress.Data._pc >= balance.AllRaritiesPurchasedChests;

    /// <summary>How likely a chest holds the rarity, once the player is far enough for all.</summary>
    public float GetBaseChance(AutoparkCarRarity rarity) =>
        balance.Rarities.Sum(any => any.ChestWeight) is > 0 and var all ? balance[rarity].ChestWeight / all : 0;

    /// <summary>Whether chests may hold the rarity for this player already.</summary>
    public bool IsAvailable(AutoparkCarRarity rarity) =>
        CarsOf(rarity).Length > 0 && (AreAllRaritiesBought || stats.LevelNumber >= balance[rarity].UnlockLevel);

    /// <summary>The stop of the highway, counted from 1, from which on chests hold the rarity.</summary>
    public int GetFirstStop(AutoparkCarRarity rarity) => balance[rarity].UnlockLevel + 1;

    /// <summary>The next chest holds this car, whatever luck says.</summary>
    public void ForceNext(string car) => _next = car;

    public IReadOnlyList<AutoparkCarDrop> Open(int chests, bool isBought = false)
    {
        var drops = new List<AutoparkCarDrop>();
        PrefsManager.Together(() =>
        {
            for (var i = 0; i < chests; i++)
            {
                if (OpenOne() is not { } drop)
                    continue;
                drops.Add(drop);
                Count(drop.Car.Rarity, isChest: true);
            }
            if (isBought)
                progress.Change(saved => saved._pc += chests);
        });
        if (drops.Count < chests)
            Log.Error($"the chest weights are empty, {chests - drops.Count} cars are not given");
        return drops;
    }

    /// <summary>Any cars of a rarity, however far the player is.</summary>
    public IReadOnlyList<AutoparkCarDrop> Give(AutoparkCarRarity rarity, int amount) => Give(() => Pick(rarity), amount);

    /// <summary>The car and copies of it.</summary>
    public IReadOnlyList<AutoparkCarDrop> Give(AutoparkCar car, int amount) => Give(() => car, amount);

    IReadOnlyList<AutoparkCarDrop> Give(Func<AutoparkCar> pick, int amount)
    {
        var drops = new List<AutoparkCarDrop>();
        PrefsManager.Together(() =>
        {
            for (var i = 0; i < amount; i++)
            {
                drops.Add(Add(pick()));
                Count(drops[^1].Car.Rarity, isChest: false);
            }
        });
        return drops;
    }

    /// <summary>What was promised comes first: the lesson's car, the legendary one that is due, the first of a rarity. Then luck decides.</summary>
    AutoparkCarDrop? OpenOne()
    {
        if (inventory.Cars.FirstOrDefault(car => car.Id == _next) is { } promised)
        {
            _next = null;
            return Add(promised);
        }
        if (UntilLegendary == 1 && IsAvailable(AutoparkCarRarity.Legendary))
            return Add(Pick(AutoparkCarRarity.Legendary), isGuarantee: true);
        var missing = AutoparkCarRarities.All.Where(rarity =>
            balance[rarity].IsFirstGuaranteed && IsAvailable(rarity) && !CarsOf(rarity).Any(car => car.IsUnlocked)).ToArray();
        return missing is [var first, ..] ? Add(Pick(first)) : Roll() is { } rolled ? Add(Pick(rolled)) : null;
    }

    AutoparkCarRarity? Roll()
    {
        var rarities = AutoparkCarRarities.All.Where(rarity => IsAvailable(rarity) && balance[rarity].ChestWeight > 0).ToArray();
        var point = Draw() * rarities.Sum(rarity => balance[rarity].ChestWeight);
        foreach (var rarity in rarities)
            if ((point -= balance[rarity].ChestWeight) < 0)
                return rarity;
        return rarities is [] ? null : rarities[^1];
    }

    AutoparkCar Pick(AutoparkCarRarity rarity)
    {
        var cars = CarsOf(rarity);
        return cars[Math.Min((int)(Draw() * cars.Length), cars.Length - 1)];
    }

    AutoparkCarDrop Add(AutoparkCar car, bool isGuarantee = false) => new(car, inventory.Add(car), isGuarantee);

    /// <summary>Counts the chests since the last legendary car. Chests that can't hold one don't count.</summary>
    void Count(AutoparkCarRarity rarity, bool isChest)
    {
        if (rarity == AutoparkCarRarity.Legendary)
            progress.Change(saved => saved._lg = 0);
        else if (isChest && IsAvailable(AutoparkCarRarity.Legendary))
            progress.Change(saved => saved._lg++);
    }

    AutoparkCar[] CarsOf(AutoparkCarRarity rarity) => [.. inventory.Cars.Where(car => car.Rarity == rarity)];
}
