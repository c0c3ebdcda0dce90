using R3;

namespace Game;

/// <summary>Ads, and what they mean to the rest of the game.</summary>
sealed class AdsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<CommercialBreak>(typeof(IAdsProvider))
        .SingleWithInterfaces<MAds>()
        .Single<AdTerms>()
        .Single<AdBreaks>()
        .Wake(BootStep.Ads, (Scope run) =>
            run.Linker.Own(run.Get<MAds>().AdsShowing.Subscribe(isShowing => run.Get<MBackMusic>().IsPaused = isShowing)));

    public void Gameplay(ScopeBuilder services) => services
        .Single<NoAdsReward>(typeof(IRewardProvider))
        .Wake(GameplayStep.QuestEvents, (Scope level) =>
        {
            var (ads, ui) = (level.Get<MAds>(), level.Get<MUI>());
            level.Linker.Own(ads.AdWatched.Subscribe(level.Get<QuestEvents>().OnAdWatched));
            level.Linker.Own(ads.AdViewWatched.Subscribe(level.Get<QuestEvents>().OnAdViewWatched));
            level.Linker.Own(ads.AdsShowing.Subscribe(isShowing => ui.Cover(ads, isShowing)));
        })
        .Wake(SessionStep.AppOpenAd, (Scope level, CancellationToken _) => level.Get<MRemoteConfig>().GetBooleanValue(RemoteConfigNames.AdsAppOpen)
            ? level.Get<MAds>().ShowAppOpen(level.Get<GameStats>().SessionNumber)
            : Task.CompletedTask);
}
