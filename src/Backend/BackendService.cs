using System.Security.Cryptography;
using System.Text;
using Engine;
using Grpc.Core;
using LiveOps;
using MessagePack;
using Microsoft.Data.Sqlite;

namespace Backend;

/// <summary>
/// The backend of the game: it keeps accounts, runs the events and writes the letters. Calls reach it from the same process
/// or over the network, and it can't tell the difference.
/// </summary>
public sealed class BackendService : IDisposable
{
    /// <summary>In bytes; the largest is a saved game.</summary>
    public const int MaxCallLength = 1 << 20;

    static readonly Logger Log = Logger.For<BackendService>();

    const int MaxRequestIdLength = 64;

    readonly BackendSettings _settings;
    readonly Database _database;
    readonly RequestHashUtility _hash;
    readonly BalanceCalendar _balance;
    readonly MethodTable _methods;
    readonly SemaphoreSlim _turn = new(1, 1);
    bool _isDisposed;

    public BackendService(BackendSettings settings)
    {
        (_settings, _database, _hash) = (settings, new(settings.DatabasePath), new(settings.SecretKey));
        _balance = new(settings.Content.Balance);
        _methods = new(_database, _balance, settings);
    }

    /// <summary>Its file has got out of reach, and stays so, even if others can open it again.</summary>
    public bool IsCutOff { get; private set; }

    /// <summary>Reads what people have written for it, so that whoever starts it hears at once what is wrong.</summary>
    /// <exception cref="InvalidOperationException">Without its balance, it could let nobody in.</exception>
    public void ReadContent()
    {
        _balance.Get(_settings.Time.GetUtcNow().UtcDateTime);
        _settings.Content.Features();
        _settings.Content.Letters();
    }

    /// <summary>One call after the other; those that wait hold no thread.</summary>
    public async Task<PeerReply> HandleAsync(PeerRequest request)
    {
        if (FindRefusal(request) is { } refusal)
            return PeerReply.Refuse(refusal);
        await _turn.WaitAsync().ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        try
        {
            return _isDisposed ? PeerReply.Refuse(StatusCode.Unavailable) : Handle(request);
        }
        finally
        {
            _turn.Release();
        }
    }

    public void Dispose()
    {
        _turn.Wait();
        _isDisposed = true;
        _database.Dispose();
        _turn.Release();
    }

    /// <summary>The reason to refuse a call, as far as that is known without reading its body.</summary>
    internal StatusCode? FindRefusal(PeerRequest request)
    {
        if (!IsKnownKey(request.GetHeader(HeaderName.ApiKey)))
            return StatusCode.Unauthenticated;
        if (request.GetHeader(HeaderName.PackageVersion) != RuntimeServiceProvider.PackageVersion)
            return StatusCode.FailedPrecondition;
        var hasId = request.GetHeader(HeaderName.RequestId) is { Length: > 0 and <= MaxRequestIdLength } id && id.All(IsOfId);
        return hasId && request.Body.Length <= MaxCallLength ? null : StatusCode.InvalidArgument;

        static bool IsOfId(char letter) => char.IsAsciiLetterOrDigit(letter) || letter == '-';
    }

    PeerReply Handle(PeerRequest request)
    {
        try
        {
            var id = request.GetHeader(HeaderName.RequestId)!;
            return Handle(request, id, _hash.GetRequestData(request.Body, id));
        }
        catch (Exception error) when (error is InvalidDataException or MessagePackSerializationException)
        {
            return PeerReply.Refuse(StatusCode.InvalidArgument);
        }
        catch (RpcException error)
        {
            return PeerReply.Refuse(error.StatusCode);
        }
        catch (Exception error)
        {
            IsCutOff |= error is SqliteException { SqliteErrorCode: Database.Unreadable or Database.Unlockable };
            Log.Error(error, $"{request.Method} failed");
            return PeerReply.Refuse(StatusCode.Internal);
        }
    }

    /// <summary>Change and answer are stored together or not at all; a call that comes again gets the same answer.</summary>
    PeerReply Handle(PeerRequest request, string id, ReadOnlyMemory<byte> body)
    {
        var call = new Call(_settings.Time.GetUtcNow().UtcDateTime, _hash, id) { Token = request.GetHeader(HeaderName.UserToken), Caller = request.Caller };
        using var transaction = _database.Begin();
        if (_methods.NeedsPlayer(request.Method))
            _methods.Identify(call);

        var isKept = call.Player is not null && !_methods.IsRepeatable(request.Method);
        if (isKept && _database.Find($"SELECT body FROM reply WHERE id = {id} AND usr_id = {call.UsrId}", row => row.GetBytes(0)) is { } kept)
            return call.Reply(kept);

        var answer = _methods.Answer(request.Method, call, body);
        if (isKept)
        {
            _database.Execute($"INSERT INTO reply VALUES ({id}, {call.UsrId}, {call.Now}, {answer})");
            _database.Execute($"DELETE FROM reply WHERE created < {call.Now.AddHours(-1)}");
        }
        transaction.Commit();
        return call.Reply(answer);
    }

    bool IsKnownKey(string? key) =>
        key is not null && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes(_settings.ApiKey));
}
