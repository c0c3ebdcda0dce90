namespace Events;

/// <summary><see cref="Harbor"/> as a live event.</summary>
sealed class HarborLevel : ILevelEventModule
{
    public LevelEvent Event { get; } = new("EmpireOfCrime", LevelEventType.EmpireOfCrime,
        new("Mafia", RewardContext.LevelEventMafia,
            new(ManagerContext.LevelEventMafia, "Mafia_ManagersSave", ManagerResourceType.MafiaUpgradeResource, ManagerStationType.MafiaLastBourbon,
                ManagerStationType.MafiaAllProfit, ManagerStationType.MafiaAllSpeed)),
        Harbor.Plan)
    {
        Numbers = "mafia", Kind = ConcreteCalendarEventType.MafiaLevelEvent, FreeChest = LootBoxType.mafia_free, PassReward = RewardId.ProgressBattlePassMafia, Frame = RewardId.FrameMafia,
        Poster = new("harbor.jpg", new(0x1C2A40, 0x4A6472), new(0xA8323A, 0x5E1A2A), 0x2A1020, "event_harbor", "event_harbor_line", "event_harbor_enter")
        {
            Words = [new(Ferry.Name, .342f, .3245f, .659f, .3735f, Ferry.NameColors)],
        },
        Shop = HarborShop.Place,
        Hosts = [JoeyAndLeo.Joey, JoeyAndLeo.Leo],
        Machine = BanditMachine.Look,
        Pass = new("event_harbor_pass", HarborIcons.Ring, () => new(OneArmedBandit.Model.Standing()) { Width = 7.2f, Middle = new(-.9f, 6, -2), Pitch = 4 },
            new(0x4A3E52, 0x2A2230), "event_harbor_pass_free", "event_harbor_pass_paid"),
        WayOut = new("CoolPose", Mood.Cool),
        Look = new("event_harbor", new(new Limousine(), new(0, .55f, .3f)) { Paint = new(Color.Hex(0x34385A), Color.Hex(0xB0343E)) }) { Way = HarborWay.Way },
    };
}
