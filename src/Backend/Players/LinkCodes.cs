using LiveOps;

namespace Backend;

/// <summary>
/// Codes that a player carries from one machine to another. Each works once, and only for a short while; but for the one that he has
/// written down for the day on which he loses his machine.
/// </summary>
sealed class LinkCodes(Database database)
{
    const int MaxMisses = 5;

    /// <summary>The new code takes the place of the player's last one.</summary>
    public string Create(Call call)
    {
        var code = LinkCode.Create();
        database.Execute($"REPLACE INTO link_code VALUES ({call.UsrId}, {Devices.Hash(code)}, {call.Now + LinkCode.Lifetime})");
        return code;
    }

    /// <summary>A code that works as often as the player needs it. The one that he has goes on working, for this one may never reach him.</summary>
    public string CreateLasting(Call call)
    {
        var code = LinkCode.CreateLasting();
        database.Execute($"REPLACE INTO unseen_code VALUES ({call.UsrId}, {Devices.Hash(code)})");
        return code;
    }

    /// <summary>The player has seen the new code, which takes the place of his last one.</summary>
    public void ConfirmLasting(Call call, string code) =>
        database.Execute($"REPLACE INTO lasting_code SELECT * FROM unseen_code WHERE usr_id = {call.UsrId} AND hash = {Devices.Hash(code)}");

    /// <summary>The number of the player who made it, or 0. A player who has entered too many wrong codes must wait, even with a good one.</summary>
    public int Redeem(Call call, string? code)
    {
        database.Execute($"DELETE FROM link_miss WHERE expires <= {call.Now}");
        if (database.Find($"SELECT COUNT(*) FROM link_miss WHERE usr_id = {call.UsrId}", row => row.GetInt(0)) >= MaxMisses)
        {
            call.Refuse(ResponseError.InvalidCount);
            return 0;
        }
        var hash = Devices.Hash(code);
        var owner = database.Find($"DELETE FROM link_code WHERE hash = {hash} AND expires > {call.Now} RETURNING usr_id", row => row.GetInt(0));
        if (owner == 0)
            owner = database.Find(
                $"SELECT usr_id FROM lasting_code WHERE hash = {hash} UNION SELECT usr_id FROM unseen_code WHERE hash = {hash}", row => row.GetInt(0));
        if (owner == 0)
            database.Execute($"INSERT INTO link_miss VALUES ({call.UsrId}, {call.Now + LinkCode.Lifetime})");
        return owner;
    }
}
