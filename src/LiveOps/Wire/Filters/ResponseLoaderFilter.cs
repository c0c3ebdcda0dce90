using Engine;
using Grpc.Core;

namespace LiveOps;

/// <summary>Gives every answer to all repositories, one after the other, before the caller sees it.</summary>
public sealed class ResponseLoaderFilter(
    IEnumerable<IBackendRepository> repositories, UserAuthStorage storage) : ICallFilter
{
    static readonly Logger Log = Logger.For<ResponseLoaderFilter>();

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        RemoteReply reply;
        try
        {
            reply = await next();
        }
        catch (RpcException error) when (error.StatusCode == ExtendedStatusCode.AuthTokenRejected)
        {
            // A call that was sent with the old token may come back when there is a new one.
            if (call.Headers.GetValue(HeaderName.UserToken) == storage.Token)
                storage.ResetToken();
            throw;
        }
        if (reply.Value is ResponseDto response)
            Load(call, response);
        return reply;
    }

    void Load(RemoteCall call, ResponseDto response)
    {
        try
        {
            foreach (var repository in repositories)
                repository.Update(response);
        }
        catch (Exception error)
        {
            Log.Error(error, $"{call.Method}: Response load failed");
            throw new ResponseLoadException($"{call.Method}: Response load failed: {error.Message}", error);
        }
    }
}
