using System.Text.Json;
using LiveOps;

namespace Backend;

/// <summary>Runs the events: who sees them, who joins, and how they end.</summary>
sealed class Events(Database database, BalanceCalendar balance, Leaderboards leaderboards, Letters letters)
{
    const int MaxVersionLength = 50;

    /// <summary>What a player may join now or soon, and what he has joined.</summary>
    public EventContainerDto List(Call call)
    {
        var joined = GetParticipations(call.UsrId).ToDictionary(item => item.EvtId);
        var ids = GetOpenRuns(call).Select(run => GetEvtId(call.UsrId, run)).Union(GetBegunByHand(call)).Union(joined.Keys);
        return new() { ActiveEvents = [.. ids.Select(id => Describe(id, joined.GetValueOrDefault(id)))] };
    }

    /// <param name="balanceVersion">Of the numbers that the player plays by; the result will name it.</param>
    public void Join(Call call, int evtId, string? balanceVersion)
    {
        if (balanceVersion is not { Length: > 0 and <= MaxVersionLength })
        {
            call.Refuse(ResponseError.InvalidData);
            return;
        }
        if (List(call).ActiveEvents!.FirstOrDefault(item => item.EvtId == evtId) is not { } dto || dto.StartDate > call.Now || dto.EndDate <= call.Now)
        {
            call.Refuse(ResponseError.NotActive);
            return;
        }
        if (!dto.IsJoined)
            database.Execute($"""
                INSERT INTO participation (evt_id, usr_id, egr_id, joined, balance_version)
                VALUES ({evtId}, {call.UsrId}, {leaderboards.FindGroup(evtId, dto.SettingsId, call.Now)}, {call.Now}, {balanceVersion})
                """);
        var participation = GetParticipations(call.UsrId).First(item => item.EvtId == evtId);
        call.Response.JoinedEvent = new()
        {
            EvtId = evtId, EgrId = participation.EgrId, EndDate = participation.End, JoinTime = participation.Joined,
        };
    }

    /// <summary>Keeps the higher score, because another machine of the player's may be further already.</summary>
    public void SetScore(Call call, int evtId, double score)
    {
        var isPlaying = GetParticipations(call.UsrId).Any(item => item.EvtId == evtId && item.End > call.Now);
        if (!isPlaying)
            call.Refuse(ResponseError.NotActive);
        else if (!double.IsFinite(score) || score < 0)
            call.Refuse(ResponseError.InvalidData);
        else
        {
            database.Execute($"UPDATE participation SET score = MAX(score, {score}) WHERE evt_id = {evtId} AND usr_id = {call.UsrId}");
            GetLeaderboard(call, evtId, withRows: true);
        }
    }

    /// <summary>The leaderboard of the player's own group.</summary>
    public void GetLeaderboard(Call call, int evtId, bool withRows)
    {
        if (GetParticipations(call.UsrId).FirstOrDefault(item => item.EvtId == evtId) is not { } participation)
        {
            call.Refuse(ResponseError.NotActive);
            return;
        }
        var rows = leaderboards.GetRows(participation, call.Now);
        var place = rows.First(row => row.UsrId == call.UsrId).Place;
        call.Response.LeaderboardContainer = new() { EvtId = evtId, Users = withRows ? rows : null, Place = place };
    }

    /// <summary>Writes the results of events that have ended since the player was here. Events that ended only because the clock was wrong go on.</summary>
    public void Finish(Call call)
    {
        foreach (var item in GetParticipations(call.UsrId, isOver: true).Where(item => item.End > call.Now))
        {
            database.Execute($"UPDATE participation SET is_over = 0 WHERE evt_id = {item.EvtId} AND usr_id = {call.UsrId}");
            letters.Withdraw(call.UsrId, item.ReasonId);
        }
        foreach (var item in GetParticipations(call.UsrId).Where(item => item.End <= call.Now))
        {
            database.Execute($"UPDATE participation SET is_over = 1 WHERE evt_id = {item.EvtId} AND usr_id = {call.UsrId}");
            if (item.Score <= 0 || !balance.GetEvents(call.Now).Any(settings => settings.Id == item.SettingsId && settings.HasLeaderboard))
                continue;
            var place = leaderboards.GetRows(item, item.End).First(row => row.UsrId == call.UsrId).Place;
            var detail = new LeaderboardResultDetail
            {
                EvtId = item.EvtId, Place = place, SettingsId = item.SettingsId,
                BalanceVersion = item.BalanceVersion,
            };
            letters.Write(call.UsrId, new()
            {
                ReasonId = item.ReasonId, Type = MailboxItemType.Leaderboard, Icon = MailboxItemIcon.Trophy,
                CreatedDateTime = item.End, ExpiredDateTime = call.Now + letters.GetLifetime(call.Now),
                AdditionalInfo = JsonSerializer.Serialize(detail),
            });
        }
    }

