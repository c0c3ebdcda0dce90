using System.Net;
using System.Threading.RateLimiting;

namespace Backend;

/// <summary>Keeps one caller from filling the backend with players: each home may bring so many new ones an hour.</summary>
sealed class Callers : IDisposable
{
    const int NewPlayersAnHour = 30;

    readonly PartitionedRateLimiter<IPAddress> _newPlayers = PartitionedRateLimiter.Create<IPAddress, IPAddress>(home =>
        RateLimitPartition.GetFixedWindowLimiter(home, _ => new() { PermitLimit = NewPlayersAnHour, Window = TimeSpan.FromHours(1) }));

    /// <summary>Always within the game itself, where nobody has an address.</summary>
    public bool MayBringPlayer(IPAddress? caller)
    {
        if (caller == null) return true;
        using var permit = _newPlayers.AttemptAcquire(GetHome(caller));
        return permit.IsAcquired;
    }

    public void Dispose() => _newPlayers.Dispose();

    /// <summary>Who has one address of the new kind has billions: the first half tells the home.</summary>
    public static IPAddress GetHome(IPAddress? address)
    {
        if (address == null) return IPAddress.None;
        if (address.IsIPv4MappedToIPv6) return address.MapToIPv4();
        var bytes = address.GetAddressBytes();
        if (bytes.Length > 8) bytes.AsSpan(8).Clear();
        return new(bytes);
    }
}
