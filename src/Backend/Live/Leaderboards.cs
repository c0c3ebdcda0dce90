using LiveOps;

namespace Backend;

/// <summary>Who plays against whom, and who leads.</summary>
sealed class Leaderboards(Database database, BalanceCalendar balance, Rivals rivals)
{
    /// <summary>Players who join soon after each other meet, each in the seat of a rival. Later ones would be too far behind.</summary>
    public int FindGroup(int evtId, string settingsId, DateTime now)
    {
        var (size, openFor) = GetBucket(settingsId, now);
        var room = rivals.AreCompanions(settingsId, now) ? 1 : size;
        return database.Find($"""
            SELECT COALESCE(
                (SELECT egr_id FROM participation WHERE evt_id = {evtId} GROUP BY egr_id HAVING COUNT(*) < {room} AND MIN(joined) > {now - openFor}),
                (SELECT MAX(egr_id) + 1 FROM participation),
                1)
            """, row => row.GetInt(0));
    }

    /// <summary>The best first; of two with the same score, who joined earlier.</summary>
    public List<LeaderboardUserDto> GetRows(Participation participation, DateTime at)
    {
        var players = database.Query($"""
            SELECT usr_id, nick, score, public
            FROM participation JOIN player USING (usr_id) LEFT JOIN profile USING (usr_id)
            WHERE egr_id = {participation.EgrId} ORDER BY joined, usr_id
            """, row => new LeaderboardUserDto
        {
            UsrId = row.GetInt(0), Nick = row.GetText(1), Score = row.GetDouble(2), PublicProfile = row.GetBytes(3),
        });
        var seats = GetBucket(participation.SettingsId, at).Size - players.Count;
        var rows = players.Concat(rivals.Play(participation, seats, at)).OrderByDescending(row => row.Score).ToList();
        for (var i = 0; i < rows.Count; i++)
            rows[i].Place = i + 1;
        return rows;
    }

    (int Size, TimeSpan OpenFor) GetBucket(string settingsId, DateTime now) => balance.GetEvents(now).FirstOrDefault(item => item.Id == settingsId) switch
    {
        EventSettings settings => (settings.BucketSize, settings.TotalFillDuration),
        NewbieEventSettings settings => (settings.BucketSize, settings.TotalFillDuration),
        _ => default,
    };
}
