using R3;

namespace Offers;

/// <summary>The player has his first booster. If he hasn't found one by himself so far, it is a present. He may keep it for later.</summary>
sealed class BoosterTutorial(
    BaseTutorialService tutorials, FeatureGates gates, GameStats stats, ShopOfferController boosters, ShopButton way, BoostersSection shelf, MUI ui)
    : QueuedTutorial(tutorials, ShopKeys.BoosterLessonEnded, Urgency.Lesson, isGlobal: false)
{
    const int PresentLevel = 4;
    const OfferMultiplierType Present = OfferMultiplierType.x2_10;

    /// <summary>Seconds for which the hero holds him back from all else.</summary>
    const double Patience = 7;

    protected override bool IsNews => true;

    public override void Subscribe() => Disposable.Add(gates.Of("shop").State.AsUnitObservable().Merge(boosters.Changed)
        .Where(_ => gates.Of("shop").IsOpen && (GetsPresent || FirstInStock is not null)).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        // Not before: whoever came again and again would get one each time.
        if (!KnowsBoosters && GetsPresent)
            boosters.AddOffer(Present, 1, ("lesson", "lesson"));
        if (!KnowsBoosters && FirstInStock is { } booster)
        {
            var page = ui.GetWindow<ShopScreen>();
            var guide = Run.Guide(typeof(ShopScreen));
            await guide.Lead(() => way.Tab.Node, () => page.IsOpened.CurrentValue);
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

    /// <summary>He has started one.</summary>
    static bool KnowsBoosters => PrefsManager.HasKey(BoosterKeys.ActivatedCount);

    bool GetsPresent => stats.LevelNumber >= PresentLevel && FirstInStock is null;

    ProfitBooster? FirstInStock => ProfitBooster.All.FirstOrDefault(booster => boosters.GetAmountInInventory(booster.Type) > 0);
}
