using System.Text;
using System.Text.Json;
using Engine;
using LiveOps;

namespace Game;

/// <summary>Keeps level and country in the player's public profile up to date; the rest of it stays as the backend has it.</summary>
sealed class PublicProfileSync(GameStats stats, Runtime game)
{
    static readonly Logger Log = Logger.For<PublicProfileSync>();

    public void Start(LiveOpsProvider client)
    {
        stats.LevelIndexChanged += () => Send(client).Detach();
        Send(client).Detach();
    }

    Task Send(LiveOpsProvider client)
    {
        var profile = Read(client.Users.PublicProfileData ?? []);
        (profile._lvl, profile._ctr) = (stats.LevelNumber, game.Host.Country);
        return client.Profile.SavePublicProfileAsync(Encoding.UTF8.GetBytes(Records.ToText(profile)));
    }

    static PublicProfile Read(byte[] data)
    {
        try
        {
            return Records.FromText<PublicProfile>(Encoding.UTF8.GetString(data));
        }
        catch (JsonException error)
        {
            Log.Error(error, "The public profile is made anew");
            return new();
        }
    }
}
