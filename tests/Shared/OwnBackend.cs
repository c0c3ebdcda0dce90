using System.Collections.Concurrent;
using System.IO.Compression;
using System.Runtime.CompilerServices;
using Backend;
using Events;
using Grpc.Core;
using LiveOps;
using Microsoft.Data.Sqlite;

namespace Game.Tests;

/// <summary>The backend that runs inside the game, with its database. The test can watch its calls, and cut the connection.</summary>
sealed class OwnBackend : TimeProvider, IDisposable
{
    readonly InProcessBackend _backend;
    readonly BackendModule _module;
    readonly ConcurrentQueue<string> _answered = [];
    TimeProvider _game;

    /// <param name="isHosted">Whether the game believes that the backend runs on another machine.</param>
    public OwnBackend(bool isHosted = false)
    {
        _backend = new(Folder, this);
        var address = _backend.Access.Address;
        _module = new(_backend.Access with
        {
            Address = isHosted
                ? new(address.Uri, () => new Line(this)) { Patience = address.Patience }
                : address with { CreateTransport = () => new Line(this) },
        }, Folder.Folder("cache"));
    }

    public DataFolder Folder { get; } = new(Directory.CreateTempSubdirectory().FullName);
    public bool IsAway { get; set; }

    /// <summary>The time by which the backend's clock is ahead of the game's.</summary>
    public TimeSpan Ahead { get; set; }

    /// <summary>Called after each call that the backend has handled. True loses the answer on its way back.</summary>
    public Func<string, bool>? LosesAnswer { get; set; }

    public int Uploads => Count("SaveProfileAsync");

    public override DateTimeOffset GetUtcNow() => _game.GetUtcNow() + Ahead;

    public Newcomer Open(IKeyValueStore? save = null, params IGameModule[] features) => new(save, [_module, new ClockReader(this), .. features]);

    /// <summary>The first column of a query's result from the backend's database.</summary>
    public List<string> Read(string query)
    {
        using var connection = new SqliteConnection($"Data Source={Path.Combine(Folder.Path, "backend.db")};Pooling=False");
        connection.Open();
        using var command = new SqliteCommand(query, connection);
        using var rows = command.ExecuteReader();
        return [.. rows.Cast<System.Data.IDataRecord>().Select(row => row[0] is byte[] packed ? Unpack(packed) : $"{row[0]}")];
    }

    static string Unpack(byte[] packed)
    {
        using var text = new StreamReader(new GZipStream(new MemoryStream(packed), CompressionMode.Decompress));
        return text.ReadToEnd();
    }

    /// <summary>A backend with the data that would be left if the process were killed at this moment.</summary>
    public OwnBackend CopyFiles()
    {
        var copy = new OwnBackend();
        foreach (var name in new[] { "backend.db", "backend.db-wal" })
            File.Copy(Path.Combine(Folder.Path, name), Path.Combine(copy.Folder.Path, name));
        return copy;
    }

    public int Count(string method) => _answered.Count(path => path.EndsWith(method));

    /// <summary>Plays in steps of a second. An answer of the backend is read in the step after its call.</summary>
    public static void PlayUntil(GameHost game, Func<bool> isOver, int seconds = 600, [CallerArgumentExpression(nameof(isOver))] string awaited = "")
    {
        using var log = new ErrorLog(LogLevel.Warning);
        for (var second = 0; !isOver(); second++)
        {
            if (second == seconds)
                Assert.Fail(string.Join('\n', log.Errors.Prepend($"It never happens: {awaited}")));
            Play(game, 1);
        }
    }

    /// <summary>Begins an event, unless it is already running. It replaces the one whose turn it is.</summary>
    /// <param name="kind">The event's external id.</param>
    public static LiveEvent Begin(GameHost game, string kind)
    {
        var client = WaitForClient(game);
        var live = game.Level!.Get<EventCalendar>().Events.SingleOrDefault(live => live.Definition.ExternalId == kind)
            ?? throw new InvalidOperationException($"The game has no event with the ExternalId {kind}.");
        if (live.State.CurrentValue != CalendarEventState.Active)
            client.Event.BeginAsync(kind).Detach();
        PlayUntil(game, () => live.State.CurrentValue == CalendarEventState.Active, awaited: $"{kind} begins. The player may not be far enough for it");
        return live;
    }

    public static LiveOpsProvider WaitForClient(GameHost game)
    {
        PlayUntil(game, () => game.Root?.Get<LiveOpsService>().Provider?.Login.GetSocialId(LoginType.Device) is not null);
        return game.Root!.Get<LiveOpsService>().Provider!;
    }

    public static void Play(GameHost game, int seconds)
    {
        for (var second = 0; second < seconds; second++)
            game.Runtime.Step(1);
    }

    public void Dispose()
    {
        _backend.Dispose();
        Directory.Delete(Folder.Path, recursive: true);
    }

    sealed class ClockReader(OwnBackend owner) : IGameModule
    {
        public void Process(ScopeBuilder services) => owner._game = Runtime.Current.Clock.Provider;
    }

    sealed class Line(OwnBackend owner) : DelegatingHandler(owner._backend.Access.Address.CreateTransport())
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            if (owner.IsAway)
                throw new RpcException(new(StatusCode.Unavailable, ""));
            var response = await base.SendAsync(request, cancellation);
            owner._answered.Enqueue(request.RequestUri!.AbsolutePath);
            return owner.LosesAnswer?.Invoke(request.RequestUri.AbsolutePath) == true ? throw new RpcException(new(StatusCode.Unavailable, "")) : response;
        }
    }
}
