using LiveOps;

namespace Features;

/// <summary>
/// The developers' menu. Its constructor takes an argument, so that it isn't among the modules that the game finds by itself: a player's game
/// doesn't contain it.
/// </summary>
/// <param name="passTime">Moves the clock that the game goes by ahead.</param>
public sealed class DebugModule(Action<TimeSpan> passTime) : IOptionalModule
{
    public void Process(ScopeBuilder services) => services.Single(process => new DebugTools(process.Get<Runtime>(), passTime));

    public void Root(ScopeBuilder services) => services
        .Wake(RootStep.RemoteConfig, (Scope run) => run.Get<FeatureStateRepository>().Overrides = run.Get<DebugTools>().LoadRemoteValues());

    public void Gameplay(ScopeBuilder services) => services
        .Wake(GameplayStep.UISetup, (Scope level) => _ = level.Get<Scene>().Add(DebugMenu.Create(level)))
        .Lazy<CameraPage>(typeof(IDebugPage))
        .Lazy<CommercialsPage>(typeof(IDebugPage))
        .Lazy<CrewPage>(typeof(IDebugPage))
        .Lazy<FeaturesPage>(typeof(IDebugPage))
        .Lazy<ProgramPage>(typeof(IDebugPage))
        .Lazy<HapticsPage>(typeof(IDebugPage))
        .Lazy<LessonsPage>(typeof(IDebugPage))
        .Lazy<LevelPage>(typeof(IDebugPage))
        .Lazy<MenuPage>(typeof(IDebugPage))
        .Lazy<MoneyPage>(typeof(IDebugPage))
        .Lazy<SavedGamesPage>(typeof(IDebugPage))
        .Lazy<QuestsPage>(typeof(IDebugPage))
        .Lazy<RemotePage>(typeof(IDebugPage))
        .Lazy<RewardsPage>(typeof(IDebugPage))
        .Lazy<TeamChatPage>(typeof(IDebugPage))
        .Lazy<TimePage>(typeof(IDebugPage), typeof(ILeavesEarly))
        .Lazy<TimersPage>(typeof(IDebugPage));

    public void Core(ScopeBuilder services) => services
        .Lazy<CampaignPage>(typeof(IDebugPage))
        .Lazy<ChallengePage>(typeof(IDebugPage));
}
