using Engine;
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
        _ => null,
    };
}
