using System.Net;
using System.Net.Sockets;
using System.Text;
using Grpc.Core;
using LiveOps;

namespace Backend.Tests;

public sealed class HostedTests : IAsyncDisposable
{
    readonly World _world = new();
    readonly TestGame _game = new();

    [Fact]
    public async Task Over_the_network_nothing_is_lost_when_the_backend_is_killed()
    {
        await _world.HostAsync();
        var client = await _world.StartAsync(_game);
        Assert.True(client.Offer.HandleOldPurchase("gems", 5, "t1"));
        await _world.Drive(client.Time.GetServerUtcStampAsync());

        await _world.CrashAsync();
        var nick = client.Profile.ChangeNickAsync("Dusty");
        await Task.Delay(100);
        await _world.HostAsync();
        Assert.True((await nick).IsSuccess);

        client = await _world.StartAsync(new TestGame("desktop") { UserId = _game.UserId });
        Assert.Equal(("Dusty", 1), (client.Users.User!.Nick, client.Segmentation.PaymentCount));
    }

    public static readonly TheoryData<string, string> Hosts = new()
    {
        { "silence", "" },
        { "another language", "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi" },
        { "bytes without end", new string('x', 100_000) },
    };

    [Theory]
    [MemberData(nameof(Hosts))]
    public async Task A_strange_host_gives_an_error_in_time(string what, string answer)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = AnswerAsync(listener, answer);
        var port = ((IPEndPoint)listener.LocalEndpoint).Port;
        var connection = new BackendConnectionSettings { RequestTimeout = TimeSpan.FromMilliseconds(300) };
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(new SocketsHttpHandler(), connection));
        var request = new HttpRequestMessage(HttpMethod.Post, $"http://127.0.0.1:{port}/a/b")
        {
            Version = HttpVersion.Version20, VersionPolicy = HttpVersionPolicy.RequestVersionExact,
        };
        var error = await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(request, default));
        Assert.True(error.StatusCode == StatusCode.Unavailable, what);
    }

    [Fact]
    public async Task An_answer_that_is_too_long_is_cut_off()
    {
        var endless = new HttpResponseMessage { Content = new ByteArrayContent(new byte[2000]) };
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(new Canned(endless), new() { MaxReplyLength = 1000 }));
        var error = await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(new(HttpMethod.Post, "http://x"), default));
        Assert.Equal(StatusCode.FailedPrecondition, error.StatusCode);
    }

    public ValueTask DisposeAsync() => _world.DisposeAsync();

    static async Task AnswerAsync(TcpListener listener, string answer)
    {
        using var caller = await listener.AcceptTcpClientAsync();
        await caller.GetStream().WriteAsync(Encoding.ASCII.GetBytes(answer));
        await Task.Delay(1000);
    }

    sealed class Canned(HttpResponseMessage response) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation) =>
            Task.FromResult(response);
    }
}
