using System.Net;

namespace Backend;

/// <summary>Keeps one caller from filling the backend: each address may bring only so much an hour.</summary>
sealed class Callers(int mostAnHour)
{
    readonly Dictionary<IPAddress, int> _brought = [];
    DateTime _hour;

    /// <summary>Always true within the game itself, where callers have no address.</summary>
    public bool MayBring(int amount, IPAddress? caller, DateTime now)
    {
        if (caller is null)
            return true;
        if ((now - _hour).Duration() >= TimeSpan.FromHours(1))
        {
            _brought.Clear();
            _hour = now;
        }
        var home = GetHome(caller);
        var brought = _brought.GetValueOrDefault(home) + amount;
        if (brought > mostAnHour)
            return false;
        _brought[home] = brought;
        return true;
    }

    /// <summary>The address by which a caller is counted. Of an IPv6 address it is the first half: its owner has billions that begin so.</summary>
    public static IPAddress GetHome(IPAddress address)
    {
        if (address.IsIPv4MappedToIPv6)
            return address.MapToIPv4();
        var bytes = address.GetAddressBytes();
        if (bytes.Length > 8)
            bytes.AsSpan(8).Clear();
        return new(bytes);
    }
}
