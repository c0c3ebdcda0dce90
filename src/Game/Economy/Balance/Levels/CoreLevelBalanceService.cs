namespace Game;

/// <summary>
/// Chooses the balance of one of the campaign's levels. A level that has begun keeps what it began with; a new one takes
/// what a server has sent. Where that is missing or no good, the balance that came with the game takes its place.
/// </summary>
public sealed class CoreLevelBalanceService : LevelBalanceService, IUpgradePriceFactor
{
    readonly LevelBalance _chosen;

    public CoreLevelBalanceService(GameStats stats, MRemoteConfig remote)
    {
        Stations = [.. Campaign.Level(stats.LevelNumber).Plots.Select(plot => plot.Business)];
        var documents = new LevelBalanceDocuments(stats.LevelNumber, Stations, remote);
        _chosen = (MLevelStats.IsCoreLevelProgressEmpty(Stations[0].Type) ? documents.Sent() : documents.Kept()) ?? documents.Packaged();
        PrefsManager.SetInt(PrefKeys.LevelBalanceVersionKey, _chosen.Version);
    }

    /// <summary>In build order.</summary>
    public IReadOnlyList<StationId> Stations { get; }

    public override CoreLevelBalanceConfig BalanceConfig => _chosen.Level;
    public override ManagerLevelBalanceConfig ManagerBalance => _chosen.Managers;
    public override SafeDouble GetCoefficient() => _chosen.MoneyCoefficient.AsSafeDouble();

    double IUpgradePriceFactor.Factor => _chosen.MoneyCoefficient;
}
