namespace Game;

/// <summary>Gives cards of managers: of one who is named, or of any of a rarity.</summary>
public sealed class ManagersRewardProvider(MManagersInventory inventory, GameStats stats, Lazy<IEnumerable<IGivenCardsScreen>> screens, Linker level)
    : IRewardProvider
{
    /// <summary>Nothing is given in place of a manager who doesn't exist.</summary>
    public bool Gives(Reward reward) => reward.Type switch
    {
        RewardType.Manager => ManagersConfig.GetCardConfig(reward) is not null,
        RewardType.ManagerRandom => RewardIdHelper.RandomManagerCards.Contains(reward.ID) && Candidates(reward).Count > 0,
        _ => false,
    };

    public async Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        var given = Grant(reward, multiplier);
        if (given.Count > 0 && !reward.Source.IsManagerImmediate)
            foreach (var screen in screens.Value)
                await screen.Show(given, level.Token);
    }

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Grant(reward, multiplier);

    public RewardContext GetRewardContext(Reward reward) => ManagersConfig.GetCardConfig(reward)?.RewardContext ?? RewardContext.Everywhere;

    List<ManagerCardGivenAdditionalData> Grant(Reward reward, float multiplier)
    {
        var candidates = ManagersConfig.GetCardConfig(reward) is { } named ? [named] : Candidates(reward);
        var drawn = Enumerable.Range(0, reward.GetIntAmount(multiplier)).Select(_ => candidates.RandomElement()!).CountBy(config => config);
        var given = new List<ManagerCardGivenAdditionalData>();
        foreach (var (config, amount) in drawn)
        {
            var isNew = !inventory.IsCardFound(config);
            given.Add(new(inventory.AddCard(config, amount, reward.Source), amount, isNew));
        }
        return given;
    }

    /// <summary>Whom the player could find by now; while there is none of the rarity, those of later levels.</summary>
    IReadOnlyList<ManagerCardConfig> Candidates(Reward reward)
    {
        var rarity = RewardIdHelper.RandomManagerCards.KeyOf(reward.ID);
        ManagerCardConfig[] findable = [.. inventory.GetUnlockedOrFoundCards(stats.ManagersLevel).Where(config => config.Rarity == rarity)];
        return findable.Length > 0 ? findable : [.. ManagersConfig.CoreCards.Where(config => config.Rarity == rarity)];
    }
}
