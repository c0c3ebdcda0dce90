using System.Net;

namespace Backend;

/// <summary>Keeps one caller from filling the backend with something: each home may bring so much of it an hour.</summary>
sealed class Callers(int mostAnHour)
{
    readonly Dictionary<IPAddress, int> _brought = [];
    DateTime _hour;

    /// <summary>Always within the game itself, where nobody has an address.</summary>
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

    /// <summary>Who has one address of the new kind has billions: the first half tells the home.</summary>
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
