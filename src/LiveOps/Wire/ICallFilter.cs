namespace LiveOps;

/// <summary>A step that every call passes on its way out and back.</summary>
public interface ICallFilter
{
    Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next);
}
