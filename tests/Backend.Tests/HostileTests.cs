using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using Grpc.Core;
using LiveOps;
using Microsoft.Extensions.Time.Testing;

namespace Backend.Tests;

/// <summary>Over the real network, with a peer at the other end that means harm.</summary>
public sealed class HostileTests
{
    static readonly RequestHashUtility Hash = new(World.SecretKey);

    [Theory]
    [InlineData("")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi")]
    [InlineData("\xff\xff\xff and all that follows is noise")]
    public async Task A_strange_host_gives_an_error_in_time(string answer)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var address = BackendAddress.OnNetwork(new($"http://{listener.LocalEndpoint}"));
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(address.CreateTransport(), new() { RequestTimeout = TimeSpan.FromSeconds(.5) }));
        _ = AnswerAsync();
        var error = await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(Post(address.Uri, new ByteArrayContent([])), default));
        Assert.Equal(StatusCode.Unavailable, error.StatusCode);

        async Task AnswerAsync()
        {
            using var caller = await listener.AcceptTcpClientAsync();
            await caller.GetStream().WriteAsync(Encoding.Latin1.GetBytes(answer));
            await caller.GetStream().CopyToAsync(Stream.Null);
        }
    }

    [Fact]
    public async Task A_connection_that_leads_nowhere_any_more_gives_way_to_a_new_one()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var address = BackendAddress.OnNetwork(new($"http://{listener.LocalEndpoint}"));
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(address.CreateTransport(), new() { RequestTimeout = TimeSpan.FromSeconds(2) }));
        var isReplaced = FallSilentAsync();
        for (var call = 0; call < 20 && !isReplaced.IsCompleted; call++)
            await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(Post(address.Uri, new ByteArrayContent([])), default));
        Assert.True(isReplaced.IsCompletedSuccessfully);

        async Task FallSilentAsync()
        {
            using var caller = await listener.AcceptTcpClientAsync();
            await caller.GetStream().WriteAsync((byte[])[0, 0, 0, 4, 0, 0, 0, 0, 0]);
            using var next = await listener.AcceptTcpClientAsync();
        }
    }

    [Theory]
    [InlineData(0, StatusCode.FailedPrecondition)]
    [InlineData(100, StatusCode.Unavailable)]
    public async Task An_answer_without_end_is_cut_off_by_its_length_or_its_time(int pause, StatusCode status)
    {
        var endless = new EndlessStream([], pause);
        var connection = new BackendConnectionSettings { RequestTimeout = TimeSpan.FromSeconds(pause > 0 ? .3 : 60) };
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(new Canned(new() { Content = new StreamContent(endless) }), connection));
        var error = await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(new(HttpMethod.Post, "http://x"), default));
        Assert.Equal((status, false), (error.StatusCode, endless.CanRead));
        Assert.InRange(endless.Given, 0, 5 << 20);
    }

    [Theory]
    [InlineData(401, StatusCode.Unauthenticated)]
    [InlineData(429, StatusCode.Unavailable)]
    [InlineData(503, StatusCode.Unavailable)]
    [InlineData(500, StatusCode.Unknown)]
    public async Task What_stands_before_the_backend_is_understood(int code, StatusCode status)
    {
        using var transport = new HttpMessageInvoker(new Http2MessageHandler(new Canned(new((HttpStatusCode)code)), new()));
        Assert.Equal(status, (await Assert.ThrowsAsync<RpcException>(() => transport.SendAsync(new(HttpMethod.Post, "http://x"), default))).StatusCode);
    }

    [Fact]
    public async Task A_crowd_of_hostile_callers_gets_errors_and_little_memory_and_the_players_are_served()
    {
        var time = new FakeTimeProvider(new(2026, 1, 6, 0, 0, 0, TimeSpan.Zero));
        using var program = new HostedProgram(time);
        var hoarder = Opening();
        Assert.Equal(1, await OpenGameAsync(hoarder, savedGame: RandomNumberGenerator.GetBytes(1_000_000)));
        var before = program.PeakMemory;

        byte[] largest = GrpcFrame.Wrap(new byte[BackendService.MaxCallLength]);
        var swarm = Sign(BalanceSerializer.Serialize(new object?[3_000_000]));
        var nest = Sign([.. Enumerable.Repeat((byte)0x91, 500_000), 0xC0]);
        (string What, Func<HttpContent> Body)[] attacks =
        [
            ("a length that is a lie", () => new ByteArrayContent([0, 127, 255, 255, 255, 1])),
            ("a body without end", () => new StreamContent(new EndlessStream(largest[..5], 0))),
            ("almost the largest call, then a byte now and then", () => new StreamContent(new EndlessStream(largest[..^100], 1000))),
            ("a wrong tag", () => new ByteArrayContent(largest)),
            ("three million values in a few kilobytes", () => new ByteArrayContent(swarm)),
            ("lists in lists", () => new ByteArrayContent(nest)),
        ];
        var crowd = Task.WhenAll(from home in Enumerable.Range(2, 50) from attack in attacks select AttackAsync(home, attack.What, attack.Body()));
        using var deaf = NewCaller(home: 52);
        var unread = Task.WhenAll(Enumerable.Range(0, 100).Select(_ => AskWithoutListeningAsync()));
        Assert.Equal(2, await OpenGameAsync(Opening()));
        await Task.WhenAll(crowd, unread);

        // The memory grows by 90 to 160 MB. If there were room for all calls at once, it would grow by some 450.
        TestContext.Current.TestOutputHelper!.WriteLine($"{before} MB before, {program.PeakMemory} MB at most");
        Assert.InRange(program.PeakMemory - before, 0, 300);
        Assert.Equal(3, await OpenGameAsync(Opening()));

        async Task<int> OpenGameAsync(OpenGameDto opening, byte[]? savedGame = null)
        {
            using var line = RuntimeServiceProvider.Create(program.Address, new(World.ApiKey, World.SecretKey, opening.ExternalUserId), TimeProvider.System);
            using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(3));
            var mode = new CallMode(RetriesForever: true, patience.Token);
            var user = (await new UserApiService(line).OpenGameAsync(opening, mode))!.User!;
            if (savedGame is not null)
                Assert.False((await new UserProfileApiService(line).SaveProfileAsync(new() { Data = savedGame }, mode))!.HasErrors);
            return user.UsrId;
        }

        // Asks for the large saved game. The backend may hang up instead of answering.
        Task AskWithoutListeningAsync() => Record.ExceptionAsync(() =>
            deaf.SendAsync(Post(program.Uri, new ByteArrayContent(Sign(BalanceSerializer.Serialize(hoarder)))), HttpCompletionOption.ResponseHeadersRead)).AsTask();

        async Task AttackAsync(int home, string what, HttpContent body)
        {
            using var caller = NewCaller(home);
            try
            {
                using var response = await caller.SendAsync(Post(program.Uri, body));
                var status = (StatusCode)int.Parse(response.TrailingHeaders.GetValues("grpc-status").Single());
                Assert.True(status is StatusCode.InvalidArgument or StatusCode.Unavailable or StatusCode.DeadlineExceeded, $"{what}: {status}");
            }
            catch (Exception error) when (error is HttpRequestException or TaskCanceledException { InnerException: not TimeoutException })
            {
                // The backend hung up.
            }
        }

    }

    [Fact]
    public async Task Silent_callers_are_few_for_each_address_and_soon_gone()
    {
        using var program = new HostedProgram(TimeProvider.System);
        var crowd = await Task.WhenAll(Enumerable.Range(0, 300).Select(_ => KnockAsync()));
        var left = crowd.Select(async caller =>
        {
            await using (caller)
                await Record.ExceptionAsync(() => caller.ReadAsync(new byte[1]).AsTask());
        }).ToList();
        // All but 64 are closed long before the time limit for silence.
        for (var tries = 0; tries < 30 && left.Count(caller => !caller.IsCompleted) > 64; tries++)
            await Task.Delay(100);
        Assert.InRange(left.Count(caller => !caller.IsCompleted), 0, 64);
        await Task.WhenAll(left).WaitAsync(TimeSpan.FromMinutes(1));

        async Task<Stream> KnockAsync()
        {
            try
            {
                return await ConnectAsync(home: 2, new(program.Uri.Host, program.Uri.Port), default);
            }
            catch (SocketException)
            {
                // Turned away while the door was still opening.
                return Stream.Null;
            }
        }
    }

    [Fact]
    public async Task A_crowd_from_many_addresses_that_says_hello_and_no_more_keeps_nobody_out()
    {
        using var program = new HostedProgram(TimeProvider.System);
        var crowd = await Task.WhenAll(from home in Enumerable.Range(2, 40) from _ in Enumerable.Range(0, 64) select GreetAsync(home));
        using var player = NewCaller();
        using var response = await player.SendAsync(Post(program.Uri, new ByteArrayContent(Sign(BalanceSerializer.Serialize(Opening())))));
        Assert.Equal("0", response.TrailingHeaders.GetValues("grpc-status").Single());
        foreach (var caller in crowd)
            caller.Dispose();

        async Task<Stream> GreetAsync(int home)
        {
            try
            {
                var line = await ConnectAsync(home, new(program.Uri.Host, program.Uri.Port), default);
                await line.WriteAsync((byte[])[.. "PRI * HTTP/2.0\r\n\r\nSM\r\n\r\n"u8, 0, 0, 0, 4, 0, 0, 0, 0, 0]);
                return line;
            }
            catch (Exception error) when (error is SocketException or IOException)
            {
                return Stream.Null;
            }
        }
    }

    [Fact]
    public async Task Whoever_knocks_and_runs_away_or_talks_nonsense_leaves_no_line_in_the_log()
    {
        IEnumerable<string> log;
        using (var program = new HostedProgram(TimeProvider.System))
        {
            log = program.Errors;
            for (var knock = 0; knock < 300; knock++)
            {
                using var caller = new TcpClient { LingerState = new(enable: true, seconds: 0) };
                await caller.ConnectAsync(program.Uri.Host, program.Uri.Port);
                await Task.Delay(1);
            }
            for (var header = 0x80; header <= 0xFF; header++)
            {
                using var caller = new TcpClient(program.Uri.Host, program.Uri.Port);
                // Empty settings, then a request that consists of this one header.
                await caller.GetStream().WriteAsync((byte[])[.. "PRI * HTTP/2.0\r\n\r\nSM\r\n\r\n"u8, 0, 0, 0, 4, 0, 0, 0, 0, 0, 0, 0, 1, 1, 5, 0, 0, 0, 1, (byte)header]);
                await caller.GetStream().ReadAtLeastAsync(new byte[60], 60, throwOnEndOfStream: false);
            }
            // When this player is served, the backend is done with all the others.
            using var player = NewCaller();
            using var response = await player.SendAsync(Post(program.Uri, new ByteArrayContent(Sign(BalanceSerializer.Serialize(Opening())))));
        }
        Assert.Empty(log);
    }

    [Fact]
    public async Task One_address_brings_a_few_new_players_and_those_can_always_come_back()
    {
        using var program = new HostedProgram(TimeProvider.System);
        using var greedy = NewCaller(home: 2);
        using var other = NewCaller();
        var players = Enumerable.Range(0, 40).Select(_ => Opening()).ToList();
        var answers = new List<StatusCode>();
        foreach (var player in players.Append(players[0]))
            answers.Add(await OpenAsync(greedy, player));
        Assert.Equal([.. Enumerable.Repeat(StatusCode.OK, 30), .. Enumerable.Repeat(StatusCode.ResourceExhausted, 10), StatusCode.OK], answers);
        Assert.Equal(StatusCode.OK, await OpenAsync(other, Opening()));

        async Task<StatusCode> OpenAsync(HttpClient caller, OpenGameDto player)
        {
            using var response = await caller.SendAsync(Post(program.Uri, new ByteArrayContent(Sign(BalanceSerializer.Serialize(player)))));
            return (StatusCode)int.Parse(response.TrailingHeaders.GetValues("grpc-status").Single());
        }
    }

    static byte[] Sign(byte[] message) => GrpcFrame.Wrap(Hash.AppendHash(message, "1"));

    /// <param name="home">Each is an address of its own, where the system has more than one for itself.</param>
    static HttpClient NewCaller(int home = 1) => new(new SocketsHttpHandler
    {
        EnableMultipleHttp2Connections = true, UseProxy = false,
        ConnectCallback = async (context, cancellation) => await ConnectAsync(home, context.DnsEndPoint, cancellation),
    }) { Timeout = TimeSpan.FromMinutes(3) };

    static async Task<NetworkStream> ConnectAsync(int home, DnsEndPoint host, CancellationToken cancellation)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        socket.Bind(new IPEndPoint(OperatingSystem.IsMacOS() ? IPAddress.Loopback : new([127, 0, 0, (byte)home]), 0));
        await socket.ConnectAsync(host, cancellation);
        return new(socket, ownsSocket: true);
    }

    static OpenGameDto Opening() => new()
    {
        ExternalUserId = Guid.NewGuid(), NetworkVersion = ClientBalanceRaw.NetworkVersion, DeviceSecret = new('0', 64), IsInitial = true, IsNewUser = true,
    };

    static HttpRequestMessage Post(Uri host, HttpContent body) => new(HttpMethod.Post, new Uri(host, "IUserApiService/OpenGameAsync"))
    {
        Version = HttpVersion.Version20, VersionPolicy = HttpVersionPolicy.RequestVersionExact, Content = body,
        Headers = { { "ak", World.ApiKey }, { "rid", "1" }, { "pv", RuntimeServiceProvider.PackageVersion } },
    };

    /// <summary>After its start come full buffers without a pause, single bytes with one.</summary>
    sealed class EndlessStream(byte[] start, int pauseMilliseconds) : MemoryStream(start)
    {
        public long Given { get; private set; }
        public override bool CanSeek => false;

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellation = default)
        {
            if (Position < Length)
                return Read(buffer.Span);
            await Task.Delay(pauseMilliseconds, cancellation);
            var length = pauseMilliseconds > 0 ? 1 : buffer.Length;
            Given += length;
            return length;
        }
    }

    sealed class Canned(HttpResponseMessage response) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation) =>
            Task.FromResult(response);
    }
}
