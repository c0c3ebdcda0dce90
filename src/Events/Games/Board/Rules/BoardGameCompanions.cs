using LiveOps;

namespace Events;

/// <summary>Finds partners for the player's roads: others in the same run, from the backend's leaderboard.</summary>
sealed class BoardGameCompanions(LiveOpsService liveOps, BoardGameProgress trip)
{
    const double Interval = 30, Retry = 5;

    static readonly Logger Log = Logger.For<BoardGameCompanions>();

    /// <summary>Asks regularly how much the partners have built. If the backend fails, it asks again later.</summary>
    public async Task FollowAsync(LiveEvent live, CancellationToken token)
    {
        while (true)
            await Wait.UnscaledSeconds(await FindAsync(live) ? Interval : Retry, token);
    }

    async Task<bool> FindAsync(LiveEvent live)
    {
        try
        {
            if (live.Run is not { } run || !await live.JoinAsync() || liveOps.Provider is not { Users.User: { } me } client)
                return false;
            var others = (await client.Event.GetLeaderboardAsync(run))?.Users?.Where(row => row.UsrId != me.UsrId).ToArray();
            if (others is not { Length: > 0 } || live.Run != run)
                return false;
            trip.Meet(others.Select(Describe));
            return true;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Warning($"Nobody is found who would drive along: {error.Message}");
            return false;
        }
    }

    static Companion Describe(LeaderboardUserDto row)
    {
        var profile = PublicProfile.From(row.PublicProfile);
        return new() { Id = row.UsrId, Name = row.Nick, Face = profile._avt, Frame = profile._frm, Score = (int)Math.Clamp(row.Score, 0, int.MaxValue) };
    }
}
