using R3;

namespace Offers;

/// <summary>Shows where the free chest of the day stands, once the player's crew has grown enough to need it.</summary>
sealed class FreeChestTutorial(
    BaseTutorialService tutorials, ManagerFreeChestController chests, ChestsSection shelf, ShopButton way, ClocksService clocks, MUI ui)
    : QueuedTutorial(tutorials, ShopKeys.FreeChestLessonEnded, Urgency.Scene)
{
    /// <summary>Lily is the first manager whom the player hires for her skills. From then on, he knows what chests are good for.</summary>
    static bool KnowsLily => PrefsManager.GetBool(PrefKeys.ManagerLilyTutorialEnded) || PrefsManager.GetBool(PrefKeys.ManagerLilyAssignedToPawnShop);

    ManagerChestOpenFreeScreen? Offer => ui.Open<ManagerChestOpenFreeScreen>();

    protected override bool IsNews => true;

    public override void Subscribe() =>
        Disposable.Add(clocks.Seconds.Where(_ => KnowsLily && way.IsOpen && chests.IsFreeChestAvailable).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (chests.IsFreeChestAvailable)
        {
            var (guide, page) = (Run.Guide(typeof(ShopScreen), typeof(ManagerChestOpenFreeScreen)), ui.GetWindow<ShopScreen>());
            await guide.Lead(() => way.Tab.Node, () => page.IsOpened.CurrentValue, "free_chest_lesson");
            Report(TutorialKey.FreeChestTutorialStarted);
            page.Show(ShopPlace.Chests);
            await guide.Lead(() => shelf.FreeButton, () => Offer is not null);
            await guide.Lead(() => Offer?.FreeButton.Node, () => !chests.IsFreeChestAvailable);
            End();
            Report(TutorialKey.FreeChestTutorialCollected);
            await guide.LetStay(page);
        }
        End();
    }
}
