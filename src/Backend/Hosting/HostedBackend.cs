using System.Net;
using System.Security.Cryptography.X509Certificates;
using Grpc.Core;
using LiveOps;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Backend;

/// <summary>The backend on the network, over HTTP/2. It answers exactly what it answers within the game.</summary>
public sealed class HostedBackend : IAsyncDisposable
{
    const int MaxBodyLength = 4 << 20;

    readonly WebApplication _application;

    HostedBackend(WebApplication application) => (_application, Address) = (application, new(application.Urls.First()));

    /// <summary>Where clients find it; with port 0 asked for, the one that was free.</summary>
    public Uri Address { get; }

    /// <summary>Without a certificate calls are not encrypted, which will do on one machine only.</summary>
    public static async Task<HostedBackend> StartAsync(
        BackendService service, IPEndPoint endPoint, X509Certificate2? certificate = null)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.ConfigureKestrel(server =>
        {
            server.Limits.MaxRequestBodySize = MaxBodyLength;
            server.Listen(endPoint, listen =>
            {
                listen.Protocols = HttpProtocols.Http2;
                if (certificate != null) listen.UseHttps(certificate);
            });
        });
        var application = builder.Build();
        application.MapPost("/{service}/{method}", context => AnswerAsync(service, context));
        await application.StartAsync();
        return new(application);
    }

    public Task WaitAsync() => _application.WaitForShutdownAsync();

    public ValueTask DisposeAsync() => _application.DisposeAsync();

    static async Task AnswerAsync(BackendService service, HttpContext context)
    {
        var request = await ReadAsync(context.Request);
        var reply = request == null ? PeerReply.Refuse(StatusCode.InvalidArgument) : await service.HandleAsync(request);
        context.Response.ContentType = "application/grpc";
        if (reply.Status == StatusCode.OK) await context.Response.Body.WriteAsync(GrpcFrame.Wrap(reply.Body));
        else await context.Response.StartAsync();
        context.Response.AppendTrailer("grpc-status", $"{(int)reply.Status}");
        foreach (var (name, value) in reply.Trailers) context.Response.AppendTrailer(name, value);
    }

    /// <summary>Null for what is no call. Slow and endless bodies are cut off by the server's limits.</summary>
    static async Task<PeerRequest?> ReadAsync(HttpRequest request)
    {
        try
        {
            var body = new MemoryStream();
            await request.Body.CopyToAsync(body);
            var headers = request.Headers.ToDictionary(header => header.Key.ToLowerInvariant(), header => header.Value.ToString());
            return new(request.Path.Value!.TrimStart('/'), headers, GrpcFrame.Unwrap(body.ToArray()));
        }
        catch (Exception error) when (error is InvalidDataException or IOException)
        {
            return null;
        }
    }
}
