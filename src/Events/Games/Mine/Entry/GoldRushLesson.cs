namespace Events;

/// <summary>Leads the player through his first block: he digs it, and drills the rest.</summary>
sealed class GoldRushLesson(BaseTutorialService tutorials, GoldRushGame game, GoldMine mine, MUI ui)
    : GameLesson<MineScreen>(tutorials, game, GameScreenScrollElementType.GoldRush, "gold_rush_lesson_1", GoldRushKeys.LessonEnded, ui)
{
    protected override void Begin() => Report(TutorialKey.MineLessonStarted);

    protected override async Task Teach(MineScreen page, Guide guide, CancellationToken token)
    {
        // Players who have dug before know how it works.
        if (!mine.IsNew)
            return;
        Note(TutorialKey.MineEntered);
        // In a server's mines, this place may be empty, or stone.
        var block = new Cell(2, 0) is var usual && MinePlan.CanDig(mine.Field, usual) ? usual : mine.Next!.Value;
        game.PayFirstBlock(block);
        using (guide.Allow(page.Mountain))
            await guide.Lead(() => page.PlaceOf(block).Node, () => IsOver || page.Bubble.Block == block, "gold_rush_lesson_2");
        Note(TutorialKey.MineBlockTapped);
        await guide.Lead(() => page.Bubble.Start.Node, () => IsOver || mine.Digging is not null, "gold_rush_lesson_3");
        Note(TutorialKey.MineDigStarted);
        await WaitForPage(guide);
        await guide.Lead(() => page.Bubble.Drill.Node, () => IsOver || mine.Digging is null, "gold_rush_lesson_4");
        Note(TutorialKey.MineDrillUsed);
        await WaitForPage(guide);

        void Note(TutorialKey step)
        {
            if (!IsOver)
                Report(step);
        }
    }
}

/// <summary>The lessons in a module of their own, since some games run without them.</summary>
sealed class GoldRushLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<GoldRushLesson>(TutorialOrder.GoldRush)
        .Tutorial<GoldRushTradeLesson>(TutorialOrder.GoldRushTrade);
}
