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

    readonly Lazy<Task<BackendService?>> _service;

    public InProcessBackend(DataFolder folder, TimeProvider time)
    {
        // Nobody else can call, so the keys need to last no longer than the process.
        Access = new(BackendAddress.InProcess(HandleAsync), NewKey(), NewKey());
        _service = new(() => Task.Run(() => TryOpen(new()
        {
            DatabasePath = Path.Combine(folder.Path, BackendSettings.DatabaseFile), ApiKey = Access.ApiKey, SecretKey = Access.SecretKey,
            Time = time, TrustsMachineNames = true,

            // Its remote values would be those that came with the game.
            Content = BackendContent.FromAssets(folder.Folder("cache")) with { Features = () => [] },
        })));
    }

    public BackendAccess Access { get; }

    public void Dispose()
    {
        if (_service.IsValueCreated)
            _service.Value.Result?.Dispose();
    }

    async Task<PeerReply> HandleAsync(PeerRequest request) =>
        await _service.Value is { } service ? await service.HandleAsync(request) : PeerReply.Refuse(StatusCode.Unavailable);

    static string NewKey() => RandomNumberGenerator.GetHexString(32);

    /// <summary>Null when there is no backend in this run; the game plays without.</summary>
    static BackendService? TryOpen(BackendSettings settings)
    {
        try
        {
            return Open(settings);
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
