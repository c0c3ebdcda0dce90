using System.Globalization;
using Engine;
using Grpc.Core;

namespace LiveOps;

/// <summary>Tells the game when the backend has a new balance, or wants the game updated or closed.</summary>
public sealed class VersionActualityFilter(ApplicationUpdateEventHub hub) : ICallFilter
{
    static readonly Logger Log = Logger.For<VersionActualityFilter>();

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        try
        {
            var reply = await next();
            ProcessTrailers(reply.Trailers);
            return reply;
        }
        catch (RpcException error)
        {
            ProcessTrailers(error.Trailers);
            throw;
        }
    }

    void ProcessTrailers(Metadata trailers)
    {
        ProcessBalanceUpdate(trailers, HeaderName.UpdatedBalanceVersion, isForced: false);
        ProcessBalanceUpdate(trailers, HeaderName.UpdatedBalanceHash, isForced: false);
        ProcessBalanceUpdate(trailers, HeaderName.ForcedBalanceVersion, isForced: true);
        if (trailers.Get(HeaderName.ForcedApplicationUpdate) is not null)
            hub.OnUpdateReceived(ApplicationUpdateType.ForceUpdate);
        if (trailers.Get(HeaderName.TechWorks) is not null)
            hub.OnUpdateReceived(ApplicationUpdateType.TechWorks);
        if (trailers.Get(HeaderName.GameLocked) is not null)
            hub.OnUpdateReceived(ApplicationUpdateType.GameLock);
        if (trailers.Get(HeaderName.AppDowngrade) is not null)
            hub.OnUpdateReceived(ApplicationUpdateType.AppDowngrade);
    }

    void ProcessBalanceUpdate(Metadata trailers, string name, bool isForced)
    {
        if (trailers.GetValue(name) is not { } text)
            return;
        if (!int.TryParse(text, CultureInfo.InvariantCulture, out var version))
            Log.Error($"Failed to parse {name}: {text}");
        hub.OnBalanceUpdateReceived(version, isForced);
    }
}
