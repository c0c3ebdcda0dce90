using System.Diagnostics;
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

    [Fact]
    public async Task The_real_program_keeps_what_it_confirmed_when_its_process_is_killed()
    {
        _world.Service.Dispose();
        await WithProgramAsync(async client =>
        {
            client.Offer.HandleOldPurchase("gems", 5, "t1");
            Assert.True(await _world.Drive(client.Profile.SaveUserProfileAsync("level 40"u8.ToArray())));
        }, _game);

        var desktop = new TestGame("desktop") { UserId = _game.UserId };
        await WithProgramAsync(client => Task.Run(() => Assert.Equal(1, client.Segmentation.PaymentCount)), desktop);
        Assert.Equal("level 40"u8, desktop.Progress!);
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

    [Theory]
    [InlineData(0, StatusCode.FailedPrecondition)]
    [InlineData(100, StatusCode.Unavailable)]
    public async Task An_answer_without_end_is_cut_off_by_its_length_or_its_time(int pause, StatusCode status)
    {
        var endless = new HttpResponseMessage { Content = new StreamContent(new EndlessStream(pause)) };
        var connection = new BackendConnectionSettings { MaxReplyLength = 100_000, RequestTimeout = TimeSpan.FromSeconds(pause > 0 ? .3 : 30) };
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(new Canned(endless), connection));
        var error = await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(new(HttpMethod.Post, "http://x"), default));
        Assert.Equal(status, error.StatusCode);
    }

    [Theory]
    [InlineData("a length that is a lie", -1)]
    [InlineData("a body without end", 0)]
    [InlineData("a byte now and then", 2000)]
    public async Task A_strange_caller_is_sent_away_and_the_others_are_served(string what, int pause)
    {
        await _world.HostAsync();
        using HttpContent content = pause < 0 ? new ByteArrayContent([0, 127, 255, 255, 255, 1]) : new StreamContent(new EndlessStream(pause));
        using var caller = new HttpClient { Timeout = TimeSpan.FromSeconds(60), DefaultRequestVersion = new(2, 0), DefaultVersionPolicy = HttpVersionPolicy.RequestVersionExact };
        try
        {
            using var response = await caller.PostAsync(new Uri(_world.Address.Uri, "IUserApiService/OpenGameAsync"), content);
            Assert.True(response.TrailingHeaders.GetValues("grpc-status").Single() == "3", what);
        }
        catch (Exception error) when (error is HttpRequestException or TaskCanceledException { InnerException: not TimeoutException })
        {
            // The backend hung up.
        }
        Assert.Equal(1, (await _world.StartAsync(_game)).Users.User!.UsrId);
    }

    public ValueTask DisposeAsync() => _world.DisposeAsync();

    async Task WithProgramAsync(Func<LiveOpsProvider, Task> play, TestGame game)
    {
        string[] arguments = [Path.Combine(AppContext.BaseDirectory, "Backend.dll"), "--data", _world.DatabasePath, "--address", "127.0.0.1:0"];
        using var program = Process.Start(new ProcessStartInfo("dotnet", arguments)
        {
            RedirectStandardOutput = true, Environment = { ["BACKEND_APIKEY"] = World.ApiKey, ["BACKEND_SECRETKEY"] = World.SecretKey },
        })!;
        try
        {
            _world.Address = BackendAddress.OnNetwork(new((await program.StandardOutput.ReadLineAsync())!.Split(' ')[^1]));
            using var client = await _world.StartAsync(game);
            await play(client);
        }
        finally
        {
            program.Kill();
            await program.WaitForExitAsync();
        }
    }

    static async Task AnswerAsync(TcpListener listener, string answer)
    {
        using var caller = await listener.AcceptTcpClientAsync();
        await caller.GetStream().WriteAsync(Encoding.ASCII.GetBytes(answer));
        await Task.Delay(1000);
    }

    /// <summary>Full buffers without a pause, single bytes with one.</summary>
    sealed class EndlessStream(int pauseMilliseconds) : MemoryStream
    {
        public override bool CanSeek => false;

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellation = default)
        {
            await Task.Delay(pauseMilliseconds, cancellation);
            return pauseMilliseconds > 0 ? 1 : buffer.Length;
        }
    }

    sealed class Canned(HttpResponseMessage response) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation) =>
            Task.FromResult(response);
    }
}
