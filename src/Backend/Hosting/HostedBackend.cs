using System.Net;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Backend;

/// <summary>The backend on the network, over HTTP/2. It answers exactly what it answers within the game.</summary>
public sealed class HostedBackend : IAsyncDisposable
{
    readonly WebApplication _application;

    HostedBackend(WebApplication application) => (_application, Address) = (application, new(application.Urls.First()));

    /// <summary>Where clients find it; with port 0 asked for, the one that was free.</summary>
    public Uri Address { get; }

    /// <summary>Without a certificate calls are not encrypted, which will do on one machine only.</summary>
    public static async Task<HostedBackend> StartAsync(BackendService service, IPEndPoint endPoint, X509Certificate2? certificate = null)
    {
        if (certificate is null && !IPAddress.IsLoopback(endPoint.Address))
            throw new ArgumentException($"{endPoint} needs a certificate");
        var builder = WebApplication.CreateSlimBuilder();
        // Beside the backend's own log: whoever starts the program reads its address from the other stream.
        builder.Logging.SetMinimumLevel(LogLevel.Warning).AddConsole(console => console.LogToStandardErrorThreshold = LogLevel.Trace);
        // What the server only warns of is the noise that callers make. They could fill the disk with it.
        builder.Logging.AddFilter("Microsoft.AspNetCore.Server.Kestrel", LogLevel.Error);
        // Why it can't start is said by whoever starts it.
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.Critical);
        builder.WebHost.UseSockets(sockets => sockets.MaxReadBufferSize = 64 << 10);
        var doorman = new Doorman();
        builder.WebHost.ConfigureKestrel(server =>
        {
            // What callers can make the server hold before the gate sees it. A game makes few calls at a time.
            server.Limits.Http2.MaxStreamsPerConnection = 8;
            server.Limits.Http2.InitialConnectionWindowSize = server.Limits.Http2.InitialStreamWindowSize = 64 << 10;
            server.Listen(endPoint, listen =>
            {
                listen.Protocols = HttpProtocols.Http2;
                listen.Use(doorman.Count);
                if (certificate is not null)
                    listen.UseHttps(certificate);
                listen.Use(Doorman.Listen);
            });
        });
        var application = builder.Build();
        application.MapPost("/{service}/{method}", new Gate(service).ServeAsync);
        await application.StartAsync();
        return new(application);
    }

    public Task WaitAsync() => _application.WaitForShutdownAsync();

    public ValueTask DisposeAsync() => _application.DisposeAsync();
}
