using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>What other players see of this one. An empty avatar or frame is the one that everybody begins with.</summary>
public sealed record PublicProfile
{
    public int _lvl;
    public string _avt = "", _frm = "", _ctr = "";

    /// <summary>As the backend sends it, whatever a stranger has written there. What can't be read is a profile that tells nothing.</summary>
    public static PublicProfile From(byte[]? data) => Profiles.Read<PublicProfile>(data) is { _lvl: >= 0 } profile ? profile : new();
}

/// <summary>The badges that a player has, and those he shows off.</summary>
public sealed record EventProfile
{
    public List<int> _ids = [], _fav = [];

    /// <inheritdoc cref="PublicProfile.From"/>
    public static EventProfile From(byte[]? data) => Profiles.Read<EventProfile>(data);
}

static class Profiles
{
    static readonly Logger Log = new(nameof(Profiles));

    public static byte[] ToBytes(object profile) => Encoding.UTF8.GetBytes(Records.ToText(profile));

    public static T Read<T>(byte[]? data) where T : new()
    {
        try
        {
            return Records.FromText<T>(Encoding.UTF8.GetString(data ?? []));
        }
        catch (JsonException error)
        {
            Log.Error(error, $"An unreadable {typeof(T).Name}");
            return new();
        }
    }
}
