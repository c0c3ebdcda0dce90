using Engine;

namespace Game;

/// <summary>Holds the numbers that belong to no level. They stay the same while a level runs.</summary>
public sealed class GameBalanceService
{
    public GameBalanceService(MRemoteConfig remote)
    {
        BalanceConfig = VersionedDocuments.Choose(remote.GetStringValue(RemoteConfigNames.GameBalance), PrefKeys.GameBalanceKey, Packaged, isForEveryone: false);
        PrefsManager.SetString(PrefKeys.LastGameBalanceVersionKey, BalanceConfig.Version.ToString());
    }

    public GameBalanceConfig BalanceConfig { get; }

    internal static GameBalanceConfig Packaged() => AssetLibrary.Require("balance/game_balance.json", Records.FromText<GameBalanceConfig>);
}
