namespace Game;

/// <summary>The numbers that belong to no level. Each feature has a file with its part of the document.</summary>
public sealed partial class GameBalanceConfig : IVersionedConfig
{
    readonly int _version = 0;
    readonly bool _useForNewPlayersOnly = false;
    readonly bool _isTemporary = false;
    readonly string _uniqueName = "", _metaData = "";

    public int Version => _version;
    public bool UseForNewPlayersOnly => _useForNewPlayersOnly;
    public bool IsTemporary => _isTemporary;
    public BalanceSummary Summary => new(_uniqueName, _version, _metaData);

    [field: NotSaved] GameBalanceConfig Packaged => field ??= GameBalanceService.Packaged();

    public void Check(BalanceReport report)
    {
        report.Require(_version >= 1, "the game balance has no version");
        CheckManagers(report);
        CheckChests(report);
        CheckShop(report);
        CheckVault(report);
        CheckGifts(report);
    }

    /// <summary>Beyond its end a list goes on with its last number.</summary>
    static T At<T>(IReadOnlyList<T> list, int index) => list[Math.Clamp(index, 0, list.Count - 1)];
}
