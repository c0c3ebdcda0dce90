namespace Game;

/// <summary>The player's save, and its way to the backend and back.</summary>
sealed class SaveModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<UserProfileManager>()
        .Single<PrefComposer>()
        .SingleWithInterfaces<ClientStateStorage>()
        .Wake(RootStep.PrefComposer, (PrefComposer composer) => composer.OnAwake());

    public void Gameplay(ScopeBuilder services) => services
        .Single<SaveTroubleTeller>()
        .Wake(SessionStep.UnlockClicks, (Runtime _) => FormerGame.Forget())
        .Wake(SessionStep.UnlockClicks, (SaveTroubleTeller trouble) => trouble.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<LostSaveNews>(typeof(ICompensator))
        .Single<FormerGameNews>(typeof(ICompensator));
}
