using LiveOps;

namespace Backend;

/// <summary>The letters of all players.</summary>
sealed class Letters(Database database, BalanceCalendar balance, Func<IReadOnlyList<MailboxItemDto>> toEverybody)
{
    /// <summary>How long a letter stays that says nothing else.</summary>
    public TimeSpan GetLifetime(DateTime now) => GetSettings(now).MaxStoredTime;

    /// <summary>Each letter comes once, also to a player who has thrown it away.</summary>
    public void Write(int usrId, MailboxItemDto letter) => database.Execute($"""
        INSERT OR IGNORE INTO letter (usr_id, reason_id, created, expires, content)
        VALUES ({usrId}, {letter.ReasonId}, {letter.CreatedDateTime}, {letter.ExpiredDateTime},
                {BalanceSerializer.Serialize(letter)})
        """);

    public void Deliver(Call call)
    {
        foreach (var letter in toEverybody().Where(item => item.CreatedDateTime <= call.Now && call.Now < item.ExpiredDateTime))
            Write(call.UsrId, letter);
    }

    public void List(Call call)
    {
        database.Execute($"DELETE FROM letter WHERE expires <= {call.Now}");
        call.Response.ActiveMailboxItems = [.. database.Query($"""
            SELECT content, claimed FROM letter WHERE usr_id = {call.UsrId} AND is_deleted = 0
            ORDER BY created DESC LIMIT {GetSettings(call.Now).MaxStoredItems}
            """, Read)];
    }

    /// <summary>Whoever comes second, on this machine or another, hears that it is claimed.</summary>
    public void Claim(Call call, string reasonId)
    {
        var isClaimed = SetClaimed(call, reasonId);
        if (Find(call.UsrId, reasonId) is not { } letter) call.Refuse(ResponseError.NotFound);
        else if (!isClaimed) call.Refuse(ResponseError.Duplicate);
        else call.Response.UpdatedMailboxItems = [letter];
    }

    public void Delete(Call call, string reasonId)
    {
        if (database.Execute($"UPDATE letter SET is_deleted = 1 WHERE usr_id = {call.UsrId} AND reason_id = {reasonId}") == 0)
            call.Refuse(ResponseError.NotFound);
    }

    public void DeleteAllClaimed(Call call) =>
        database.Execute($"UPDATE letter SET is_deleted = 1 WHERE usr_id = {call.UsrId} AND claimed IS NOT NULL");

    /// <summary>What a machine did while it could not reach us.</summary>
    public void Update(Call call, string[]? claimedIds, string[]? deletedIds)
    {
        foreach (var id in claimedIds ?? []) SetClaimed(call, id);
        foreach (var id in deletedIds ?? [])
            database.Execute($"UPDATE letter SET is_deleted = 1 WHERE usr_id = {call.UsrId} AND reason_id = {id}");
        List(call);
    }

    MailboxSettings GetSettings(DateTime now) =>
        balance.Get(now).Balance.Mailbox ?? new() { MaxStoredItems = 50, MaxStoredTime = TimeSpan.FromDays(30) };

    bool SetClaimed(Call call, string reasonId) => database.Execute($"""
        UPDATE letter SET claimed = {call.Now} WHERE usr_id = {call.UsrId} AND reason_id = {reasonId} AND claimed IS NULL
        """) == 1;

    MailboxItemDto? Find(int usrId, string reasonId) =>
        database.Find($"SELECT content, claimed FROM letter WHERE usr_id = {usrId} AND reason_id = {reasonId}", Read);

    static MailboxItemDto Read(Row row)
    {
        var letter = BalanceSerializer.Deserialize<MailboxItemDto>(row.GetBytes(0));
        letter.ClaimedDateTime = row.GetTimeOrNull(1);
        return letter;
    }
}
