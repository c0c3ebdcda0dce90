using System.Text.Json;

namespace Game;

/// <summary>Decides which milestones hold. What a server changes reaches the player with his next day or week.</summary>
public sealed class DailyChallengeConfigAdapter(DailyChallengeConfig config, MRemoteConfig remote)
{
    static readonly Logger Log = Logger.For<DailyChallengeConfigAdapter>();

    DailyChallengeDailyBalanceJson _daily = new();

    public int DailyVariantCount => _daily._variants.Count;

    public IReadOnlyList<DailyChallengeMilestone> WeeklyMilestones { get; private set; } = [];

    /// <summary>A variant that isn't there any more is replaced by the nearest.</summary>
    public IReadOnlyList<DailyChallengeMilestone> GetDailyMilestones(int variant) =>
        _daily.IsEmpty ? [] : DailyChallengeMilestoneJson.Convert(_daily._variants[Math.Clamp(variant, 0, DailyVariantCount - 1)].List);

    internal void ResolveDaily(bool isNewDay)
    {
        _daily = Resolve(PrefKeys.DailyChallengeBalanceKey, isNewDay, document => document._daily);
        if (isNewDay && _daily._variants.Exists(day => day.List.Count == 0))
            Log.Warning($"A day in {RemoteConfigNames.DailyChallengeConfig} has no milestones in its \"List\"");
    }

    internal void ResolveWeekly(bool isNewWeek) =>
        WeeklyMilestones =
            DailyChallengeMilestoneJson.Convert(Resolve(PrefKeys.DailyChallengeWeeklyBalanceKey, isNewWeek, document => document._weekly)._milestones);

    T Resolve<T>(string key, bool isNew, Func<SerializableDailyChallengeConfig, T> halfOf) where T : DailyChallengeBalanceHalfJson, new()
    {
        if (config._overrideRemote)
            return halfOf(config);
        if (!isNew && Read<T>(PrefsManager.GetString(key)) is { } frozen)
            return frozen;

        var document = Read<SerializableDailyChallengeConfig>(remote.GetStringValue(RemoteConfigNames.DailyChallengeConfig)) is { _version: > 0 } sent
            && !halfOf(sent).IsEmpty
            ? sent
            : config;
        var half = halfOf(document);
        half._version = document._version;
        PrefsManager.SetRecord(key, half);
        return half;
    }

    static T? Read<T>(string text) where T : class, new()
    {
        try
        {
            return text is "" or "default" || MRemoteConfig.IsJsonEmpty(text) ? null : Records.FromText<T>(text);
        }
        catch (JsonException error)
        {
            Log.Error($"{nameof(DailyChallengeConfigAdapter)}: cannot parse {typeof(T).Name}, falling back to the asset. {error.Message}");
            return null;
        }
    }
}
