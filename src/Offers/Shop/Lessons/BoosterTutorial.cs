using R3;

namespace Offers;

/// <summary>The player has his first booster. If he hasn't found one by himself so far, it is a present.</summary>
sealed class BoosterTutorial(
    BaseTutorialService tutorials, FeatureGates gates, GameStats stats, ShopOfferController boosters, ShopButton way, BoostersSection shelf, MUI ui)
    : QueuedTutorial(tutorials, ShopKeys.BoosterLessonEnded, Urgency.Lesson)
{
    const int PresentLevel = 4;
    const OfferMultiplierType Present = OfferMultiplierType.x2_10;

    protected override bool IsNews => true;

    public override void Subscribe() => Disposable.Add(gates.Of("shop").State.AsUnitObservable().Merge(boosters.Changed)
        .Where(_ => gates.Of("shop").IsOpen && (GetsPresent || FirstInStock is not null)).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        // Not before: whoever came again and again would get one each time.
        if (GetsPresent)
            boosters.AddOffer(Present, 1, ("lesson", "lesson"));
        if (FirstInStock is { } booster)
        {
            var (page, stock) = (ui.GetWindow<ShopScreen>(), boosters.GetAmountInInventory(booster.Type));
            var guide = Run.Guide(typeof(ShopScreen));
            await guide.Lead(() => way.Tab.Node, () => page.IsOpened.CurrentValue);
            page.Show(ShopPlace.Boosters);
            await guide.Lead(() => shelf.UseButtonOf(booster.Type), () => boosters.GetAmountInInventory(booster.Type) < stock,
                "booster_lesson".Localized(booster.Multiplier, booster.Duration.TotalMinutes));
            End();
            await guide.LeadOut(page);
        }
        End();
    }

    bool GetsPresent => stats.LevelNumber >= PresentLevel && FirstInStock is null;

    ProfitBooster? FirstInStock => ProfitBooster.All.FirstOrDefault(booster => boosters.GetAmountInInventory(booster.Type) > 0);
}
