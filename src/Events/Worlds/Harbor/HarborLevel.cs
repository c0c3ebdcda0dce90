using static Game.PlayerDialogueAnimation;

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
        InProfile = new("Mf", "MfOffT", "MfOffCh", "MALSI"),
        Numbers = "mafia", Kind = ConcreteCalendarEventType.MafiaLevelEvent, FreeChest = LootBoxType.mafia_free, PassReward = RewardId.ProgressBattlePassMafia, Frame = RewardId.FrameMafia,
        Poster = new("harbor.jpg", new(0x1C2A40, 0x4A6472), new(0xA8323A, 0x5E1A2A), 0x2A1020, "event_harbor", "event_harbor_line", "event_harbor_enter")
        {
            AboveLow = .15f, AboveFlat = .72f, Words = [new(Ferry.Name, .342f, .3245f, .659f, .3735f, Ferry.NameColors)],
        },
        Shop = HarborShop.Place,
        Hosts = [JoeyAndLeo.Joey, JoeyAndLeo.Leo], ForManagers = DanceOpening.Leo,
        Finale = new(HarborIcons.ViolinCase, JoeyAndLeo.LiveHat) { Below = JoeyAndLeo.Puddle },
        Machine = BanditMachine.Look,
        Pass = new("event_harbor_pass", HarborIcons.Ring, () => new(OneArmedBandit.Armless()) { Lighting = Lighting.Portrait, Width = 8.7f, Middle = new(-1.9f, 3.7f, 0), Pitch = 4 },
            new(0x35509E, 0x22366F), "event_harbor_pass_free", "event_harbor_pass_paid")
        {
            AtBar = new(DanceOpening.Leo, "event_harbor_pass_bar"),
            Talk = [new(DanceOpening.Joey, "event_harbor_pass_talk_1", Mood.Happy, CoolPose), new(DanceOpening.Leo, "event_harbor_pass_talk_2", Mood.Grumpy, HandsUp)],
        },
        WayOut = new("CoolPose", Mood.Cool) { Around = HarborWay.Waterfront },
        Look = new("event_harbor", new(new Limousine(), new(0, .55f, .3f)) { Paint = new(Color.Hex(0x34385A), Color.Hex(0xB0343E)) }) { Way = HarborWay.Way },
    };
}
