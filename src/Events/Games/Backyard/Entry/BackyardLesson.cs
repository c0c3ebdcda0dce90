namespace Events;

/// <summary>
/// On the first visit, an arrow points to a cell where a key lies. After the first chest, it points to the exchange, until the present there is
/// taken.
/// </summary>
sealed class BackyardLesson(BaseTutorialService tutorials, BackyardGame game, Excavation digs, MUI ui, Signpost signpost, TipController tips) : ArrowLesson(BackyardKeys.LessonEnded, tutorials, ui, signpost)
{
    protected override Node? Next
    {
        get
        {
            var top = Ui.OpenedWindows.LastOrDefault();
            // In some runs the salesman is away, and there is no present.
            if (digs.Chests.CurrentValue > 0 && game.Exchange.Present is null)
            {
                End();
                return null;
            }
            if (top is ExchangeWindow { IsClosing: false } shop && digs.Chests.CurrentValue > 0)
                return shop.Present?.Node;
            // What is said about a stone would lie over the arrow.
            if (top is not BackyardScreen { IsClosing: false } page || !game.IsIdle || tips.IsShown)
                return null;
            if (digs.Chests.CurrentValue > 0)
                return page.ShopTab.Node;
            return digs.IsNew ? page.Garden.MiddleOf(digs.FindFirst()) : null;
        }
    }
}

/// <summary>The welcome talks and the lesson in a module of their own, since some games run without them.</summary>
sealed class BackyardLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Single<BackyardTalks>().Tutorial<BackyardLesson>(TutorialOrder.Backyard);
}
