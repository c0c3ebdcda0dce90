using System.Collections.Concurrent;
using Engine;
using Grpc.Core;
using LiveOps;

namespace Backend.Tests;

/// <summary>A backend with its players. They live in frames, on a clock that only the test turns and that stands still during a call.</summary>
public sealed class World : IDisposable
{
    public const string ApiKey = "0123456789abcdef0123456789abcdef";
    public const string SecretKey = "abcdefghijklmnopqrstuvwxyz012345";

    static readonly ConcurrentDictionary<string, Lazy<BalanceDocuments>> Compiled = [];

    readonly SimulatedTime _clock = new(new(2026, 1, 6, 7, 0, 0, TimeSpan.Zero));
    readonly Dictionary<TestGame, LiveOpsProvider> _clients = [];
    readonly Runtime _frames;

    /// <param name="trustsMachineNames">True for the backend within the game, false for one that anybody may reach.</param>
    public World(bool trustsMachineNames = false)
    {
        _frames = new(_clock);
        Time = new FrameTime(_frames);
        Address = BackendAddress.InProcess(CarryAsync);
        Service = new(new()
        {
            DatabasePath = Path.Combine(Folder.Path, BackendSettings.DatabaseFile), ApiKey = ApiKey, SecretKey = SecretKey,
            Time = Time, TrustsMachineNames = trustsMachineNames,
            Content = new() { Balance = ReadBalance, Features = () => Features, Letters = () => Letters, Texts = Texts.GetValueOrDefault },
        });
    }

    public DataFolder Folder { get; } = new(Directory.CreateTempSubdirectory().FullName);
    public TimeProvider Time { get; }
    public DateTime Now => Time.GetUtcNow().UtcDateTime;
    public BackendService Service { get; }
    public BackendAddress Address { get; set; }

    /// <summary>Every call passes here first, so that a test can break it.</summary>
    public Func<PeerRequest, Func<PeerRequest, Task<PeerReply>>, Task<PeerReply>> Network { get; set; } = (request, next) => next(request);

    public List<string> Calls { get; } = [];
    public List<MailboxItemDto> Letters { get; } = [];
    public Dictionary<string, IReadOnlyDictionary<string, string>> Texts { get; } = [];

    /// <summary>Remote values that the backend serves.</summary>
    public List<string> Features { get; } = [];

    /// <summary>Documents of the balance that a test has in place of the game's.</summary>
    public Dictionary<string, string> Documents { get; } = [];

    /// <summary>Opens the game, again if it is open.</summary>
    public LiveOpsProvider Start(TestGame game, DateTime? packagedAt = null, FeatureStateRepository? features = null, CancellationToken cancellation = default)
    {
        Close(game);
        features ??= CreateFeatures(game);
        Wait(features.StartAsync());
        return _clients[game] = Wait(LiveOpsEntryPoint.StartAsync(new()
        {
            Settings = new(ApiKey, SecretKey, game.UserId, game.Language), Backend = Address,
            Device = new() { BuildVersion = game.Version, MachineName = game.Machine },
            LoginHandler = game, ForceUpdateHandler = game, ValueSource = game, StateStorage = game, Store = game.Store,
            Folder = Folder.Folder(game.Machine), PackagedBalance = ReadBalance(packagedAt ?? Now),
            Features = features, Diagnostics = game.Diagnostics, Time = Time, Random = new(1),
        }, cancellation));
    }

    /// <summary>Opens the game of a player whose account is so many days old.</summary>
    public LiveOpsProvider StartAfter(TestGame game, int days)
    {
        Start(game);
        Skip(TimeSpan.FromDays(days));
        return Start(game);
    }

    /// <summary>Kills the game: what was still on its way is lost.</summary>
    public void Close(TestGame game)
    {
        if (_clients.Remove(game, out var client))
            client.Dispose();
    }

    /// <summary>Another machine of the same player, which got his game by a code.</summary>
    public TestGame Link(TestGame game, TestGame? other = null)
    {
        other ??= new("desktop");
        var code = Wait(Start(game).Login.CreateLinkCodeAsync(game.Progress))!;
        var login = Start(other).Login;
        Assert.True(Wait(login.RestoreAsync(Wait(login.EnterLinkCodeAsync(code)).RestorableUsers![0].ExternalId)));
        return other;
    }

    public FeatureStateRepository CreateFeatures(TestGame game) =>
        new(game, new(game), game, Time, game.Diagnostics,
            new BackendFeatureSource(Address, () => new(ApiKey, SecretKey, game.UserId), Folder.Folder(game.Machine), Time, game.Diagnostics));

    /// <summary>Calls of this method no longer reach the backend; with null all do again.</summary>
    public void Lose(string? method) =>
        Network = (request, next) => request.Method == method ? Task.FromResult(PeerReply.Refuse(StatusCode.Internal)) : next(request);

    public void Rewrite(string method, Action<ResponseDto> change) => Network = async (request, next) =>
    {
        var reply = await next(request);
        if (request.Method != method)
            return reply;
        var (hash, id) = (new RequestHashUtility(SecretKey), request.GetHeader(HeaderName.RequestId)!);
        var response = BalanceSerializer.Deserialize<ResponseDto>(hash.GetRequestData(reply.Body, id));
        change(response);
        return reply with { Body = hash.AppendHash(BalanceSerializer.Serialize(response), id) };
    };

    /// <summary>Lets time pass in one step, as for a machine that sleeps.</summary>
    public void Skip(TimeSpan time)
    {
        _clock.Advance(time);
        _frames.Step(0);
    }

    /// <summary>Somebody sets the machine's clock, and no time passes.</summary>
    public void TurnClock(TimeSpan by)
    {
        _clock.SetUtcNow(_clock.GetUtcNow() + by);
        _frames.Step(0);
    }

    public void Play(double minutes)
    {
        for (var second = 0; second < 60 * minutes; second++)
            _frames.Step(1);
    }

    public void Wait(Task task)
    {
        for (var frame = 0; !task.IsCompleted; frame++)
        {
            Assert.True(frame < 36_000, "It doesn't end within an hour.");
            _frames.Step(.1);
        }
        task.GetAwaiter().GetResult();
    }

    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.Result;
    }

    public void Dispose()
    {
        foreach (var client in _clients.Values)
            client.Dispose();
        _frames.Dispose();
        Service.Dispose();
        Directory.Delete(Folder.Path, recursive: true);
    }

    Task<PeerReply> CarryAsync(PeerRequest request)
    {
        Calls.Add(request.Method);
        return Network(request, Service.HandleAsync);
    }

    BalanceDocuments ReadBalance(DateTime now) =>
        Compiled.GetOrAdd($"{now:yyyy-MM}{string.Concat(Documents.Values)}", _ => new(() => Compile(now))).Value;

    BalanceDocuments Compile(DateTime now)
    {
        var documents = Directory.GetFiles(PackagedBalance.Folder).ToDictionary(file => Path.GetFileNameWithoutExtension(file)!, File.ReadAllText);
        foreach (var (name, text) in Documents)
            documents[name] = text;
        return new(documents, now);
    }
}
