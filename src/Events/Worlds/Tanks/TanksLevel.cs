using System.Numerics;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary><see cref="Playground"/> as a live event.</summary>
sealed class TanksLevel : ILevelEventModule
{
    public LevelEvent Event { get; } = new("Level Event (Tanks)", LevelEventType.Tanks,
        new("Tanks", RewardContext.LevelEventTanks,
            new(ManagerContext.LevelEventTank, PrefKeys.TanksEventManagerSaveKey, ManagerResourceType.TanksUpgradeResource, ManagerStationType.TanksShortShot,
                ManagerStationType.TanksAllProfit, ManagerStationType.TanksAllSpeed)),
        Playground.Plan)
    {
        InProfile = new("Tnks", "TnkCtOffT", "TnkOffCh", "TALSI"),
        Numbers = "tanks", Kind = ConcreteCalendarEventType.TanksLevelEvent, FreeChest = LootBoxType.tanks_free, PassReward = RewardId.ProgressBattlePassTanks, Frame = RewardId.FrameMilitary,
        Poster = new("playground.jpg", Tones.Sky, new(0x8CC152, 0x4E8A2E), 0x24501A, "tanks_playground", "tanks_playground_line", "tanks_playground_enter"),
        Shop = PlaygroundShop.Place,
        Hosts = [PlaygroundHosts.Dolly, PlaygroundHosts.Romano], ForManagers = DucksFirstOpening.Dolly,
        Finale = new(PlaygroundIcons.ToyWagon, DuckSlide.Champion),
        Machine = ElephantMachine.Look,
        Pass = new("tanks_pass", PlaygroundIcons.GoldStar,
            () => new(new Node("elephant") { Elephant.Head.Standing(), Elephant.LeftEar.Standing().At(-1.2f, .2f, 0), Elephant.RightEar.Standing().At(1.2f, .2f, 0) }
                .Swaying(Vector3.UnitY, 17, 6.5f)) { Width = 6.8f, Pitch = 4 },
            new(0x6FA8F0, 0x4A82D0), "tanks_pass_free", "tanks_pass_paid")
        {
            AtBar = new(DucksFirstOpening.Romano, "tanks_pass_bar"),
            Talk = [new(DucksFirstOpening.Dolly, "tanks_pass_talk_1", Mood.Happy, PointigUp), new(DucksFirstOpening.Romano, "tanks_pass_talk_2", Mood.Cool, CoolPose)],
            Toy = DontPress.Make,
        },
        WayOut = new("HandsUp", Mood.Happy) { Heading = 336, Around = PlaygroundWay.Yard },
        Look = new("tanks_playground", new(ToyTanks.Scout, new(0, .6f, .2f)) { Paint = CarPaint.All[3] }) { Way = PlaygroundWay.Way },
    };
}
