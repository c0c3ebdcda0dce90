using static Game.RewardSource;

namespace Game;

/// <summary>Lets bought bourbon and managers keep pace with a player who gets far. Remote values switch it on.</summary>
sealed class ManagerRelatedRewardMultiplierService(GameStats stats, MRemoteConfig remote) : IRewardFactor
{
    /// <summary>By level; the last holds for all that follow.</summary>
    static readonly float[]
        Bourbon = [1, 1, 1.1f, 1.2f, 1.35f, 1.5f, 1.65f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 2.8f, 3, 3.25f, 3.5f, 3.75f, 4],
        Cards = [1, 1, 1, 1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.6f, 1.7f, 1.8f, 1.9f, 2, 2.1f, 2.2f, 2.3f, 2.4f, 2.5f];

    static readonly RewardSource[]
        BourbonSources = [HardCurrency, BoxOffer, EndlessOffer, ProgressOffer, VipOffer, IapLettyClutch, IAP, MiniOrder],
        ManagerSources = [NonChest],
        RandomManagerSources = [BoxOffer, SpaceInvadersEvent, SpaceInvadersLeaderboard];

    readonly bool _isActive = remote.GetBooleanValue(RemoteConfigNames.ManagerBourbonMultiplierOfProgress);

    public float GetFactor(Reward reward) => !_isActive ? 1 : reward switch
    {
        { ID: RewardId.CurrencyBourbon } when BourbonSources.Contains(reward.Source) => Of(Bourbon),
        { Type: RewardType.Manager } when ManagerSources.Contains(reward.Source) => Of(Cards),
        { Type: RewardType.ManagerRandom } when RandomManagerSources.Contains(reward.Source) => Of(Cards),
        _ => 1,
    };

    /// <summary>From the second round of the campaign on, the last factor of the table holds.</summary>
    float Of(float[] factors) => stats.OverallLevelNumber > stats.LevelNumber ? factors[^1] : factors[Math.Min(stats.LevelNumber, factors.Length - 1)];
}
