using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary><see cref="Swamp"/> as a live event.</summary>
sealed class SwampLevel : ILevelEventModule
{
    public LevelEvent Event { get; } = new("SwampLouisiana", LevelEventType.SwampLouisiana,
        new("Swamp", RewardContext.LevelEventSwampLouisiana,
            new(ManagerContext.LevelEventSwampLouisiana, "Swamp_ManagersSave", ManagerResourceType.SwampLouisianaUpgradeResource,
                ManagerStationType.SwampLouisianaGreenFuel, ManagerStationType.SwampLouisianaAllProfit, ManagerStationType.SwampLouisianaAllSpeed)),
        Swamp.Plan)
    {
        InProfile = new("SwpLoisi", "SwpLoisiCtOffT", "SwpLoisiOffCh", "SLALSI"),
        Numbers = "swamp_louisiana", Kind = ConcreteCalendarEventType.SwampLouisianaLevelEvent,
        FreeChest = LootBoxType.swamp_louisiana_free, PassReward = RewardId.ProgressBattlePassSwamp, Frame = RewardId.FrameSwamp,
        Poster = new("swamp.jpg", new(0xE8A060, 0x2F786E), new(0x448268, 0x205246), 0x12382E, "swamp", "swamp_line", "swamp_enter") { Above = .5f },
        Shop = SwampShop.Place,
        Hosts = [SwampHosts.Buck, SwampHosts.Cassey], ForManagers = NoLogOpening.Cassey,
        Finale = new(SwampIcons.Mouth, new("frog", mesh => Frog.Body.AddTo(mesh, 0, 0, scale: .6f))),
        Machine = MosquitoMachine.Look,
        Pass = new("swamp_pass", SwampIcons.Kevin, () => new(Kevin.Face.Standing()) { Lighting = Swamp.Plan.Light, Width = 15, Middle = new(0, 4, 0), Pitch = 6 },
            new(0xF08A90, 0xD85A68), "swamp_pass_free", "swamp_pass_paid")
        {
            AtBar = new(NoLogOpening.Buck, "swamp_pass_bar"),
            Talk = [new(NoLogOpening.Buck, "swamp_pass_talk_1", Mood.Happy, Explain), new(NoLogOpening.Cassey, "swamp_pass_talk_2", Mood.Grin, HandWavingShort)],
        },
        WayOut = new("HandsUp", Mood.Surprised) { Around = SwampWay.Banks },
        Look = new("swamp", new(new AirboatModel(), new(0, .34f, -.5f))) { Way = SwampWay.Way },
    };
}
