using Engine;
using Grpc.Core;

namespace LiveOps;

/// <summary>Signs every call with the player's token, and logs in again when the backend refuses it.</summary>
public sealed class AuthenticationFilter(LiveOpsSettings settings, UserAuthStorage storage) : ICallFilter
{
    static readonly Logger Log = Logger.For<AuthenticationFilter>();

    /// <summary>Set for the calls of the login itself, which can't wait for it.</summary>
    readonly AsyncLocal<bool> _belongsToLogin = new();

    Task<bool>? _login;

    /// <summary>Logs the player in again; true when that worked. Without it a refused call stays refused.</summary>
    public Func<Task<bool>>? ReauthenticateHandler { get; set; }

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        // One id for all attempts, so that the backend knows a repeated call from a new one.
        call.Headers.Set(HeaderName.RequestId, Guid.NewGuid().ToString());
        var reply = await SendSignedAsync(call, next);
        if (reply.Status != StatusCode.Unauthenticated || _belongsToLogin.Value || ReauthenticateHandler is null)
            return reply;

        // Of several that were refused together, the first logs in for all.
        var isRenewed = storage.Token is { Length: > 0 } token && token != call.Headers.GetValue(HeaderName.UserToken);
        if (!isRenewed && _login is not { IsCompleted: false })
            _login = ReauthenticateAsync(ReauthenticateHandler);
        return isRenewed || await _login! ? await SendSignedAsync(call, next) : reply;
    }

    async Task<RemoteReply> SendSignedAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        call.Headers.Set(HeaderName.ApiKey, settings.ApiKey);
        call.Headers.Set(HeaderName.UserToken, storage.Token);
        var reply = await next();
        if (reply.Trailers.GetValue(HeaderName.UserToken) is { Length: > 0 } token)
            storage.UpdateToken(token);
        return reply;
    }

    async Task<bool> ReauthenticateAsync(Func<Task<bool>> logIn)
    {
        _belongsToLogin.Value = true;
        try
        {
            return await logIn();
        }
        catch (Exception error)
        {
            // It is not the caller's failure: he hears that his call was refused.
            if (error is not OperationCanceledException)
                Log.Error(error, "Re-auth failed");
            return false;
        }
    }
}
