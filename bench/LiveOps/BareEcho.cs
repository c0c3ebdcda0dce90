using System.Net;
using Grpc.Core;
using Grpc.Net.Client;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.Logging;

namespace Bench;

/// <summary>A call that is answered with what it sent: the time that the network itself takes.</summary>
sealed class BareEcho(WebApplication server, GrpcChannel channel) : IAsyncDisposable
{
    static readonly Marshaller<byte[]> Bytes = Marshallers.Create(bytes => bytes, bytes => bytes);
    static readonly Method<byte[], byte[]> Method = new(MethodType.Unary, "Bench", "Echo", Bytes, Bytes);

    public static async Task<BareEcho> StartAsync()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.ConfigureKestrel(kestrel =>
            kestrel.Listen(IPAddress.Loopback, 0, listen => listen.Protocols = HttpProtocols.Http2));
        var server = builder.Build();
        server.MapPost("/Bench/Echo", async context =>
        {
            context.Response.ContentType = "application/grpc";
            await context.Request.Body.CopyToAsync(context.Response.Body);
            context.Response.AppendTrailer("grpc-status", "0");
        });
        await server.StartAsync();
        return new(server, GrpcChannel.ForAddress(server.Urls.First()));
    }

    public async Task CallAsync(byte[] message) =>
        await channel.CreateCallInvoker().AsyncUnaryCall(Method, null, default, message);

    public async ValueTask DisposeAsync()
    {
        channel.Dispose();
        await server.DisposeAsync();
    }
}
