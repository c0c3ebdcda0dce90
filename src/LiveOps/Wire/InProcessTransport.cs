using System.Net;
using Grpc.Core;

namespace LiveOps;

/// <summary>Carries calls to a backend in the same process, with all that a real way has: headers, trailers and status.</summary>
public sealed class InProcessTransport(Func<PeerRequest, Task<PeerReply>> peer) : HttpMessageHandler
{
    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
    {
        if (request.Content is null)
            return new(HttpStatusCode.MethodNotAllowed);
        var frame = await request.Content.ReadAsByteArrayAsync(cancellation);
        var headers = request.Headers.ToDictionary(header => header.Key, header => header.Value.First());
        var method = request.RequestUri!.AbsolutePath.TrimStart('/');
        var reply = await peer(new(method, headers, GrpcFrame.Unwrap(frame))).WaitAsync(cancellation);

        var response = new HttpResponseMessage(HttpStatusCode.OK)
        {
            Version = HttpVersion.Version20,
            RequestMessage = request,
            Content = new ByteArrayContent(reply.Status == StatusCode.OK ? GrpcFrame.Wrap(reply.Body) : []),
        };
        response.Content.Headers.ContentType = new("application/grpc");
        response.TrailingHeaders.Add("grpc-status", $"{(int)reply.Status}");
        foreach (var (name, value) in reply.Trailers)
            response.TrailingHeaders.Add(name, value);
        return response;
    }
}

/// <summary>A call as the backend gets it. The body still carries its tag.</summary>
public sealed record PeerRequest(string Method, IReadOnlyDictionary<string, string> Headers, ReadOnlyMemory<byte> Body)
{
    /// <summary>None within the game itself.</summary>
    public IPAddress? Caller { get; init; }

    public string? GetHeader(string name) => Headers.GetValueOrDefault(name);
}

/// <summary>An answer as the backend gives it.</summary>
public sealed record PeerReply(StatusCode Status, byte[] Body, IReadOnlyDictionary<string, string> Trailers)
{
    public static PeerReply Refuse(StatusCode status) => new(status, [], new Dictionary<string, string>());
}
