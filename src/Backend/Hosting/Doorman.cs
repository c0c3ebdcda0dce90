using System.Net;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Connections;

namespace Backend;

/// <summary>Stands before the gate, so that nobody can block it: an address gets a few connections at a time, and who says nothing has to go.</summary>
sealed class Doorman
{
    /// <summary>A game needs one. Behind some addresses lives a whole school.</summary>
    const int ConnectionsOfAddress = 64;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly PartitionedRateLimiter<ConnectionContext> _seats = PartitionedRateLimiter.Create<ConnectionContext, IPAddress>(connection =>
        RateLimitPartition.GetConcurrencyLimiter(
            Callers.GetHome(((IPEndPoint)connection.RemoteEndPoint!).Address), _ => new() { PermitLimit = ConnectionsOfAddress }));

    public ConnectionDelegate Count(ConnectionDelegate next) => async connection =>
    {
        using var seat = _seats.AttemptAcquire(connection);
        if (seat.IsAcquired) await next(connection);
        else connection.Abort();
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
}
