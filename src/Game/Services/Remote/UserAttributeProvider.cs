using LiveOps;

namespace Game;

/// <summary>What a remote value may depend on.</summary>
sealed class UserAttributeProvider(Runtime game, GameStats stats) : IFeatureAttributes
{
    public Guid UserId => PrefsManager.UserId;

    public object? Get(string name) => name switch
    {
        "version" => game.Host.AppVersion,
        "install_version" => PlayerVersionRecorder.FirstVersion,
        "language" => Texts.Language,
        "country" => game.Host.Country,
        "payments" => new LocalConfig(PrefsManager.Device).LastPaymentCount,
        "level" => stats.LevelNumber,
        "state" => stats.StateNumber,
        "session" => stats.SessionNumber,
        "stations" => MLevelStats.GetZoneIDStatic(),
        "finished_level_event" => HasFinished(PrefKeys.IsAnyLevelEventFinished),
        "finished_ui_event" => HasFinished(PrefKeys.IsAnyUIEventFinished),
        "finished_offer_event" => HasFinished(PrefKeys.IsAnyOfferEventFinished),
        "finished_leaderboard" => HasFinished(PrefKeys.IsAnyLBEventFinished),
        "finished_hybrid_event" => HasFinished(PrefKeys.IsAnyHybridEventFinished),
        _ => null,
    };

    /// <summary>Events note it when the player has been through one of their kind.</summary>
    static bool HasFinished(string key) => PrefsManager.GetBool(key);
}
