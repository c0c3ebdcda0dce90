using System.Security.Cryptography;
using System.Text;
using Engine;

namespace LiveOps;

/// <summary>What the client remembers on this machine, beside the saved game.</summary>
public sealed class LocalConfig(IKeyValueStore store, BackendAddress? backend = null)
{
    /// <summary>Each backend counts the saved games that it gets by itself. The game's own has the plain names.</summary>
    readonly string _saved = "SavedRevision" + backend?.Mark, _replaced = "ReplacedRevision" + backend?.Mark;

    /// <summary>Made once; the backend tells machines apart by it.</summary>
    public string DeviceId
    {
        get
        {
            if (!store.Has("GeneratedDeviceId"))
                Write(() => store.SetString("GeneratedDeviceId", Guid.NewGuid().ToString()));
            return store.GetString("GeneratedDeviceId");
        }
    }

    /// <summary>
    /// The secret that opens the player's account. Every host gets a different one, so that none can pose as the player elsewhere. All are made from a
    /// text that is on the disk before any backend hears of them, because without it the account can't be opened again.
    /// </summary>
    public string GetDeviceSecret(Uri backend)
    {
        if (!store.Has("DeviceSecret"))
        {
            store.SetString("DeviceSecret", RandomNumberGenerator.GetHexString(OpenGameDto.DeviceSecretLength));
            store.Save();
        }
        return Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(store.GetString("DeviceSecret")), Encoding.UTF8.GetBytes(backend.IdnHost)));
    }

    /// <summary>Nothing on this machine opens the account any more.</summary>
    public void ForgetAccount() => Write(() =>
    {
        store.Delete("DeviceSecret");
        store.Delete(_saved);
        store.Delete(_replaced);
    });

    public bool IsNewUser
    {
        get => store.GetBool("IsNewUser", true);
        set => Write(() => store.SetBool("IsNewUser", value));
    }

    /// <summary>The revision of the backend's saved game from which this machine's has grown.</summary>
    public int SavedRevision
    {
        get => store.GetInt(_saved);
        set => Write(() =>
        {
            store.SetInt(_saved, value);
            store.SetInt(_replaced, 0);
        });
    }

    /// <summary>The revision of another machine's game that the player wants to replace with this one.</summary>
    public int ReplacedRevision
    {
        get => store.GetInt(_replaced);
        set => Write(() => store.SetInt(_replaced, value));
    }

    /// <summary>How often the player has paid, for code that starts before the backend answers; -1 while unknown.</summary>
    public int LastPaymentCount
    {
        get => store.GetInt("LiveOps_LastPaymentCount", -1);
        set => Write(() => store.SetInt("LiveOps_LastPaymentCount", value));
    }

    void Write(Action change)
    {
        change();
        if (store.HasChanges)
            store.SaveInBackground();
    }
}
