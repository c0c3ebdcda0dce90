using System.Net;
using Grpc.Core;

namespace LiveOps;

/// <summary>Brings a call to the backend and its whole answer back, within a time and a size. It needs no frames of the game.</summary>
public sealed class Http2MessageHandler(HttpMessageHandler transport, BackendConnectionSettings settings) : HttpMessageHandler
{
    // Hidden from the gRPC channel, which would otherwise connect by itself, and refuse all calls for up to two minutes after a failure.
    readonly HttpMessageInvoker _transport = new(transport);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
    {
        using var timeout = new CancellationTokenSource(settings.RequestTimeout);
        using var either = CancellationTokenSource.CreateLinkedTokenSource(timeout.Token, cancellation);
        try
        {
            var response = await Task.Run(() => _transport.SendAsync(request, either.Token)).ConfigureAwait(false);

            // Letting go of the body hangs up on a peer that is still sending.
            using var body = response.Content;
            if (response.StatusCode != HttpStatusCode.OK)
                throw new RpcException(new(ConvertStatusCode(response.StatusCode), ""));
            response.Content = await ReadAsync(body, either.Token).ConfigureAwait(false);
            return response;
        }
        catch (Exception error) when (error is HttpRequestException or IOException || timeout.IsCancellationRequested)
        {
            throw new RpcException(new(StatusCode.Unavailable, "No answer from the backend", error));
        }
    }

    protected override void Dispose(bool disposing) => _transport.Dispose();

    async Task<HttpContent> ReadAsync(HttpContent content, CancellationToken cancellation)
    {
        var body = new MemoryStream();
        var stream = await content.ReadAsStreamAsync(cancellation).ConfigureAwait(false);
        var buffer = new byte[16 << 10];
        while (await stream.ReadAsync(buffer, cancellation).ConfigureAwait(false) is > 0 and var length)
        {
            if (body.Length + length > settings.MaxReplyLength)
                throw new RpcException(new(StatusCode.FailedPrecondition, "The answer of the backend is too long"));
            body.Write(buffer, 0, length);
        }
        var whole = new ByteArrayContent(body.GetBuffer(), 0, (int)body.Length);
        whole.Headers.ContentType = content.Headers.ContentType;
        return whole;
    }

    static StatusCode ConvertStatusCode(HttpStatusCode code) => code switch
    {
        HttpStatusCode.Unauthorized => StatusCode.Unauthenticated,
        HttpStatusCode.Forbidden => StatusCode.PermissionDenied,
        HttpStatusCode.NotFound => StatusCode.NotFound,
        HttpStatusCode.TooManyRequests or HttpStatusCode.BadGateway
            or HttpStatusCode.ServiceUnavailable or HttpStatusCode.GatewayTimeout => StatusCode.Unavailable,
        _ => StatusCode.Unknown,
    };
}
