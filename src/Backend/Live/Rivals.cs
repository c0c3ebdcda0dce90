using LiveOps;

namespace Backend;

/// <summary>
/// Computer drivers who fill the leaderboards, and are called so. Each plays in sessions with pauses between them, some better than others;
/// what one has at a moment follows from his group alone, so nothing is stored and everybody sees the same.
/// </summary>
sealed class Rivals(BalanceCalendar balance)
{
    /// <summary>How many player numbers, all below zero, each group has for its rivals. Games know rivals by them.</summary>
    const int MaxPerGroup = 100;

    /// <summary>Companions keep a single player company. He has a group of his own, where he can't take other players for companions.</summary>
    public bool AreCompanions(string settingsId, DateTime now) => Find(settingsId, now)?.Behaviour == EventBotBehaviour.Companion;

    /// <param name="seats">How many the real players leave free.</param>
    public IEnumerable<LeaderboardUserDto> Play(Participation group, int seats, DateTime at)
    {
        if (Find(group.SettingsId, at) is not { } settings)
            yield break;
        var seeds = new Random(unchecked(group.EgrId * 100_003 + (int)(group.Start.Ticks / TimeSpan.TicksPerHour)));
        var nicks = RivalLooks.DrawNicks(seeds);
        for (var i = 0; i < Math.Min(Math.Min(settings.PerBucketCount, seats), MaxPerGroup); i++)
        {
            var random = new Random(seeds.Next());
            yield return new()
            {
                UsrId = -(group.EgrId * MaxPerGroup + i), Nick = nicks[i], PublicProfile = RivalLooks.DrawProfile(random),
                Score = GetScore(settings, random, group.Start, at),
            };
        }
    }

    static double GetScore(EventBotSettings settings, Random random, DateTime start, DateTime at)
    {
        // Many are slow, and few are very good.
        var luck = random.NextDouble();
        var skill = settings.RandomMultiplier is { } skills ? skills.Min + (skills.Max - skills.Min) * luck * luck : 1;
        var score = Draw(random, settings.StartScore, 0) * skill;
        var time = start + Draw(random, settings.StartDelay, atLeast: TimeSpan.Zero);
        if (time > at)
            return 0;
        while (time <= at)
        {
            var updates = settings.SessionUpdateCount is { } count ? random.Next(count) : 1;
            for (; updates > 0 && time <= at; updates--)
            {
                score = (score + Draw(random, settings.ScoreDelta, 1) * skill) * (1 + Draw(random, settings.AggressionPercent, 0) / 100 * skill);
                time += Draw(random, settings.ShortUpdateCooldown, atLeast: TimeSpan.FromMinutes(1));
            }
            time += Draw(random, settings.SessionCooldown, atLeast: EventConstants.MinBotUpdateCooldown);
        }
        var step = Math.Max(1, settings.ScoreStep);
        return Math.Floor(score / step) * step;
    }

    /// <summary>The event's own rivals, or else those of another event of its kind.</summary>
    EventBotSettings? Find(string settingsId, DateTime now)
    {
        var all = (balance.Get(now).UnifiedBalance?.EventBot?.Bots ?? []).OfType<EventBotSettings>().ToLookup(item => item.EventSettingsId);
        var events = balance.GetEvents(now);
        var kind = events.FirstOrDefault(item => item.Id == settingsId)?.ExternalId;
        return events.Where(item => item.ExternalId == kind).Select(item => all[item.Id]).Prepend(all[settingsId])
            .FirstOrDefault(rivals => rivals.Any())?.FirstOrDefault(item => item.IsEnabled);
    }

    static double Draw(Random random, Range<double>? range, double fallback) =>
        range is null ? fallback : range.Min + (range.Max - range.Min) * random.NextDouble();

    static TimeSpan Draw(Random random, Range<TimeSpan>? range, TimeSpan atLeast) =>
        range is not null && random.Next(range) is var span && span > atLeast ? span : atLeast;
}
