namespace Events;

/// <summary>The first time in the garden, an arrow stands where a key lies, and after the first chest at the exchange, until its present is taken.</summary>
sealed class BackyardLesson(BaseTutorialService tutorials, BackyardGame game, Excavation digs, MUI ui, Signpost signpost) : ArrowLesson(BackyardKeys.LessonEnded, tutorials, ui, signpost)
{
    protected override Node? Next
    {
        get
        {
            var top = Ui.OpenedWindows.LastOrDefault();
            // There may be none: a salesman takes vacations.
            if (digs.Chests.CurrentValue > 0 && game.Exchange.Present is null)
            {
                End();
                return null;
            }
            if (top is ExchangeWindow { IsClosing: false } shop && digs.Chests.CurrentValue > 0)
                return shop.Present?.Node;
            if (top is not BackyardScreen { IsClosing: false } page || !game.IsIdle)
                return null;
            if (digs.Chests.CurrentValue > 0)
                return page.ShopTab.Node;
            return digs.IsNew ? page.Garden[digs.FindFirst()].Node : null;
        }
    }
}

/// <summary>What takes the player's time in the garden, for games that have it.</summary>
sealed class BackyardLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Single<BackyardTalks>().Tutorial<BackyardLesson>(TutorialOrder.Backyard);
}
