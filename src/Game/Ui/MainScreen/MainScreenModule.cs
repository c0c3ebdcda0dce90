namespace Game;

/// <summary>The main screen of the campaign's levels.</summary>
sealed class MainScreenModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Wake(GameplayStep.PanelIconFlightServiceTryMigrateExistingIcons, (Scope level) =>
            level.Get<PanelIconFlightService>().TryMigrateExistingIcons(level.Get<PlayerVersionRecorder>().PlayedEarlierVersion));
}
