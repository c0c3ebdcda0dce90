namespace Game;

/// <summary>Holds the numbers that belong to no level. They stay the same while a level runs.</summary>
public sealed class GameBalanceService
{
    public GameBalanceService(MRemoteConfig remote)
    {
        BalanceConfig = VersionedDocuments.Choose<GameBalanceConfig>(
            remote.GetStringValue(RemoteConfigNames.GameBalance), PrefKeys.GameBalanceKey, "game_balance", isForEveryone: false);
        LastConfigData = PrefsManager.HasKey(PrefKeys.ShortGameBalanceKey)
            ? PrefsManager.GetRecord<BalanceSummary>(PrefKeys.ShortGameBalanceKey)
            : NewConfigData;
        PrefsManager.SetRecord(PrefKeys.ShortGameBalanceKey, NewConfigData);
        PrefsManager.SetString(PrefKeys.LastGameBalanceVersionKey, BalanceConfig.Version.ToString());
    }

    public GameBalanceConfig BalanceConfig { get; }

    /// <summary>The balance with which the player last entered a level.</summary>
    public BalanceSummary LastConfigData { get; }

    public BalanceSummary NewConfigData => BalanceConfig.Summary;

    internal static GameBalanceConfig Packaged() => AssetLibrary.Require("balance/game_balance.json", Records.FromText<GameBalanceConfig>);
}
