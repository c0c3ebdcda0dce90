namespace Features;

/// <summary>The player's name, face, frame and badges, behind the gear.</summary>
sealed class ProfileModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<Wardrobe>()
        .Single<WardrobeRewards>(typeof(IRewardProvider), typeof(IRewardVisualSource))
        .Single<OwnedThings>(typeof(IRewardInterceptor))
        .Single<NameGift>()
        .Single<ProfileRow>(typeof(ISettingsRow))
        .Single<MovingRow>(typeof(ISettingsRow))
        .Single<CarefulGift>()
        .Single<CarefulPrizes>(typeof(IProfilePrizes))
        .Single<SpareKeyAdvice>(typeof(IGameStartEvent))
        .Single<GameChooser>()
        .Single<WayBack>()
        .Single<ProfileGear>()
        .Single<PlayerPages>(typeof(IPlayerPages))
        .Single<ProfileDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.AvatarService, (Scope level) => level.Get<Wardrobe>())
        .Wake(GameplayStep.AfterMainScreen, (NameGift gift) => gift.OnAwake())
        .Wake(GameplayStep.AfterMainScreen, (ProfileGear gear) => gear.OnAwake())
        .Wake(GameplayStep.AfterMainScreen, (WayBack back) => back.Watch().Detach())
        .Wake(GameplayStep.AfterMainScreen, (GameChooser chooser) => chooser.OnAwake());
}

sealed class PlayerPages(MUI ui) : IPlayerPages
{
    public void Show(PlayerCard player) => ui.ShowModeledWindowByFade<ProfileScreen, PlayerCard?>(player, WindowOpenSource.Manual);
}
