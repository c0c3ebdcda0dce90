using LiveOps;

namespace Backend;

/// <summary>Saved games, and what others see of a player. The backend stores them without looking inside.</summary>
sealed class Profiles(Database database)
{
    const int MaxLength = 2 << 20;

    public void Save(Call call, UserProfileDto profile)
    {
        if (IsSound(call, profile.Data)) Store(call.UsrId, profile.Data!);
    }

    public void SavePublic(Call call, PublicProfileDto profile)
    {
        if (!IsSound(call, profile.Data)) return;
        Create(call.UsrId);
        database.Execute($"UPDATE profile SET public = {profile.Data} WHERE usr_id = {call.UsrId}");
    }

    /// <summary>Whatever number the profile names, it is the caller's.</summary>
    public void SaveEvent(Call call, EventProfileDto profile)
    {
        if (!IsSound(call, profile.Data)) return;
        Create(call.UsrId);
        database.Execute($"UPDATE profile SET event = {profile.Data} WHERE usr_id = {call.UsrId}");
    }

    public void GetEvent(Call call, int usrId)
    {
        if (FindEvent(usrId) is not { } data) call.Refuse(ResponseError.NotFound);
        else call.Response.EventProfile = new() { UsrId = usrId, Data = data };
    }

    public byte[]? GetSavedGame(int usrId) =>
        database.Find($"SELECT saved_game FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    public byte[]? GetPublic(int usrId) => database.Find($"SELECT public FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    public byte[]? FindEvent(int usrId) => database.Find($"SELECT event FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    /// <summary>A saved game that the player has to take over; null when his own counts.</summary>
    public byte[]? GetForced(int usrId) =>
        database.Find($"SELECT saved_game FROM profile WHERE usr_id = {usrId} AND is_forced = 1", row => row.GetBytes(0));

    public void Force(int usrId) => database.Execute($"UPDATE profile SET is_forced = 1 WHERE usr_id = {usrId}");

    public void CompleteForced(Call call) => database.Execute($"UPDATE profile SET is_forced = 0 WHERE usr_id = {call.UsrId}");

    public void Store(int usrId, byte[] savedGame)
    {
        Create(usrId);
        database.Execute($"UPDATE profile SET saved_game = {savedGame} WHERE usr_id = {usrId}");
    }

    void Create(int usrId) => database.Execute($"INSERT OR IGNORE INTO profile (usr_id) VALUES ({usrId})");

    static bool IsSound(Call call, byte[]? data)
    {
        if (data is { Length: > 0 and <= MaxLength }) return true;
        call.Refuse(ResponseError.InvalidData);
        return false;
    }
}
