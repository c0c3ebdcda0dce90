using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary><see cref="StarCity"/> as a live event.</summary>
sealed class StarCityLevel : ILevelEventModule
{
    public LevelEvent Event { get; } = new("StarCity", LevelEventType.StarCity,
        new("StarCity", RewardContext.LevelEventStarCity,
            new(ManagerContext.LevelEventStarCity, "StarCity_ManagersSave", ManagerResourceType.StarCityUpgradeResource,
                ManagerStationType.StarCityHallOfBureacracy, ManagerStationType.StarCityAllProfit, ManagerStationType.StarCityAllSpeed)),
        StarCity.Plan)
    {
        InProfile = new("StrCt", "StCtOffT", "StCOffCh", "SCALSI"),
        Numbers = "star_city", Kind = ConcreteCalendarEventType.StarCityLevelEvent, FreeChest = LootBoxType.star_city_free, PassReward = RewardId.ProgressBattlePassStars, Frame = RewardId.FrameSpace,
        Poster = new("star-city.jpg", new(0x06112A, 0x0E4364), new(0xFF9A3C, 0xD8561A), 0x14204A, "star_city", "star_city_line", "star_city_enter"),
        Shop = StarCityShop.Place,
        Hosts = [StarCityHosts.Roxy, StarCityHosts.Donny], ForManagers = CabOpening.Roxy,
        Finale = new(StarCityIcons.Suitcase, StarCityWay.Speared),
        Machine = ClerkMachine.Look,
        Pass = new("star_city_pass", StarCityIcons.Stamp, () => new(new Node("clerk") { Clerk.Head.Standing(), Reel.Eyes() }) { Width = 9, Middle = new(0, -.65f, 0), Pitch = 4 },
            new(0xFFFDF2, 0xB8C6DE), "star_city_pass_free", "star_city_pass_paid")
        {
            AtBar = new(CabOpening.Donny, "star_city_pass_bar"),
            Talk = [new(CabOpening.Roxy, "star_city_pass_talk_1", Mood.Grin, PointigUp), new(CabOpening.Donny, "star_city_pass_talk_2", Mood.Worried, TakeNotes)],
        },
        WayOut = new("Surprising1", Mood.Worried) { Around = StarCityWay.Rush },
        Look = new("star_city", new(new CabModel(), new(0, .55f, .25f))) { Way = StarCityWay.Way },
    };
}
