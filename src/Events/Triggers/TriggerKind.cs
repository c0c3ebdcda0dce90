using R3;

namespace Events;

/// <summary>What has to happen for a trigger of some kind.</summary>
/// <param name="Steps">The steps towards it. Each can count for several.</param>
/// <param name="Target">How many steps it takes. They are saved, and counted anew afterwards.</param>
/// <param name="IsOnceALevel">After it has fired, it waits for the next level, or the next start of the game.</param>
sealed record TriggerKind(Func<TriggerRule, Observable<int>> Steps, Func<TriggerRule, int> Target, bool IsOnceALevel = false)
{
    public static TriggerKind Always(Func<TriggerRule, Observable<int>> steps) => new(steps, static _ => 1);
    public static TriggerKind OnceALevel(Func<TriggerRule, Observable<int>> steps) => new(steps, static _ => 1, IsOnceALevel: true);
    public static TriggerKind Counting(Func<TriggerRule, int> target, Func<TriggerRule, Observable<int>> steps) => new(steps, target);
}

static class TriggerSteps
{
    public static Observable<int> Steps<T>(this Observable<T> moments) => moments.Select(static _ => 1);

    /// <summary>Whether the rule means this reward. It can name the type, the id, or both.</summary>
    public static bool IsFor(this TriggerRule rule, Reward reward) =>
        (rule.RewardType.Length > 0 || rule.RewardId.Length > 0)
        && (rule.RewardType.Length == 0 || rule.RewardType == $"{reward.Type}") && (rule.RewardId.Length == 0 || rule.RewardId == $"{reward.ID}");
}
