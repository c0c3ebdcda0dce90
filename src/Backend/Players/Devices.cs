using System.Security.Cryptography;
using System.Text;
using Grpc.Core;
using LiveOps;

namespace Backend;

/// <summary>
/// The machines that may open an account. A player's id is no secret, he tells it to support: what lets him in is the secret
/// of his machine, and from then on a token. Of both only hashes are kept.
/// </summary>
sealed class Devices(Database database)
{
    /// <summary>Stands for a machine that has left its account. Its number may be given to another.</summary>
    public const int Left = 0;

    const int TokenLength = 64;
    static readonly TimeSpan TokenLifetime = TimeSpan.FromDays(30);

    /// <summary>Null for a stranger, also where every machine has left the account: only a code leads back there.</summary>
    public Device? Find(int usrId, string? secret) =>
        database.Find($"SELECT device_id, usr_id, language FROM device WHERE usr_id = {usrId} AND secret_hash = {Hash(secret)}", Device.Read);

    public Device Add(int usrId, string? secret)
    {
        if (secret?.Length != OpenGameDto.DeviceSecretLength)
            throw new InvalidDataException("The machine has no secret");
        database.Execute($"INSERT OR IGNORE INTO device (usr_id, secret_hash) VALUES ({usrId}, {Hash(secret)})");
        return Find(usrId, secret)!;
    }

    public Device FindByToken(string? token, DateTime now) =>
        database.Find($"""
            SELECT device_id, usr_id, language FROM session JOIN device USING (device_id) WHERE token_hash = {Hash(token)} AND expires >= {now}
            """, Device.Read)
        ?? throw new RpcException(new(ExtendedStatusCode.AuthTokenRejected, ""));

    /// <summary>Gives the caller a token for his machine, unless the one he has lasts another day.</summary>
    public void KeepSignedIn(Call call)
    {
        var (id, tomorrow) = (call.Device.Id, call.Now.AddDays(1));
        if (database.Has($"SELECT 1 FROM session WHERE token_hash = {Hash(call.Token)} AND device_id = {id} AND expires >= {tomorrow}"))
            return;
        var token = RandomNumberGenerator.GetHexString(TokenLength);
        database.Execute($"DELETE FROM session WHERE expires < {call.Now}");
        database.Execute($"INSERT INTO session VALUES ({Hash(token)}, {id}, {call.Now + TokenLifetime})");
        call.Announce(HeaderName.UserToken, token);
    }

    /// <summary>Its secret and its tokens open nothing any more.</summary>
    public void Forget(Call call)
    {
        var id = call.Device.Id;
        database.Execute($"DELETE FROM session WHERE device_id = {id}");
        database.Execute($"DELETE FROM permit WHERE device_id = {id}");
        database.Execute($"DELETE FROM hold WHERE device_id = {id}");
        database.Execute($"UPDATE payment SET device_id = {Left} WHERE device_id = {id} AND is_completed = 0");
        database.Execute($"DELETE FROM device WHERE device_id = {id}");
    }

    /// <summary>What is no language changes nothing.</summary>
    public void SetLanguage(Call call, string? language)
    {
        if (language == call.Device.Language || !Languages.IsValid(language))
            return;
        database.Execute($"UPDATE device SET language = {language} WHERE device_id = {call.Device.Id}");
        call.Device = call.Device with { Language = language };
    }

    /// <summary>For random texts only: they are too many to try, and need no salt.</summary>
    public static byte[] Hash(string? secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret ?? ""));
}
