using System.Net;
using Microsoft.AspNetCore.Connections;

namespace Backend;

/// <summary>
/// Keeps callers from blocking the backend with connections. Each address gets a few at a time, and those that send nothing are closed. When all
/// places are taken, a new connection takes the oldest one's place at the address that has the most.
/// </summary>
sealed class Doorman
{
    const int Room = 2000;

    /// <summary>A game needs one connection, but a whole school may share an address.</summary>
    const int ConnectionsOfAddress = 64;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly Lock _lock = new();

    /// <summary>The open connections by their addresses, the oldest first.</summary>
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

    /// <summary>Closes connections that send nothing. Comes after the handshake, which has a time limit of its own.</summary>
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
            // Not logged, or callers who connect and say nothing could fill the log.
            connection.Abort();
            return;
        }
        await next(connection);
    };

    /// <param name="leaver">The connection that has to be closed to make room.</param>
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
