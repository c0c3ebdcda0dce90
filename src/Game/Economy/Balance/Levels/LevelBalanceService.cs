using Engine;

namespace Game;

/// <summary>Holds the balance that the running level plays with.</summary>
public abstract class LevelBalanceService
{
    public abstract ILevelBalanceConfig BalanceConfig { get; }
}

/// <summary>Chooses the balance of one of the campaign's levels.</summary>
public sealed class CoreLevelBalanceService : LevelBalanceService
{
    static readonly Logger Log = Logger.For<CoreLevelBalanceService>();

    public CoreLevelBalanceService(GameStats stats)
    {
        var level = stats.LevelNumber % Campaign.Levels.Count;
        var document = new AssetLibrary(Log.Error).Load<string>($"balance/core_level_balance_0_{level}.json");
        BalanceConfig = Records.FromText<CoreLevelBalanceConfig>(document ?? "");
    }

    public override CoreLevelBalanceConfig BalanceConfig { get; }
}
