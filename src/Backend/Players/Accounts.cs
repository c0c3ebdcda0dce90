using LiveOps;

namespace Backend;

/// <summary>Who plays, and what he has bought.</summary>
sealed class Accounts(Database database)
{
    const int MaxTransactionIdLength = 200;

    /// <summary>In purchases, or in kilobytes where one is longer. What is refused, a game tells again at its next start.</summary>
    readonly Callers _purchases = new(mostAnHour: 300);

    public Player Create(Guid externalId, DateTime now)
    {
        if (externalId == Guid.Empty)
            throw new InvalidDataException("The player has no id");
        string nick;
        do nick = UserUtility.GenerateNick(Random.Shared);
        while (IsTaken(nick));
        database.Execute($"INSERT INTO player VALUES (NULL, {externalId}, {nick}, 0, {now}, {now}, 0, 1, 0, NULL, NULL)");
        return Find(externalId)!;
    }

    public Player? Find(Guid externalId) => database.Find($"SELECT * FROM player WHERE external_id = {externalId}", Player.Read);

    public Player? Find(int usrId) => database.Find($"SELECT * FROM player WHERE usr_id = {usrId}", Player.Read);

    /// <summary>
    /// Days are counted by the calendar in UTC, from that on which the game was first opened. Where that lies ahead, the clock was wrong then or is wrong now:
    /// they are counted anew once a second day begins before it.
    /// </summary>
    public Player CountLogin(Player player, DateTime now)
    {
        var days = (now.Date - player.LastLogin.Date).Days;
        if (days == 0)
            return player;
        var created = player.Created > now && days > 0 ? player.LastLogin : player.Created;
        database.Execute($"""
            UPDATE player SET created = {created}, last_login = {now}, previous_login_days = {Math.Clamp(days, 0, byte.MaxValue)},
                login_day = {Math.Max(1, (now.Date - created.Date).Days + 1)}
            WHERE usr_id = {player.UsrId}
            """);
        return Find(player.UsrId)!;
    }

    /// <summary>
    /// Stops a game if a newer version has played here: it would lose what it doesn't know, and the other machines with it. On one machine, the save
    /// itself says so.
    /// </summary>
    public bool StopOlderGame(Call call, int usrId, Version? build)
    {
        if (call.Caller is null || build is null || !HasNewerGame(usrId, build))
            return false;
        call.Announce(HeaderName.AppDowngrade, "True");
        return true;
    }

    /// <summary>If there is none, this one is the newest.</summary>
    bool HasNewerGame(int usrId, Version build)
    {
        var newest = database.Find($"SELECT build FROM player WHERE usr_id = {usrId}", row => row.GetTextOrNull(0));
        if (Version.TryParse(newest, out var known) && build < known)
            return true;
        if (build != known)
            database.Execute($"UPDATE player SET build = {build.ToString()} WHERE usr_id = {usrId}");
        return false;
    }

    public void CompleteNewbieEvents(Call call)
    {
        database.Execute($"UPDATE player SET is_newbie_completed = 1 WHERE usr_id = {call.UsrId}");
        call.Response.User = Find(call.UsrId)!.ToDto();
    }

    public void ChangeNick(Call call, string nick, ClientBalanceRaw balance)
    {
        var error = UserUtility.CheckNick(balance.CommonBalance ?? new(), nick, out _);
        if (error == ResponseError.None && call.Player!.IsNickSet)
            error = ResponseError.HasAlreadyChanged;
        if (error == ResponseError.None && IsTaken(nick))
            error = ResponseError.Duplicate;
        if (error == ResponseError.None)
            database.Execute($"UPDATE player SET nick = {nick}, is_nick_set = 1 WHERE usr_id = {call.UsrId}");
        else
            call.Refuse(error);
        call.Response.User = Find(call.UsrId)!.ToDto();
    }

    public void AddTransaction(Call call, ClientTransactionDetailDto transaction)
    {
        if (transaction is not { TransactionId.Length: > 0 and <= MaxTransactionIdLength, BaseCost: >= 0 and <= float.MaxValue })
        {
            call.Refuse(ResponseError.InvalidData);
            return;
        }
        var detail = BalanceSerializer.Serialize(transaction);
        if (!_purchases.MayBring(1 + detail.Length / 1000, call.Caller, call.Now))
        {
            call.Refuse(ResponseError.InvalidCount);
            return;
        }
        database.Execute($"""
            INSERT OR IGNORE INTO purchase VALUES ({call.UsrId}, {transaction.TransactionId}, {call.Now}, {transaction.BaseCost}, {detail})
            """);
        call.Response.StoreTransactionContainer = GetTransactions(call.UsrId);
    }

    public StoreTransactionContainerDto GetTransactions(int usrId) => new()
    {
        Transactions = database.Query($"SELECT id, created, cost FROM purchase WHERE usr_id = {usrId}", row => new StoreTransactionDto
        {
            TransactionId = row.GetText(0), CreatedDateTime = row.GetTime(1), BaseCost = (float)row.GetDouble(2),
        }),
    };

    public void ApplyExperiments(Call call, UserExperimentContainerDto experiments)
    {
        var kept = new UserExperimentContainerDto { Experiments = experiments.Experiments };
        database.Execute($"UPDATE player SET experiments = {BalanceSerializer.Serialize(kept)} WHERE usr_id = {call.UsrId}");
        call.Response.ExperimentContainer = kept;
    }

    public UserExperimentContainerDto GetExperiments(int usrId) =>
        database.Find($"SELECT experiments FROM player WHERE usr_id = {usrId}", row => row.GetBytes(0)) is { } data
            ? BalanceSerializer.Deserialize<UserExperimentContainerDto>(data)
            : new();

    bool IsTaken(string nick) => database.Has($"SELECT 1 FROM player WHERE nick = {nick}");
}
