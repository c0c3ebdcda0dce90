using System.Security.Cryptography;
using Engine;
using Grpc.Core;
using LiveOps;
using Microsoft.Data.Sqlite;

namespace Backend;

/// <summary>A backend that lives within the game and keeps a file of its own. The first call opens it, beside the frames.</summary>
public sealed class InProcessBackend : IDisposable
{
    static readonly Logger Log = Logger.For<InProcessBackend>();

    readonly DataFolder _folder;
    readonly TimeProvider _time;
    readonly string _file;
    Lazy<Task<BackendService?>> _service;

    public InProcessBackend(DataFolder folder, TimeProvider time)
    {
        (_folder, _time, _file) = (folder, time, Path.Combine(folder.Path, BackendSettings.DatabaseFile));
        // Nobody else can call, so the keys need to last no longer than the process.
        Access = new(BackendAddress.InProcess(HandleAsync), NewKey(), NewKey());
        _service = new(() => Task.Run(TryOpen));
    }

    public BackendAccess Access { get; }

    public void Dispose()
    {
        if (_service.IsValueCreated)
            _service.Value.Result?.Dispose();
    }

    async Task<PeerReply> HandleAsync(PeerRequest request)
    {
        var opened = _service;
        if (await opened.Value is not { } service)
            return PeerReply.Refuse(StatusCode.Unavailable);
        var reply = await service.HandleAsync(request);
        if (service.IsCutOff && File.Exists(_file))
            Interlocked.CompareExchange(ref _service, OpenAgain(service), opened);
        return reply;
    }

    /// <summary>Its drive was away, and is back. The next call opens the file, or if that can't be done yet, a later one.</summary>
    Lazy<Task<BackendService?>> OpenAgain(BackendService lost) => new(() => Task.Run<BackendService?>(() =>
    {
        lost.Dispose();
        return TryOpen() ?? lost;
    }));

    static string NewKey() => RandomNumberGenerator.GetHexString(32);

    /// <summary>Null when there is no backend in this run; the game plays without.</summary>
    BackendService? TryOpen()
    {
        try
        {
            return Open(new()
            {
                DatabasePath = _file, ApiKey = Access.ApiKey, SecretKey = Access.SecretKey, Time = _time, TrustsMachineNames = true,

                // Its remote values would be those that came with the game.
                Content = BackendContent.FromAssets(_folder.Folder("cache")) with { Features = () => [] },
            });
        }
        catch (Exception error)
        {
            Log.Error(error, "The backend can't start");
            return null;
        }
    }

    /// <summary>The player's own save is the truth, so a file that is damaged or of another layout is put aside and filled anew from there.</summary>
    static BackendService Open(BackendSettings settings)
    {
        try
        {
            return new(settings);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Database.Corrupt or Database.NotADatabase)
        {
            Log.Error(error, $"{BackendSettings.DatabaseFile} can't be read; the backend starts empty");
            File.Move(settings.DatabasePath, settings.DatabasePath + ".unreadable", overwrite: true);
            return new(settings);
        }
    }
}
