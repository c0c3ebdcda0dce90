using LiveOps;

namespace Backend;

/// <summary>Saved games, and what others see of a player. The backend stores them without knowing what they say.</summary>
sealed class Profiles(Database database)
{
    const int MaxEventLength = 64 << 10;

    /// <summary>Refuses a game that would overwrite what another machine has played since, unless the player has chosen that.</summary>
    public bool TrySave(Call call, UserProfileDto profile)
    {
        if (!Admit(call, profile.Data is { Length: > 0 }))
            return false;
        call.Response.SavedGame = Describe(call);
        if (call.Response.SavedGame is { IsFromHere: false } newest && newest.Revision > Math.Max(profile.Revision, profile.Replaced))
        {
            call.Refuse(ResponseError.Outdated);
            return false;
        }
        if (profile.Replaced > profile.Revision)
        {
            Reopen(call, isOwn: false, after: profile.Revision);
            // The player may have put back an earlier copy of his save: the gifts that he has got since are gone then. A save that has them knows it.
            if (call.Response.SavedGame?.Revision == profile.Replaced)
                ReopenLetters(call, isOwn: true, after: profile.Revision);
        }
        database.Execute($"""
            UPDATE profile SET saved_game = {profile.Data}, revision = revision + 1, saved = {call.Now}, device_id = {call.Device.Id}
            WHERE usr_id = {call.UsrId}
            """);
        call.Response.SavedGame = Describe(call);
        var revision = call.Response.SavedGame!.Revision;
        database.Execute($"UPDATE letter SET taken_in = {revision} WHERE usr_id = {call.UsrId} AND taken_on = {call.Device.Id} AND taken_in IS NULL");
        database.Execute($"UPDATE payment SET taken_in = {revision} WHERE usr_id = {call.UsrId} AND taken_on = {call.Device.Id} AND taken_in IS NULL");
        return true;
    }

    /// <summary>The machine goes on with the saved game. Letters and purchases that only its own game had can be had again.</summary>
    public void Take(Call call) => Reopen(call, isOwn: true, after: int.MaxValue - 1);

    /// <summary>Null for a player who has none.</summary>
    public SavedGameDto? Describe(Call call) => database.Find(
        $"SELECT revision, saved, COALESCE(device_id = {call.Device.Id}, 0) FROM profile WHERE usr_id = {call.UsrId} AND saved_game IS NOT NULL",
        row => new SavedGameDto(row.GetInt(0), row.GetTime(1), row.GetBool(2)));

    public void SavePublic(Call call, PublicProfileDto profile)
    {
        if (Admit(call, IsHarmless(profile.Data, ProfileCompressor.MaxPublicLength)))
            database.Execute($"UPDATE profile SET public = {profile.Data} WHERE usr_id = {call.UsrId}");
    }

    /// <summary>Saves the profile as the caller's own, whichever player it names.</summary>
    public void SaveEvent(Call call, EventProfileDto profile)
    {
        if (Admit(call, IsHarmless(profile.Data, MaxEventLength)))
            database.Execute($"UPDATE profile SET event = {profile.Data} WHERE usr_id = {call.UsrId}");
    }

    public void GetEvent(Call call, int usrId)
    {
        if ((usrId < 0 ? RivalLooks.DrawBadges(new(usrId)) : FindEvent(usrId)) is not { } data)
            call.Refuse(ResponseError.NotFound);
        else
            call.Response.EventProfile = new() { UsrId = usrId, Data = data };
    }

    public UserProfileDto? GetSavedGame(int usrId) => database.Find(
        $"SELECT saved_game, revision FROM profile WHERE usr_id = {usrId} AND saved_game IS NOT NULL",
        row => new UserProfileDto { Data = row.GetBytes(0), Revision = row.GetInt(1) });

    public byte[]? GetPublic(int usrId) => database.Find($"SELECT public FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    public byte[]? FindEvent(int usrId) => database.Find($"SELECT event FROM profile WHERE usr_id = {usrId}", row => row.GetBytes(0));

    /// <summary>Lets the caller's machine get letters and purchases again whose goods were only in a game that is given up.</summary>
    /// <param name="isOwn">Whether the caller's own game is given up, or those of other machines.</param>
    /// <param name="after">The last revision without these goods.</param>
    void Reopen(Call call, bool isOwn, int after)
    {
        ReopenLetters(call, isOwn, after);
        database.Execute($"""
            UPDATE payment SET is_completed = 0, device_id = {call.Device.Id}, taken_on = NULL, taken_in = NULL
            WHERE usr_id = {call.UsrId} AND (taken_on = {call.Device.Id}) = {isOwn} AND COALESCE(taken_in, {GetUnsaved(isOwn)}) > {after}
            """);
    }

    void ReopenLetters(Call call, bool isOwn, int after)
    {
        database.Execute($"""
            DELETE FROM hold WHERE usr_id = {call.UsrId} AND reason_id IN (SELECT reason_id FROM letter
                WHERE usr_id = {call.UsrId} AND (taken_on = {call.Device.Id}) = {isOwn} AND COALESCE(taken_in, {GetUnsaved(isOwn)}) > {after})
            """);
        database.Execute($"""
            UPDATE letter SET claimed = NULL, is_deleted = 0, taken_on = NULL, taken_in = NULL
            WHERE usr_id = {call.UsrId} AND (taken_on = {call.Device.Id}) = {isOwn} AND COALESCE(taken_in, {GetUnsaved(isOwn)}) > {after}
            """);
    }

    /// <summary>Goods that no saved game has yet are only in the game of the machine that got them.</summary>
    static int GetUnsaved(bool isOwn) => isOwn ? int.MaxValue : 0;

    /// <summary>Makes room for a sound profile, and refuses another.</summary>
    bool Admit(Call call, bool isSound)
    {
        if (isSound)
            database.Execute($"INSERT OR IGNORE INTO profile (usr_id) VALUES ({call.UsrId})");
        else
            call.Refuse(ResponseError.InvalidData);
        return isSound;
    }

    /// <summary>The machines of other players will unpack it.</summary>
    static bool IsHarmless(byte[]? data, int maxLength)
    {
        if (data is not { Length: > 0 } || data.Length > maxLength)
            return false;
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
