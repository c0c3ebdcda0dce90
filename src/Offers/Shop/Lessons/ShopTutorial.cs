using R3;

namespace Offers;

/// <summary>Shows where the shop gives gems for nothing, as soon as it has opened.</summary>
sealed class ShopTutorial(BaseTutorialService tutorials, FeatureGates gates, GameStats stats, ShopButton way, GemsSection gems, FreeGems free, MUI ui)
    : QueuedTutorial(tutorials, ShopKeys.LessonEnded, Urgency.Scene)
{
    /// <summary>The star that opens the shop is celebrated first.</summary>
    protected override int Breath => 12;

    /// <summary>Players who have left the first level have found the shop by themselves.</summary>
    public override void Subscribe()
    {
        if (stats.LevelNumber > 0)
            End();
        else
            Disposable.Add(gates.Of("shop").State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override async Task Play(CancellationToken token)
    {
        var page = ui.GetWindow<ShopScreen>();
        var guide = Run.Guide(typeof(ShopScreen));
        await guide.Lead(() => way.Tab.Node, () => page.IsOpened.CurrentValue || !free.IsAvailable, "shop_open_lesson");
        if (free.IsAvailable)
            page.Show(ShopPlace.Gems);
        await guide.Lead(() => gems.TakeButton?.Node, () => !free.IsAvailable, "shop_lesson");
        End();
        await guide.LetStay(page);
    }
}
