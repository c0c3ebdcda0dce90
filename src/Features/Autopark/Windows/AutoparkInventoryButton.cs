using R3;

namespace Features;

/// <summary>Leads to the car park. A dot counts new cars; an arrow says that one can grow.</summary>
sealed class AutoparkInventoryButton(AutoparkInventory inventory, AutoparkOnboarding onboarding, GameStats stats, MUI ui, FeatureGates gates, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Autopark;
    public FeatureGate? Gate => gates.Of("autopark");

    /// <summary>Made with the main screen.</summary>
    public RoundButton Round { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Round = kit.RoundEventButton(Icon.Car, new(0xFF8AD0, 0xB03A9E));
        var canGrow = kit.Medallion(Tones.Green, 52, kit.Icon(Icon.Up, 38)).At(Corner.BottomRight, 6, -2);
        Round.With(canGrow);
        Round.Node.Add(new BalanceTarget(RewardId.CurrencyAutoparkParts, Round.Picture.Rect));
        Round.Clicked += () => ui.ShowWindowByFade<AutoparkInventoryScreen>(WindowOpenSource.Manual);
        level.Own(Observable.Merge(inventory.Changed, stats.Get(RewardId.CurrencyAutoparkParts).Balance.AsUnitObservable(), onboarding.StepReached.AsUnitObservable()).Subscribe(_ =>
        {
            Round.Badge.Count = inventory.Cars.Count(inventory.IsNew);
            canGrow.Node.ActiveSelf = inventory.Cars.Any(inventory.CanGrow);
        }));
        return Round;
    }
}
