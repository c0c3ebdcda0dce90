using System.Net;

namespace Backend;

/// <summary>Keeps one caller from filling the backend with players: each home may bring so many new ones an hour.</summary>
sealed class Callers
{
    const int NewPlayersAnHour = 30;

    readonly Dictionary<IPAddress, int> _newPlayers = [];
    DateTime _hour;

    /// <summary>Always within the game itself, where nobody has an address.</summary>
    public bool MayBringPlayer(IPAddress? caller, DateTime now)
    {
        if (caller == null) return true;
        if ((now - _hour).Duration() >= TimeSpan.FromHours(1))
        {
            _newPlayers.Clear();
            _hour = now;
        }
        var home = GetHome(caller);
        return (_newPlayers[home] = _newPlayers.GetValueOrDefault(home) + 1) <= NewPlayersAnHour;
    }

    /// <summary>Who has one address of the new kind has billions: the first half tells the home.</summary>
    public static IPAddress GetHome(IPAddress address)
    {
        if (address.IsIPv4MappedToIPv6) return address.MapToIPv4();
        var bytes = address.GetAddressBytes();
        if (bytes.Length > 8) bytes.AsSpan(8).Clear();
        return new(bytes);
    }
}
