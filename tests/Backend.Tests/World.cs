using System.Collections.Concurrent;
using System.Net;
using Engine;
using LiveOps;
using Microsoft.Extensions.Time.Testing;

namespace Backend.Tests;

/// <summary>A backend with its players, on a clock that the test turns.</summary>
public sealed class World : IAsyncDisposable
{
    public const string ApiKey = "0123456789abcdef0123456789abcdef";
    public const string SecretKey = "abcdefghijklmnopqrstuvwxyz012345";

    static readonly ConcurrentDictionary<string, BalanceDocuments> Compiled = [];

    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly Dictionary<TestGame, LiveOpsProvider> _clients = [];
    readonly TimeProvider _time;
    HostedBackend? _host;
    int _callsUnderWay;

    /// <summary>With a game given, the client lives in its frames.</summary>
    public World(Runtime? game = null)
    {
        _time = game == null ? Clock : new FrameTime(game);
        Service = CreateService();
        Address = new(new("http://backend"), () => new InProcessTransport(CarryAsync));
    }

    public FakeTimeProvider Clock { get; } = new(new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero));
    public DateTime Now => _time.GetUtcNow().UtcDateTime;
    public BackendService Service { get; private set; }

    /// <summary>Every call passes here first, so that a test can break it.</summary>
    public Func<PeerRequest, Func<PeerRequest, Task<PeerReply>>, Task<PeerReply>> Network { get; set; } = (request, next) => next(request);

    public BackendAddress Address { get; set; }
    public string DatabasePath => Path.Combine(_folder, "backend.db");
    public List<string> Calls { get; } = [];

    /// <summary>False for a backend that anybody may reach; counts from the next restart on.</summary>
    public bool TrustsMachineNames { get; set; } = true;

    public List<MailboxItemDto> Letters { get; } = [];

    /// <summary>Remote values that the backend serves.</summary>
    public List<string> Features { get; } = [];

    /// <summary>Documents of the balance that a test has in place of the game's.</summary>
    public Dictionary<string, string> Documents { get; } = [];

    /// <summary>Opens the game, again if it is open.</summary>
    public async Task<LiveOpsProvider> StartAsync(TestGame game, DateTime? packagedAt = null, FeatureStateRepository? features = null, CancellationToken cancellation = default)
    {
        if (_clients.Remove(game, out var last)) last.Dispose();
        features ??= CreateFeatures(game);
        await features.StartAsync();
        var client = await Drive(LiveOpsEntryPoint.StartAsync(new()
        {
            Settings = new(ApiKey, SecretKey, game.UserId), Backend = Address,
            Device = new() { BuildVersion = new(1, 2, 3), MachineName = game.Machine },
            LoginHandler = game, ForceUpdateHandler = game, ValueSource = game, StateStorage = game, Store = game.Store,
            Folder = GetFolder(game), PackagedBalance = ReadBalance(packagedAt ?? Now),
            Features = features, Report = game.Reports.Add,
            Time = _time, Random = new(1), Connection = new() { RetryDelay = new(TimeSpan.Zero, TimeSpan.Zero) },
        }, cancellation));
        return _clients[game] = client;
    }

    public FeatureStateRepository CreateFeatures(TestGame game) =>
        new(game, new(game), game, _time, new BackendFeatureSource(Address, () => new(ApiKey, SecretKey, game.UserId), GetFolder(game), _time));

    /// <summary>From now on players come over the network, always to the same place.</summary>
    public async Task HostAsync()
    {
        _host = await HostedBackend.StartAsync(Service, new(IPAddress.Loopback, _host?.Address.Port ?? 0));
        var network = BackendAddress.OnNetwork(_host.Address);
        Address = network with { CreateTransport = () => new CountingHandler(this, network.CreateTransport()) };
    }

    /// <summary>The file is all that is left.</summary>
    public async Task CrashAsync()
    {
        if (_host != null) await _host.DisposeAsync();
        Restart();
    }

    public void Restart()
    {
        Service.Dispose();
        Service = CreateService();
    }

    /// <summary>Plays on for minutes, with every call answered in between.</summary>
    public async Task PassAsync(LiveOpsProvider client, int minutes)
    {
        for (var half = 0; half < 2 * minutes; half++)
        {
            Clock.Advance(TimeSpan.FromSeconds(30));
            // What the clock has woken runs on other threads, and would fall behind it on a busy machine.
            await Task.Delay(25);
            await Drive(client.Time.GetServerUtcStampAsync());
        }
    }

    /// <summary>For what also needs other threads, which the clock doesn't wait for. Gives up after ten hours.</summary>
    public async Task PassUntilAsync(LiveOpsProvider client, Func<bool> isDone)
    {
        for (var minute = 0; minute < 600 && !isDone(); minute++) await PassAsync(client, minutes: 1);
    }

    /// <summary>Lets time pass while something waits for it.</summary>
    public async Task<T> Drive<T>(Task<T> task)
    {
        while (await Task.WhenAny(task, Task.Delay(1)) != task)
            if (Volatile.Read(ref _callsUnderWay) == 0) Clock.Advance(TimeSpan.FromSeconds(1));
        return await task;
    }

    public async Task Drive(Task task)
    {
        await Drive(Finish());

        async Task<bool> Finish()
        {
            await task;
            return true;
        }
    }

    public async ValueTask DisposeAsync()
    {
        foreach (var client in _clients.Values) client.Dispose();
        await Task.Yield();
        if (_host != null) await _host.DisposeAsync();
        Service.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    async Task<PeerReply> CarryAsync(PeerRequest request)
    {
        Interlocked.Increment(ref _callsUnderWay);
        try
        {
            lock (Calls) Calls.Add(request.Method);
            return await Network(request, passed => Service.HandleAsync(passed));
        }
        finally
        {
            Interlocked.Decrement(ref _callsUnderWay);
        }
    }

    DataFolder GetFolder(TestGame game) => new(Path.Combine(_folder, game.Machine));

    BackendService CreateService() => new(new()
    {
        DatabasePath = DatabasePath, ApiKey = ApiKey, SecretKey = SecretKey,
        Time = _time, TrustsMachineNames = TrustsMachineNames,
        Content = new() { Balance = ReadBalance, Features = () => Features, Letters = () => Letters },
    });

    BalanceDocuments ReadBalance(DateTime now) => Documents.Count > 0 ? Compile(now) : Compiled.GetOrAdd($"{now:yyyy-MM}", _ => Compile(now));

    BalanceDocuments Compile(DateTime now)
    {
        var files = Directory.GetFiles(PackagedBalance.Folder);
        var documents = files.ToDictionary(file => Path.GetFileNameWithoutExtension(file)!, File.ReadAllText);
        foreach (var (name, text) in Documents) documents[name] = text;
        return new(documents, now);
    }

    /// <summary>The clock stands still while a call is on the network.</summary>
    sealed class CountingHandler(World world, HttpMessageHandler network) : DelegatingHandler(network)
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            Interlocked.Increment(ref world._callsUnderWay);
            try
            {
                return await base.SendAsync(request, cancellation);
            }
            finally
            {
                Interlocked.Decrement(ref world._callsUnderWay);
            }
        }
    }
}
