namespace Features;

/// <summary>A car of the collection, and how far the player has brought it. <see cref="AutoparkInventory"/> changes it.</summary>
public sealed class AutoparkCar
{
    readonly AutoparkCarSavedData _saved;

    internal AutoparkCar(AutoparkCarConfig config, AutoparkRarityBalance balance, AutoparkCarSavedData saved) => (Config, Balance, _saved) = (config, balance, saved);

    public AutoparkCarConfig Config { get; }
    public AutoparkRarityBalance Balance { get; }

    public string Id => Config.Id;
    public AutoparkCarRarity Rarity => Balance.Rarity;

    /// <summary>The player has found the car. Until then it has neither level nor stars, but may have copies.</summary>
    public bool IsUnlocked => _saved._lv > 0;

    /// <summary>From 1. If a newer balance allows less than the player has reached, it is what the balance allows.</summary>
    public int Level => Math.Clamp(_saved._lv, 0, MaxLevel);
    public int Stars => Math.Clamp(_saved._st, Balance.StartStars, MaxStars);

    /// <summary>Copies that the player hasn't spent.</summary>
    public int Duplicates => Math.Max(0, _saved._dp);

    public int MaxStars => Balance.MaxStars;
    public int MaxLevel => Balance.GetMaxLevel(Stars);
    public bool IsMaxLevel => Level >= MaxLevel;
    public bool IsMaxStars => Stars >= MaxStars;

    /// <summary>What a visit in this car is multiplied by.</summary>
    public double IncomeMultiplier => IsUnlocked ? Math.Round(Balance.GetProfit(Level), 2) : 1;

    internal void Unlock() => (_saved._lv, _saved._st) = (1, Balance.StartStars);
    internal void LevelUp() => _saved._lv = Level + 1;
    internal void AddStar() => _saved._st = Math.Min(Stars + 1, MaxStars);
    internal void AddDuplicates(int copies) => _saved._dp = Math.Max(0, Duplicates + copies);
}
