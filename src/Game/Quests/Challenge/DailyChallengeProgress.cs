using System.Globalization;
using R3;

namespace Game;

/// <summary>The player's tokens and milestones of the day and of the week, and when each of them begins anew.</summary>
public sealed class DailyChallengeProgress(DailyChallengeConfigAdapter balance, DailyChallengeAbGate gate, MAnalytics analytics, FairClock time, Runtime game)
    : IRewardBalanceProvider<int>
{
    readonly Subject<DailyChallengeBarType> _milestonesClaimed = new();
    readonly Subject<Unit> _dayBegun = new();
    DailyChallengeProgressData _saved = new();

    /// <summary>A new day has begun, perhaps with a new week.</summary>
    public Observable<Unit> DayBegun => _dayBegun;

    public DailyChallengeTrack Daily { get; } = new(DailyChallengeBarType.Daily);

    public DailyChallengeTrack Weekly { get; } = new(DailyChallengeBarType.Weekly);

    public int CurrentAmount => Daily.Tokens.CurrentValue;

    /// <summary>What the lesson pays: enough for the first milestone.</summary>
    public int TutorialQuestTokens => Daily.Milestones is [var first, ..] ? first.TokensRequired : 0;

    public TimeSpan UntilNextWeek => Weekly.End - time.LocalNow.Date.AddDays(1) + time.UntilMidnight;

    public DailyChallengeWeek Week => new(_saved.WN, ISOWeek.GetWeekOfYear(Weekly.End.AddDays(-4)));

    /// <summary>Tokens count for both the day and the week.</summary>
    public void Add(int amount)
    {
        foreach (var track in new[] { Daily, Weekly })
        {
            var before = track.ReachedCount;
            track.Add(amount);
            for (var milestone = before; milestone < track.ReachedCount; milestone++)
                analytics.OnChallengeMilestone(Week, "reached", track.Name, milestone);
        }

        Save();
    }

    /// <summary>Notes all reached milestones of a track as claimed. Whoever calls this gives their rewards.</summary>
    public IReadOnlyList<int> ClaimAllAvailable(DailyChallengeTrack track)
    {
        var claimed = track.Claimable.ToList();
        if (claimed.Count == 0)
            return claimed;
        foreach (var milestone in claimed)
        {
            track.Claim(milestone);
            analytics.OnChallengeMilestone(Week, "reward_claimed", track.Name, milestone);
        }

        Save();
        _milestonesClaimed.OnNext(track.Type);
        return claimed;
    }

    /// <summary>Without a save that can be read, a new week begins at once.</summary>
    internal void Load()
    {
        _saved = PrefsManager.GetRecord<DailyChallengeProgressData>(PrefKeys.DailyChallengeProgressData);
        balance.ResolveDaily(isNewDay: false);
        balance.ResolveWeekly(isNewWeek: false);
        (Daily.Milestones, Weekly.Milestones) = (balance.GetDailyMilestones(_saved.DV), balance.WeeklyMilestones);
        Daily.Load(_saved.DT, ReadMidnight(_saved.DRT), _saved.CDM);
        Weekly.Load(_saved.WT, ReadMidnight(_saved.WRT), _saved.CWM);
        CheckTimer();
    }

    internal void CheckTimer()
    {
        var now = time.LocalNow;
        if (Weekly.IsOver(now) || Daily.IsOver(now))
            Begin(now, withWeek: Weekly.IsOver(now));
    }

    internal void BeginAnew(bool withWeek) => Begin(time.LocalNow, withWeek);

    /// <summary>Each week is reported once, when the player can first take part in it.</summary>
    internal void TryLogEventStarted()
    {
        if (_saved.LWN >= _saved.WN)
            return;
        _saved.LWN = _saved.WN;
        Save();
        analytics.OnChallengeStarted(Week);
    }

    void Begin(DateTime now, bool withWeek) => PrefsManager.Together(() =>
    {
        if (withWeek)
            BeginWeek(now);
        BeginDay(now);
    });

    void BeginWeek(DateTime now)
    {
        if (gate.IsRollback)
            PrefsManager.DeleteKey(PrefKeys.DailyChallengeWeeklyResetDate);
        _saved.WN++;
        balance.ResolveWeekly(isNewWeek: true);
        Weekly.Milestones = balance.WeeklyMilestones;
        Weekly.Begin(now);
    }

    void BeginDay(DateTime now)
    {
        balance.ResolveDaily(isNewDay: true);
        var others = Enumerable.Range(0, balance.DailyVariantCount).Where(variant => variant != _saved.DV).ToList();
        _saved.DV = others.Count == 0 ? 0 : others[game.Random.Range(0, others.Count)];
        Daily.Milestones = balance.GetDailyMilestones(_saved.DV);
        Daily.Begin(now);
        Save();
        _dayBegun.OnNext(default);
    }

    void Save()
    {
        (_saved.DT, _saved.DRT, _saved.CDM) = (Daily.Tokens.CurrentValue, WriteMidnight(Daily.End), Daily.ClaimedText);
        (_saved.WT, _saved.WRT, _saved.CWM) = (Weekly.Tokens.CurrentValue, WriteMidnight(Weekly.End), Weekly.ClaimedText);
        PrefsManager.SetRecord(PrefKeys.DailyChallengeProgressData, _saved);
        if (_saved.WT > 0)
            PrefsManager.SetTime(PrefKeys.DailyChallengeWeeklyResetDate, Weekly.End);
    }

    /// <summary>A midnight is that of the place where the player is when it comes. The zone with which it is saved is for others who read it.</summary>
    static string WriteMidnight(DateTime end) => end.TimeOfDay.Ticks == 0 ? end.ParseForSavesWithZone() : end.ParseForSaves();

    /// <summary>Earlier versions saved the moment: whatever is no midnight is one, and stays one until its day or week is over.</summary>
    static DateTime ReadMidnight(string text) =>
        text.ParseToShownTime() is { TimeOfDay.Ticks: 0 } midnight ? midnight : text.ParseToTime();

    sealed class DailyChallengeProgressData
    {
        /// <summary>Tokens of the day and of the week.</summary>
        public int DT, WT;

        /// <summary>Their ends, and their claimed milestones.</summary>
        public string DRT = "", WRT = "", CDM = "", CWM = "";

        /// <summary>Weeks begun, the last one reported, and the day's variant.</summary>
        public int WN, LWN, DV = -1;
    }
}
