using Engine;
using LiveOps;
using Microsoft.Extensions.Time.Testing;

namespace Backend.Tests;

/// <summary>A backend with its players, on a clock that the test turns.</summary>
public sealed class World : IAsyncDisposable
{
    const string ApiKey = "0123456789abcdef0123456789abcdef";
    const string SecretKey = "abcdefghijklmnopqrstuvwxyz012345";

    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly Dictionary<TestGame, LiveOpsProvider> _clients = [];
    readonly EventLog _log;
    int _callsUnderWay;

    public World()
    {
        Service = CreateService();
        _log = new(new(_folder), Clock);
    }

    public FakeTimeProvider Clock { get; } = new(new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero));
    public DateTime Now => Clock.GetUtcNow().UtcDateTime;
    public BackendService Service { get; private set; }

    /// <summary>Every call passes here first, so that a test can break it.</summary>
    public Func<PeerRequest, Func<PeerRequest, Task<PeerReply>>, Task<PeerReply>> Network { get; set; } = (request, next) => next(request);

    public List<string> Calls { get; } = [];

    /// <summary>False for a backend that anybody may reach; counts from the next restart on.</summary>
    public bool TrustsMachineNames { get; set; } = true;

    /// <summary>Documents of the balance that a test has in place of the game's.</summary>
    public Dictionary<string, string> Documents { get; } = [];

    /// <summary>Opens the game, again if it is open.</summary>
    public Task<LiveOpsProvider> StartAsync(TestGame game, DateTime? packagedAt = null) =>
        StartAsync(game, new(new("http://backend"), () => new InProcessTransport(CarryAsync)), packagedAt);

    public async Task<LiveOpsProvider> StartAsync(TestGame game, BackendAddress address, DateTime? packagedAt = null)
    {
        if (_clients.Remove(game, out var last)) last.Dispose();
        var experiments = new PersistentExperimentRepository(game);
        var features = new FeatureStateRepository(game, experiments, game, Clock);
        await features.StartAsync();
        var client = await Drive(LiveOpsEntryPoint.StartAsync(new()
        {
            Settings = new(ApiKey, SecretKey, game.UserId), Backend = address,
            Device = new() { BuildVersion = new(1, 2, 3), MachineName = game.Machine },
            LoginHandler = game, ForceUpdateHandler = game, ValueSource = game, StateStorage = game, Store = game.Store,
            Folder = new(Path.Combine(_folder, game.Machine)), PackagedBalance = ReadBalance(packagedAt ?? Now),
            Features = features, Experiments = experiments, EventLog = _log,
            Time = Clock, Random = new(1), Connection = new() { RetryDelay = new(TimeSpan.Zero, TimeSpan.Zero) },
        }));
        return _clients[game] = client;
    }

    /// <summary>As after a crash: the file is all that is left.</summary>
    public void Restart()
    {
        Service.Dispose();
        Service = CreateService();
    }

    /// <summary>Lets time pass while something waits for it.</summary>
    public async Task<T> Drive<T>(Task<T> task)
    {
        while (await Task.WhenAny(task, Task.Delay(1)) != task)
            if (Volatile.Read(ref _callsUnderWay) == 0) Clock.Advance(TimeSpan.FromSeconds(5));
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
        await _log.DisposeAsync();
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

    BackendService CreateService() => new(new()
    {
        DatabasePath = Path.Combine(_folder, "backend.db"), ApiKey = ApiKey, SecretKey = SecretKey,
        Balance = ReadBalance, Time = Clock, TrustsMachineNames = TrustsMachineNames,
    });

    BalanceDocuments ReadBalance(DateTime now)
    {
        var files = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "assets/balance/live-ops"));
        var documents = files.ToDictionary(file => Path.GetFileNameWithoutExtension(file)!, File.ReadAllText);
        foreach (var (name, text) in Documents) documents[name] = text;
        return new(documents, now);
    }
}
