using LiveOps;

namespace Backend;

/// <summary>Saved games, and what others see of a player. The backend stores them without knowing what they say.</summary>
sealed class Profiles(Database database)
{
    const int MaxEventLength = 64 << 10;

    public bool TrySave(Call call, UserProfileDto profile)
    {
        if (!Admit(call, profile.Data is { Length: > 0 })) return false;
        database.Execute($"UPDATE profile SET saved_game = {profile.Data} WHERE usr_id = {call.UsrId}");
        return true;
    }

    public void SavePublic(Call call, PublicProfileDto profile)
    {
        if (Admit(call, IsHarmless(profile.Data, ProfileCompressor.MaxPublicLength)))
            database.Execute($"UPDATE profile SET public = {profile.Data} WHERE usr_id = {call.UsrId}");
    }

    /// <summary>Whatever number the profile names, it is the caller's.</summary>
    public void SaveEvent(Call call, EventProfileDto profile)
    {
        if (Admit(call, IsHarmless(profile.Data, MaxEventLength)))
            database.Execute($"UPDATE profile SET event = {profile.Data} WHERE usr_id = {call.UsrId}");
    }

    public void GetEvent(Call call, int usrId)
    {
        if ((usrId < 0 ? RivalLooks.DrawBadges(new(usrId)) : FindEvent(usrId)) is not { } data) call.Refuse(ResponseError.NotFound);
        else call.Response.EventProfile = new() { UsrId = usrId, Data = data };
    }

    public byte[]? GetSavedGame(int usrId) =>
        database.Find($"SELECT saved_game FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    public byte[]? GetPublic(int usrId) => database.Find($"SELECT public FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    public byte[]? FindEvent(int usrId) => database.Find($"SELECT event FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    /// <summary>Makes room for a sound profile, and refuses another.</summary>
    bool Admit(Call call, bool isSound)
    {
        if (isSound) database.Execute($"INSERT OR IGNORE INTO profile (usr_id) VALUES ({call.UsrId})");
        else call.Refuse(ResponseError.InvalidData);
        return isSound;
    }

    /// <summary>The machines of other players will unpack it.</summary>
    static bool IsHarmless(byte[]? data, int maxLength)
    {
        if (data is not { Length: > 0 } || data.Length > maxLength) return false;
        try
        {
            ProfileCompressor.Decompress(data, maxLength);
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }
}
