using R3;

namespace Offers;

/// <summary>Shows how a booster is started, as soon as the player has one. He may keep it for later.</summary>
sealed class BoosterTutorial(
    BaseTutorialService tutorials, FeatureGates gates, ShopOfferController boosters, ShopButton way, BoostersSection shelf, MUI ui)
    : QueuedTutorial(tutorials, ShopKeys.BoosterLessonEnded, Urgency.Lesson, isGlobal: false)
{
    /// <summary>Seconds for which the hero waits for the player to start it.</summary>
    const double Patience = 7;

    protected override bool IsNews => true;

    public override void Subscribe() => Disposable.Add(gates.Of("shop").State.AsUnitObservable().Merge(boosters.Changed)
        .Where(_ => gates.Of("shop").IsOpen && FirstInStock is not null).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (!KnowsBoosters && FirstInStock is { } booster)
        {
            var page = ui.GetWindow<ShopScreen>();
            var guide = Run.Guide(typeof(ShopScreen));
            await guide.Lead(() => way.Tab.Node, () => page.IsOpened.CurrentValue, "booster_way_lesson");
            End();
            page.Show(ShopPlace.Boosters);
            var end = Now + Patience;
            await guide.Lead(() => shelf.UseButtonOf(booster.Type), () => KnowsBoosters || Now > end,
                "booster_lesson".Localized(booster.Multiplier, booster.Duration.TotalMinutes));
            await guide.LetStay(page);
        }
        End();
    }

    static double Now => Runtime.Current.Clock.UnscaledTime;

    /// <summary>The player has started a booster before.</summary>
    static bool KnowsBoosters => PrefsManager.HasKey(BoosterKeys.ActivatedCount);

    ProfitBooster? FirstInStock => ProfitBooster.All.FirstOrDefault(booster => boosters.GetAmountInInventory(booster.Type) > 0);
}
