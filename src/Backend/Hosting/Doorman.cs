using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Backend;

/// <summary>
/// Stands before the gate, so that nobody can block it. An address gets a few connections at a time, and who says nothing has to go. When the
/// house is full, whoever comes takes the place of one of those who have the most.
/// </summary>
sealed class Doorman
{
    const int Room = 2000;

    /// <summary>A game needs one. Behind some addresses lives a whole school.</summary>
    const int ConnectionsOfAddress = 64;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly Lock _lock = new();

    /// <summary>By their addresses; those that came first stand first.</summary>
    readonly Dictionary<IPAddress, List<ConnectionContext>> _guests = [];
    int _count;

    public ConnectionDelegate Count(ConnectionDelegate next) => async connection =>
    {
        var home = Callers.GetHome(((IPEndPoint)connection.RemoteEndPoint!).Address);
        if (!TryAdmit(connection, home, out var leaver))
        {
            connection.Abort();
            return;
        }
        leaver?.Abort();
        try
        {
            await next(connection);
        }
        finally
        {
            Remove(connection, home);
        }
    };

    /// <summary>Comes after the handshake, which has a time of its own.</summary>
    public static ConnectionDelegate Listen(ConnectionDelegate next) => async connection =>
    {
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(connection.ConnectionClosed);
        timeout.CancelAfter(Patience);
        try
        {
            // Looks at the first bytes without taking them.
            var input = connection.Transport.Input;
            input.AdvanceTo((await input.ReadAsync(timeout.Token)).Buffer.Start);
        }
        catch (Exception error) when (error is OperationCanceledException or IOException)
        {
            // Whoever knocks and runs away is no news: the log would be full of him.
            connection.Abort();
            return;
        }
        await next(connection);
    };

    /// <param name="leaver">Has to go for it.</param>
    bool TryAdmit(ConnectionContext connection, IPAddress home, out ConnectionContext? leaver)
    {
        leaver = null;
        lock (_lock)
        {
            var own = _guests.GetValueOrDefault(home, []);
            if (own.Count >= ConnectionsOfAddress)
                return false;
            if (_count >= Room)
            {
                var (crowded, guests) = _guests.MaxBy(address => address.Value.Count);
                if (guests.Count <= own.Count + 1)
                    return false;
                leaver = guests[0];
                Forget(leaver, crowded);
            }
            _guests[home] = own;
            own.Add(connection);
            _count++;
            return true;
        }
    }

    void Remove(ConnectionContext connection, IPAddress home)
    {
        lock (_lock)
            Forget(connection, home);
    }

    void Forget(ConnectionContext connection, IPAddress home)
    {
        if (!_guests.TryGetValue(home, out var guests) || !guests.Remove(connection))
            return;
        _count--;
        if (guests.Count == 0)
            _guests.Remove(home);
    }
}
