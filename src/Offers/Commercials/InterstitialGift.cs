using R3;

namespace Offers;

/// <summary>Gives the player something for his patience after a commercial that he hadn't asked for.</summary>
sealed class InterstitialGift(MRemoteConfig remote, MAds ads, RewardService rewards, MUI ui, Linker level)
{
    public void OnAwake() => level.Own(ads.AdWatched.Where(type => type == AdWatchType.InterstitialViewed).Subscribe(_ =>
        rewards.ApplyRewardsSimultaneously(
            Goods.Of(remote.GetRecord<PackedReward[]>("interstitial_gift"), "interstitial"), _ => ui.Overlay).Detach()));
}

sealed class CommercialsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<InterstitialGift>()
        .Single<RoadsideCommercials>()
        .Wake(GameplayStep.AfterMainScreen, (RoadsideCommercials trucks) => trucks.OnAwake())
        .Wake(GameplayStep.AfterMainScreen, (InterstitialGift gift) => gift.OnAwake());
}
