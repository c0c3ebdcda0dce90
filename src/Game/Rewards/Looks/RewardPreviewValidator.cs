namespace Game;

/// <summary>Checks that the running game can show and give every reward that its numbers promise.</summary>
public sealed class RewardPreviewValidator(RewardProviderService providers)
{
    readonly List<(Reward Reward, string Place)> _usages = [];

    public void Add(IEnumerable<Reward> rewards, string place) => _usages.AddRange(rewards.Select(reward => (reward, place)));

    public BalanceReport Validate()
    {
        var report = new BalanceReport();
        foreach (var usages in _usages.GroupBy(usage => $"{usage.Reward.Type}/{usage.Reward.ID}").OrderBy(usages => usages.Key, StringComparer.Ordinal))
            foreach (var problem in ProblemsOf(usages.First().Reward))
                report.AddError($"the '{usages.Key}' reward {problem} "
                    + $"({usages.Count()} place(s): {string.Join(", ", usages.Select(usage => usage.Place).Distinct().Order())})");
        return report;
    }

    IEnumerable<string> ProblemsOf(Reward reward)
    {
        if (reward.HasPreview && RewardLooks.Of(reward) == RewardLooks.Unknown)
            yield return "has no look";
        if (reward.Type == RewardType.Chest && BaseLootBoxConfig.Find(reward) is null)
            yield return "is no chest that the game knows";
        if (providers.GetProvider(reward) is not { } provider)
            yield return "has no grant provider";
        else if (provider.GetRewardContext(reward) == RewardContext.None)
            yield return "resolves to the 'None' grant context";
    }
}