    /// <summary>For developers: a run begins now, for this player alone.</summary>
    public void Begin(Call call, string externalId)
    {
        if (GetOwnSettings(call.Now).FirstOrDefault(item => item.ExternalId == externalId) is not { } settings)
        {
            call.Refuse(ResponseError.NotFound);
            return;
        }
        GetEvtId(call.UsrId, new(settings, call.Now, call.Now + settings.Duration));
        call.Response.EventContainer = List(call);
    }

    /// <summary>For developers: a run ends now, with its results.</summary>
    public void End(Call call, int evtId)
    {
        database.Execute($"UPDATE event SET end = {call.Now} WHERE evt_id = {evtId} AND end > {call.Now}");
        Finish(call);
        call.Response.EventContainer = List(call);
        letters.List(call);
    }

    IEnumerable<EventRun> GetOpenRuns(Call call) =>
        call.Player!.IsNewbieCompleted ? GetDatedRuns(call) : GetOwnRuns(call).Concat(
            GetDatedRuns(call).Where(run => run.StartDate >= GetStart(call, EventConstants.FirstSharedDay) || balance.IsSeasonal(run.Settings, call.Now)));

    IEnumerable<EventRun> GetDatedRuns(Call call) =>
        from settings in balance.GetEvents(call.Now)
        where settings.IsEnabled
        from run in settings.ScheduleItems ?? []
        let announced = run.StartDate - ((settings as EventSettings)?.AnnounceDuration ?? TimeSpan.Zero)
        where run is { IsJoinEnabled: true, IsForceStop: false } && announced <= call.Now && run.EndDate > call.Now
        select new EventRun(settings, run.StartDate, run.EndDate);

    /// <summary>The player's own events. Each begins on its day of his life, whether or not he plays on that day.</summary>
    IEnumerable<EventRun> GetOwnRuns(Call call) =>
        from settings in GetOwnSettings(call.Now)
        let start = GetStart(call, settings.LoginDay)
        let announced = start - ((settings as NewbieEventSettings)?.AnnounceDuration ?? TimeSpan.Zero)
        where announced <= call.Now && start + settings.Duration > call.Now
        select new EventRun(settings, start, start + settings.Duration);

    static DateTime GetStart(Call call, int day) => call.Player!.Created.Date.AddDays(day - 1);

    /// <summary>Those that lie days ahead come from a start with a wrong clock. They would keep the next run of their kind away.</summary>
    IReadOnlyList<int> GetBegunByHand(Call call) =>
        database.Query($"SELECT evt_id FROM event WHERE usr_id = {call.UsrId} AND start < {call.Now.AddDays(1)} AND end > {call.Now}", row => row.GetInt(0));

    IEnumerable<INewbieEventSettings> GetOwnSettings(DateTime now) =>
        balance.GetEvents(now).OfType<INewbieEventSettings>().Where(item => item.IsEnabled);

    /// <summary>
    /// Saves know a run by its number. So it follows from the run: a file that was lost, or has given way to an older copy, would else give it to another.
    /// </summary>
    int GetEvtId(int usrId, EventRun run)
    {
        var owner = run.Settings.Behaviour == EventBehaviour.Newbie ? usrId : 0;
        var known = database.Find($"""
            SELECT evt_id FROM event WHERE usr_id = {owner} AND settings_id = {run.Settings.Id} AND start = {run.StartDate}
            """, row => row.GetInt(0));
        if (known > 0)
            return known;
        var id = $"{owner} {run.Settings.Id} {run.StartDate.Ticks}".GetDeterministicHashCode() & int.MaxValue;
        while (id == 0 || database.Has($"SELECT 1 FROM event WHERE evt_id = {id}"))
            id = (id + 1) & int.MaxValue;
        database.Execute($"INSERT INTO event VALUES ({id}, {owner}, {run.Settings.Id}, {run.StartDate}, {run.EndDate})");
        return id;
    }

    EventStateDto Describe(int evtId, Participation? joined) =>
        database.Find($"SELECT settings_id, start, end FROM event WHERE evt_id = {evtId}", row => new EventStateDto
        {
            EvtId = evtId, SettingsId = row.GetText(0),
            StartDate = row.GetTime(1), EndDate = row.GetTime(2), OriginalEndDate = row.GetTime(2),
            EgrId = joined?.EgrId ?? 0, JoinTime = joined?.Joined, Score = joined?.Score ?? 0,
        })!;

    IReadOnlyList<Participation> GetParticipations(int usrId, bool isOver = false) => database.Query($"""
        SELECT evt_id, settings_id, start, end, egr_id, joined, score, balance_version
        FROM participation JOIN event USING (evt_id)
        WHERE participation.usr_id = {usrId} AND is_over = {isOver}
        """, Participation.Read);
}
