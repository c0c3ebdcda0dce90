using LiveOps;

namespace Backend;

/// <summary>
/// Players of our own who fill the leaderboards. Each plays in sessions with pauses between them, some better than others;
/// what one has at a moment follows from his group alone, so nothing is stored and everybody sees the same.
/// </summary>
sealed class Rivals(BalanceCalendar balance)
{
    public int GetCount(string settingsId, DateTime now) => Find(settingsId, now)?.PerBucketCount ?? 0;

    public IEnumerable<LeaderboardUserDto> Play(Participation group, DateTime at)
    {
        if (Find(group.SettingsId, at) is not { } settings) yield break;
        for (var i = 0; i < settings.PerBucketCount; i++)
        {
            var random = new Random(Seed.From(group.EvtId, group.EgrId, i));
            yield return new() { UsrId = -1 - i, Nick = RivalNames.Draw(random), Score = GetScore(settings, random, group.Start, at) };
        }
    }

    static double GetScore(EventBotSettings settings, Random random, DateTime start, DateTime at)
    {
        var skill = Draw(random, settings.RandomMultiplier, 1);
        var score = Draw(random, settings.StartScore, 0) * skill;
        var time = start + Draw(random, settings.StartDelay);
        if (time > at) return 0;
        while (time <= at)
        {
            var updates = settings.SessionUpdateCount is { } count ? random.Next(count.Min, count.Max + 1) : 1;
            for (; updates > 0 && time <= at; updates--)
            {
                score += Draw(random, settings.ScoreDelta, 1) * skill;
                time += Max(Draw(random, settings.ShortUpdateCooldown), TimeSpan.FromMinutes(1));
            }
            time += Max(Draw(random, settings.SessionCooldown), EventConstants.MinBotUpdateCooldown);
        }
        var step = Math.Max(1, settings.ScoreStep);
        return Math.Floor(score / step) * step;
    }

    EventBotSettings? Find(string settingsId, DateTime now) =>
        balance.Get(now).Balance.UnifiedBalance?.EventBot?.Bots?.OfType<EventBotSettings>()
            .FirstOrDefault(item => item.IsEnabled && item.EventSettingsId == settingsId);

    static double Draw(Random random, Range<double>? range, double fallback) =>
        range == null ? fallback : range.Min + (range.Max - range.Min) * random.NextDouble();

    static TimeSpan Draw(Random random, Range<TimeSpan>? range) => range == null ? TimeSpan.Zero : random.Next(range);

    static TimeSpan Max(TimeSpan first, TimeSpan second) => first > second ? first : second;
}
