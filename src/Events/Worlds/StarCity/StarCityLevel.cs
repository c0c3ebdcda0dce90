namespace Events;

/// <summary><see cref="StarCity"/> as a live event. Whoever comes for the first time sees the city assemble itself.</summary>
sealed class StarCityLevel : IGameModule
{
    public static readonly LevelEvent Event = new("StarCity", LevelEventType.StarCity,
        new("StarCity", RewardContext.LevelEventStarCity,
            new(ManagerContext.LevelEventStarCity, "StarCity_ManagersSave", ManagerResourceType.StarCityUpgradeResource,
                ManagerStationType.StarCityHallOfBureacracy, ManagerStationType.StarCityAllProfit, ManagerStationType.StarCityAllSpeed),
            _ => LevelEventBalances.Packaged("star_city", StarCity.Plan, hasReels: true)),
        StarCity.Plan)
    {
        Icon = Icon.Telescope,
        Poster = new(() => new(Gate.Prop.Standing()) { Lighting = StarCity.Plan.Light, Width = 17, Middle = new(0, 5, 0), Pitch = 6, Detail = 1 },
            new(0x06112A, 0x0E4364), new(0xFF9A3C, 0xD8561A), 0x14204A, "star_city", "star_city_line", "star_city_enter"),
        Look = new(Tones.Navy, Tones.Gold, "star_city", kit => kit.Icon(Icon.Telescope, 400), Icon.Star),
        Services = services => services.Single<StartScreenPresenter>()
            .Wake(GameplayStep.StartScreenPresenter, (StartScreenPresenter start) => start.OnAwake())
            .Wake(SessionStep.StartScreenPresenter, (StartScreenPresenter start) => start.TryStart()),
    };

    public void Root(ScopeBuilder services) => services.LevelEvent(Event);
}
