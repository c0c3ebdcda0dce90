using R3;

namespace Features;

/// <summary>
/// A quest has brought a crowbar: June opens the hatch under the first pump, and finds Rusty, and the first order. It is over once that
/// order is being brewed; until then, whoever leaves the game finds it again.
/// </summary>
sealed class CellarTutorial(
    BaseTutorialService tutorials, OrdersActivator activator, OrdersProgress orders, CellarGuide cellar, GameStats stats, MCamera camera, MUI ui)
    : QueuedTutorial(tutorials, OrdersKeys.OrdersTutorialMidEnded, Urgency.Lesson)
{
    static readonly SceneShot Shot = new(30, 24, 4);

    /// <summary>Nobody goes down before June has opened the hatch.</summary>
    IDisposable? _closed;

    public override void Subscribe()
    {
        if (!activator.IsActive)
            return;
        // On later levels the hatch has been open for a long time.
        if (stats.OverallLevelNumber > 0 || !orders.IsUnbegun)
        {
            End();
            return;
        }
        if (PrefsManager.GetBool(OrdersKeys.OrdersTutorialStartEnded) && !activator.OrdersGate.IsOpen)
            cellar.Hatch.NeedsCrowbar = true;
        if (orders.IsNew)
            _closed = Run.Hold(ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.FuelOrders).Withhold(GameScreenScrollElementType.FuelOrders));
        activator.OrdersGate.State.Where(state => state == GateState.Open).Take(1).Subscribe(_ =>
        {
            if (orders.IsNew)
            {
                cellar.Hatch.NeedsCrowbar = false;
                Report(TutorialKey.OrdersCrowbarQuestCompleted);
            }
            CreateEvent();
        }).AddTo(Disposable);
    }

    protected override bool KeepsScreen => true;
    protected override int Breath => 30;

    protected override async Task Play(CancellationToken token)
    {
        if (orders.IsNew)
        {
            using (var scene = new CompositeDisposable(Run.HideInvestor(), Run.HideWorldUI(), Run.LockInteractive(), Run.LockCamera(), Run.HideGameScreen(), Run.ShowCinemaBars()))
            using (Run.Undo(() => camera.SetMainCamera()))
                await FindCellar(token);
        }
        var guide = Run.Guide(typeof(OrdersScreen));
        guide.Speaker = PlayerDialogueConfig.OldMan;
        if (orders.IsNew)
            await MeetRusty(guide, token);
        else
            await cellar.LeadDown(guide, hint: null);
        var still = cellar.Screen.Craft;
        await guide.Explain(still.Steps, "rusty_shelf", still.Shelf);
        await guide.Explain(still.Pay, "rusty_pay");
        await guide.Lead(() => still.StartButton.Node, () => !orders.IsUnbegun);
        End();
        Report(TutorialKey.OrdersStageOneStarted);
        await guide.Explain(still.Timer.Node, "rusty_brewing");
        await guide.LetLookAround(cellar.Screen);
    }

    async Task FindCellar(CancellationToken token)
    {
        using var clearing = Run.Undo(cellar.ClearHatch);
        var hatch = cellar.Hatch;
        hatch.NeedsCrowbar = false;
        camera.SetSceneCamera(hatch.Target, Shot);
        await Run.Phase(hatch.ShowSparks, skip: hatch.ShowHero);
        await cellar.Talk(token, "june_cellar_1");
        await Run.Phase(hatch.BreakOpen, skip: hatch.ShowOpen);
        _closed?.Dispose();
        await cellar.Talk(token, "june_cellar_2");
    }

    async Task MeetRusty(Guide guide, CancellationToken token)
    {
        var screen = cellar.Screen;
        using (Run.Hold(screen.Offers.ClearCounter()))
        {
            ui.ShowWindowByFade<OrdersScreen>();
            await guide.Expect(() => screen.IsOpened.CurrentValue);
            if (!PrefsManager.GetBool(OrdersKeys.OrdersTutorialOpenedSent))
            {
                PrefsManager.SetBool(OrdersKeys.OrdersTutorialOpenedSent, true);
                Report(TutorialKey.OrdersWindowOpened);
            }
            await cellar.Talk(token, "june_cellar_3", "rusty_cellar_1", "rusty_cellar_2");
        }
        await guide.Explain(screen.Offers.SlipsRow, "rusty_slips");
        using (guide.Allow(screen.Offers.SlipsRow))
            await guide.Lead(() => screen.Offers.AcceptButton.Node, () => orders.Current is not null, reason: () => screen.Offers.SlipsRow);
        Report(TutorialKey.OrdersOrderAccepted);
    }
}
