using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary><see cref="Quarry"/> as a live event.</summary>
sealed class QuarryLevel : ILevelEventModule
{
    public LevelEvent Event { get; } = new("GemExtraction", LevelEventType.GemExtraction,
        new("GemExtraction", RewardContext.LevelEventGemExtraction,
            new(ManagerContext.LevelEventGemExtraction, "GemExtraction_ManagersSave", ManagerResourceType.GemExtractionUpgradeResource,
                ManagerStationType.GemExtractionGas, ManagerStationType.GemExtractionAllProfit, ManagerStationType.GemExtractionAllSpeed)),
        Quarry.Plan)
    {
        InProfile = new("GmEx", "GmExOffT", "GmExOffCh", "GEALSI"),
        Numbers = "gem_extraction", Kind = ConcreteCalendarEventType.GemExtractionLevelEvent, FreeChest = LootBoxType.gem_extraction_free, PassReward = RewardId.ProgressBattlePassGemExtraction,
        Poster = new("gems.jpg", new(0xB98AFF, 0xFFC2E6), new(0xF06AB8, 0x8A3FC0), 0x4A1A78, "gem_quarry", "gem_quarry_line", "gem_quarry_enter"),
        Shop = QuarryShop.Place,
        Hosts = [Miners.Harpert, Miners.MrsVung], ForManagers = RightOfWayOpening.Harpert,
        Finale = new(QuarryIcons.OpenLunchBox, new("lunch", mesh => Payday.Sandwich.AddTo(mesh, 0, 0, scale: .2f))),
        Machine = AnteaterMachine.Look,
        Pass = new("gem_quarry_pass", QuarryIcons.LunchBox, () => new(Anteater.Head.Standing()) { Width = 7, Middle = new(0, -.7f, 0), Pitch = 4 },
            new(0xFF9AB0, 0xE0607A), "gem_quarry_pass_free", "gem_quarry_pass_paid")
        {
            AtBar = new(RightOfWayOpening.Harpert, "gem_quarry_pass_bar"),
            Talk = [new(RightOfWayOpening.MrsVung, "gem_quarry_pass_talk_1", Mood.Cool, PointigUp), new(RightOfWayOpening.Harpert, "gem_quarry_pass_talk_2", Mood.Happy, Waving)],
        },
        WayOut = new("Cheer", Mood.Grin) { Around = QuarryWay.Rim },
        Look = new("gem_quarry", new(new DumpTruck(0), new(0, .85f, .6f)) { Paint = CarPaint.All[7] }) { Way = QuarryWay.Way },
    };
}
