namespace Game;

/// <summary>
/// Chooses the balance of one of the campaign's levels. A level that has begun keeps the balance that it began with; a new one takes the
/// server's. Where that is missing or unusable, the level plays with the balance that came with the game.
/// </summary>
public sealed class CoreLevelBalanceService : LevelBalanceService, IUpgradePriceFactor
{
    readonly LevelBalance _chosen;

    public CoreLevelBalanceService(GameStats stats, MRemoteConfig remote)
    {
        var level = Campaign.Level(stats.LevelNumber);
        Stations = [.. level.Plots.Select(plot => plot.Business)];
        var documents = new LevelBalanceDocuments(stats.LevelNumber, stats.ManagersLevel, Stations, remote);
        // A save that has come from another machine brings no balance along. The server still sends the one that the level began with.
        var isKept = MLevelStats.HasBegun(level) && PrefsManager.HasKey(PrefKeys.LevelBalanceVersionKey);
        _chosen = (isKept ? documents.Kept() : documents.Sent()) ?? documents.Packaged();
        PrefsManager.SetInt(PrefKeys.LevelBalanceVersionKey, _chosen.Version);
    }

    /// <summary>The level's stations in build order.</summary>
    public IReadOnlyList<StationId> Stations { get; }

    public override CoreLevelBalanceConfig BalanceConfig => _chosen.Level;
    public override ManagerLevelBalanceConfig ManagerBalance => _chosen.Managers;
    public override SafeDouble GetCoefficient() => _chosen.MoneyCoefficient.AsSafeDouble();

    double IUpgradePriceFactor.Factor => _chosen.UpgradeCoefficient;
}
