using LiveOps;

namespace Backend;

/// <summary>
/// The letters of all players. The first machine that asks for a reward holds it: for the others it is gone, while that one
/// may ask again until it says that it has paid. So an answer that gets lost neither loses the reward nor doubles it.
/// </summary>
sealed class Letters(Database database, BalanceCalendar balance, BackendContent content)
{
    /// <summary>No mailbox is larger.</summary>
    const int MaxReported = byte.MaxValue;

    /// <summary>How long a letter stays that says nothing else.</summary>
    public TimeSpan GetLifetime(DateTime now) => GetSettings(now).MaxStoredTime;

    /// <summary>Each letter comes once, also to a player who has thrown it away.</summary>
    /// <param name="received">If not when it was written.</param>
    public void Write(int usrId, MailboxItemDto letter, DateTime? received = null) => database.Execute($"""
        INSERT OR IGNORE INTO letter (usr_id, reason_id, created, expires, content)
        VALUES ({usrId}, {letter.ReasonId}, {received ?? letter.CreatedDateTime}, {letter.ExpiredDateTime},
                {BalanceSerializer.Serialize(letter)})
        """);

    /// <summary>Whoever was away for longer than letters are kept still finds the prizes of races that he had left behind, for as long again.</summary>
    public void KeepPrizes(Player player, DateTime now)
    {
        var lifetime = GetLifetime(now);
        if (now - player.LastLogin > lifetime)
            database.Execute($"""
                UPDATE letter SET expires = {now + lifetime}
                WHERE usr_id = {player.UsrId} AND reason_id LIKE {Participation.Reason + "%"} AND claimed IS NULL AND expires > {player.LastLogin}
                """);
    }

    public void Deliver(Call call)
    {
        var current = content.Letters().Where(item => item.CreatedDateTime <= call.Now && call.Now < item.ExpiredDateTime);
        foreach (var letter in current)
            Write(call.UsrId, letter, received: call.Now);
    }

    /// <summary>Those that are too old are only left out: a clock may be wrong for a day.</summary>
    public void List(Call call) => call.Response.ActiveMailboxItems = Read(call, reasonId: null);

    /// <summary>Takes back a letter that came too soon, unless its gift was claimed already.</summary>
    public void Withdraw(int usrId, string reasonId) =>
        database.Execute($"DELETE FROM letter WHERE usr_id = {usrId} AND reason_id = {reasonId} AND claimed IS NULL");

    public void Claim(Call call, string? reasonId)
    {
        call.Response.UpdatedMailboxItems = reasonId is null ? [] : Read(call, reasonId);
        if (call.Response.UpdatedMailboxItems is not [var letter])
            call.Refuse(ResponseError.NotFound);
        else if (letter.ClaimedDateTime is not null)
            call.Refuse(ResponseError.Duplicate);
        else
            database.Execute($"INSERT OR IGNORE INTO hold VALUES ({call.UsrId}, {reasonId}, {call.Device.Id}, {call.Now})");
    }

    /// <summary>For callers who won't report afterwards that they have paid out the gift.</summary>
    public void ClaimAtOnce(Call call, string reasonId)
    {
        Claim(call, reasonId);
        if (call.Response.HasErrors)
            return;
        SetClaimed(call, reasonId);
        call.Response.UpdatedMailboxItems = Read(call, reasonId);
    }

    public void ClaimAllResults(Call call)
    {
        foreach (var letter in Read(call, reasonId: null).Where(item => item.Type.IsLeaderboard() && item.ClaimedDateTime is null))
            SetClaimed(call, letter.ReasonId);
        List(call);
    }

    public void Delete(Call call, string reasonId)
    {
        if (!SetDeleted(call, reasonId))
            call.Refuse(ResponseError.NotFound);
    }

    public void DeleteAllClaimed(Call call)
    {
        foreach (var letter in Read(call, reasonId: null).Where(item => item.Type.IsRegular() && item.ClaimedDateTime is not null))
            SetDeleted(call, letter.ReasonId);
    }

    /// <summary>What a machine has paid out and thrown away.</summary>
    public void Update(Call call, string[] claimedIds, string[] deletedIds)
    {
        if (claimedIds.Length > MaxReported || deletedIds.Length > MaxReported)
            throw new InvalidDataException("Too many letters");
        foreach (var id in claimedIds)
            SetClaimed(call, id);
        foreach (var id in deletedIds)
            SetDeleted(call, id);
        List(call);
    }

    MailboxSettings GetSettings(DateTime now) =>
        balance.Get(now).Mailbox ?? new() { MaxStoredItems = 50, MaxStoredTime = TimeSpan.FromDays(30) };

    void SetClaimed(Call call, string reasonId) => database.Execute($"""
        UPDATE letter SET claimed = {call.Now}, taken_on = {call.Device.Id} WHERE usr_id = {call.UsrId} AND reason_id = {reasonId} AND claimed IS NULL
        """);

    bool SetDeleted(Call call, string reasonId)
    {
        database.Execute($"DELETE FROM hold WHERE usr_id = {call.UsrId} AND reason_id = {reasonId} AND device_id = {call.Device.Id}");
        return database.Execute($"UPDATE letter SET is_deleted = 1 WHERE usr_id = {call.UsrId} AND reason_id = {reasonId}") == 1;
    }

    /// <summary>One letter or all, as the caller's machine sees them: what it still holds, no other can throw away.</summary>
    List<MailboxItemDto> Read(Call call, string? reasonId)
    {
        var texts = new Lazy<Translator>(() => new(content.Texts, call.Device.Language));
        return [.. database.Query($"""
            SELECT content, COALESCE(claimed, IIF(device_id = {call.Device.Id}, NULL, since)), created, expires
            FROM letter LEFT JOIN hold USING (usr_id, reason_id)
            WHERE usr_id = {call.UsrId} AND ({reasonId} IS NULL OR reason_id = {reasonId}) AND expires > {call.Now}
                AND (is_deleted = 0 OR (device_id = {call.Device.Id} AND claimed IS NULL))
            ORDER BY created DESC LIMIT {GetSettings(call.Now).MaxStoredItems}
            """, row =>
        {
            var letter = BalanceSerializer.Deserialize<MailboxItemDto>(row.GetBytes(0));
            letter.ClaimedDateTime = row.GetTimeOrNull(1);
            (letter.CreatedDateTime, letter.ExpiredDateTime) = (row.GetTime(2), row.GetTime(3));
            if (letter.HeaderKey is not null)
                letter.HeaderText = texts.Value.Find(letter.HeaderKey) ?? letter.HeaderText;
            if (letter.BodyKey is not null)
                letter.BodyText = texts.Value.Find(letter.BodyKey) ?? letter.BodyText;
            return letter;
        })];
    }
}
