using R3;

namespace Features;

/// <summary>Now and then a new star of a business brings gems.</summary>
sealed class StarGems(VaultDice dice, RewardService rewards, ICurrentLevel current, Linker level)
{
    const int Amount = 3;

    public void OnAwake()
    {
        foreach (var business in current.Level.Node.All<BuildingComponent>())
            level.Own(business.StarReceived.Subscribe(_ =>
            {
                if (dice.Strikes(VaultStats.StationReward, business.Business.Site.Center))
                    rewards.ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, Amount, new("station_star_reward")), business.Node).Detach();
            }));
    }
}
