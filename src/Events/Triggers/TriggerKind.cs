using R3;

namespace Events;

/// <summary>What has to happen for a kind of moment.</summary>
/// <param name="Steps">How far each thing that happens brings it.</param>
/// <param name="Target">How far it has to come. Steps are saved until then, and count anew afterwards.</param>
/// <param name="IsOnceALevel">It doesn't come again before the next level, or the next start.</param>
sealed record TriggerKind(Func<TriggerRule, Observable<int>> Steps, Func<TriggerRule, int> Target, bool IsOnceALevel = false)
{
    public static TriggerKind Always(Func<TriggerRule, Observable<int>> steps) => new(steps, static _ => 1);
    public static TriggerKind OnceALevel(Func<TriggerRule, Observable<int>> steps) => new(steps, static _ => 1, IsOnceALevel: true);
    public static TriggerKind Counting(Func<TriggerRule, int> target, Func<TriggerRule, Observable<int>> steps) => new(steps, target);
}

static class TriggerSteps
{
    public static Observable<int> Steps<T>(this Observable<T> moments) => moments.Select(static _ => 1);

    /// <summary>Of two names, the one that is given counts.</summary>
    public static bool IsFor(this TriggerRule rule, Reward reward) =>
        (rule.RewardType.Length > 0 || rule.RewardId.Length > 0)
        && (rule.RewardType.Length == 0 || rule.RewardType == $"{reward.Type}") && (rule.RewardId.Length == 0 || rule.RewardId == $"{reward.ID}");
}
