using System.Collections.Concurrent;
using Engine;
using Grpc.Core;
using Grpc.Net.Client;

namespace LiveOps;

/// <summary>The one way to the backend. All calls pass the same filters, so they run one at a time.</summary>
public sealed class RuntimeServiceProvider : IDisposable
{
    /// <summary>The version of the calls themselves.</summary>
    public const string PackageVersion = "0.9.75";

    static readonly Marshaller<byte[]> Bytes = Marshallers.Create(bytes => bytes, bytes => bytes);

    /// <summary>By name. A channel keeps something for each method that it has met, so all calls have to share them.</summary>
    static readonly ConcurrentDictionary<string, Method<byte[], byte[]>> Methods = [];

    readonly GrpcChannel _channel;
    readonly CallInvoker _invoker;
    readonly RequestHashUtility _hash;
    readonly ICallFilter[] _filters;

    public RuntimeServiceProvider(
        BackendAddress address, BackendConnectionSettings connection, LiveOpsSettings settings,
        AuthenticationFilter authentication, RequestLimiter limiter, RetryFilter retry,
        VersionActualityFilter versions, ResponseLoaderFilter loader, BackendTimeRepository time)
    {
        _hash = new(settings.SecretKey);
        _filters = [authentication, limiter, retry, versions, loader, time];
        _channel = GrpcChannel.ForAddress(address.Uri, new()
        {
            HttpHandler = new Http2MessageHandler(address.CreateTransport(), connection with { RequestTimeout = address.Patience ?? connection.RequestTimeout }),
            DisposeHttpClient = true,
            MaxReceiveMessageSize = connection.MaxReplyLength,
            ThrowOperationCanceledOnCancellation = true,
        });
        _invoker = _channel.CreateCallInvoker();
    }

    /// <summary>A way for calls that concern no other part of the client.</summary>
    public static RuntimeServiceProvider Create(BackendAddress address, LiveOpsSettings settings, TimeProvider time)
    {
        var connection = new BackendConnectionSettings();
        var storage = new UserAuthStorage();
        return new(
            address, connection, settings, new(settings, storage), new(new(), time, Random.Shared),
            new(connection, time, Random.Shared), new(new()), new([], storage), new(time));
    }

    /// <summary>Null when the call failed for good.</summary>
    public async Task<TReply?> CallAsync<TRequest, TReply>(string method, TRequest request, CallMode mode = default) where TReply : class
    {
        var call = new RemoteCall(method, BalanceSerializer.Serialize(request), mode);
        call.Headers.Set(HeaderName.PackageVersion, PackageVersion);
        var reply = await PassAsync<TReply>(call, filter: 0);
        return (TReply?)reply.Value;
    }

    public void Dispose() => _channel.Dispose();

    Task<RemoteReply> PassAsync<TReply>(RemoteCall call, int filter) where TReply : class => filter < _filters.Length
        ? _filters[filter].SendAsync(call, () => PassAsync<TReply>(call, filter + 1))
        : Background.Run(() => SendAsync<TReply>(call));

    async Task<RemoteReply> SendAsync<TReply>(RemoteCall call) where TReply : class
    {
        using var sent = _invoker.AsyncUnaryCall(
            Find(call.Method), null, new(call.Headers, cancellationToken: call.Mode.Cancellation), _hash.AppendHash(call.Body, call.RequestId));
        var raw = await sent;
        var trailers = sent.GetTrailers();

        // Nothing is read before the answer has proved to be one, and to belong to this call.
        var data = _hash.GetRequestData(raw, call.RequestId);
        if (trailers.GetValue(HeaderName.RequestId) is var received && received != call.RequestId)
            throw new InvalidDataException($"Sent RequestId does not match received: {call.RequestId} - {received ?? "null"}");
        var value = BalanceSerializer.Deserialize<TReply?>(data)
            ?? throw new ResponseLoadException($"{call.Method}: Empty {typeof(TReply).Name} received, cannot retry");
        return new(StatusCode.OK, value, trailers);
    }

    static Method<byte[], byte[]> Find(string name) => Methods.GetOrAdd(name, static name =>
    {
        var parts = name.Split('/');
        return new(MethodType.Unary, parts[0], parts[1], Bytes, Bytes);
    });
}
