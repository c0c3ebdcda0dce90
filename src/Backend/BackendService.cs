using System.Security.Cryptography;
using System.Text;
using Engine;
using Grpc.Core;
using LiveOps;
using MessagePack;

namespace Backend;

/// <summary>
/// The backend of the game: it keeps accounts, runs the events and writes the letters. Calls reach it from the same process
/// or over the network, and it can't tell the difference.
/// </summary>
public sealed class BackendService : IDisposable
{
    static readonly Logger Log = Logger.For<BackendService>();

    const int MaxRequestIdLength = 64;

    readonly BackendSettings _settings;
    readonly Database _database;
    readonly RequestHashUtility _hash;
    readonly MethodTable _methods;
    readonly Lock _lock = new();
    bool _isDisposed;

    public BackendService(BackendSettings settings)
    {
        (_settings, _database, _hash) = (settings, new(settings.DatabasePath), new(settings.SecretKey));
        _methods = new(_database, settings);
    }

    public Task<PeerReply> HandleAsync(PeerRequest request) => Task.Run(() => Handle(request));

    public void Dispose()
    {
        lock (_lock)
        {
            _isDisposed = true;
            _database.Dispose();
        }
    }

    PeerReply Handle(PeerRequest request)
    {
        if (!IsKnownKey(request.GetHeader(HeaderName.ApiKey))) return PeerReply.Refuse(StatusCode.Unauthenticated);
        if (request.GetHeader(HeaderName.RequestId) is not { Length: > 0 and <= MaxRequestIdLength } id)
            return PeerReply.Refuse(StatusCode.InvalidArgument);
        if (request.GetHeader(HeaderName.PackageVersion) != RuntimeServiceProvider.PackageVersion) return PeerReply.Refuse(StatusCode.FailedPrecondition);
        try
        {
            var body = _hash.GetRequestData(request.Body, id);
            lock (_lock) return _isDisposed ? PeerReply.Refuse(StatusCode.Unavailable) : Handle(request, id, body);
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
            Log.Error(error, $"{request.Method} failed");
            return PeerReply.Refuse(StatusCode.Internal);
        }
    }

    /// <summary>Change and answer are stored together or not at all; a call that comes again gets the same answer.</summary>
    PeerReply Handle(PeerRequest request, string id, ReadOnlyMemory<byte> body)
    {
        var call = new Call(_settings.Time.GetUtcNow().UtcDateTime, _hash, id) { Token = request.GetHeader(HeaderName.UserToken) };
        using var transaction = _database.Begin();
        if (_methods.NeedsPlayer(request.Method)) call.Player = _methods.Accounts.FindByToken(call.Token, call.Now);

        var usrId = call.Player?.UsrId ?? 0;
        var stored = _database.Find($"SELECT body FROM reply WHERE id = {id} AND usr_id = {usrId}", row => row.GetBytes(0));
        if (stored != null) return call.Reply(stored);

        var answer = _methods.Answer(request.Method, call, body);
        if (usrId > 0 && !_methods.IsRepeatable(request.Method))
        {
            _database.Execute($"INSERT INTO reply VALUES ({id}, {usrId}, {call.Now}, {answer})");
            _database.Execute($"DELETE FROM reply WHERE created < {call.Now.AddHours(-1)}");
        }
        transaction.Commit();
        return call.Reply(answer);
    }

    bool IsKnownKey(string? key) =>
        key != null && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes(_settings.ApiKey));
}
