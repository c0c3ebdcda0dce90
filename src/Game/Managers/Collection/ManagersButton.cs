using R3;

namespace Game;

/// <summary>
/// The way to the crew. Its badge counts the chests that are free, an arrow says that a manager can be levelled, and bourbon flies here
/// where no panel shows it.
/// </summary>
public sealed class ManagersButton(
    MManagersInventory inventory, ManagerUpgrades upgrades, ManagerOnboardingState onboarding, IEnumerable<ICrewShelf> shelves,
    TipController tips, Linker level) : IBottomTab
{
    public BottomPlace Place => BottomPlace.Managers;
    public Type Page => typeof(ManagersScreen);

    public BottomTab Tab { get; private set; }

    FeatureGate Gate => onboarding.Crew;

    static string Tip => ManagersActivator.Activated ? "crew_soon" : "crew_next_level";

    public BottomTab Build(Kit kit)
    {
        Tab = kit.BottomTab(Icon.Manager, "crew").Behind(Gate, () => Tip);
        Tab.Node.Add(new BalanceTarget(upgrades.Currency.Currency, Tab.Picture.Rect));
        level.Own(Observable.Merge(inventory.CollectionUpdated, upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable(),
            Gate.State.AsUnitObservable())
            .CombineLatest(shelves.Only()?.Gifts ?? Observable.Return(0), (_, gifts) => gifts)
            .Subscribe(gifts =>
            {
                Tab.Badge.Count = Gate.IsOpen ? gifts : 0;
                Tab.CanUpgrade = Gate.IsOpen && gifts == 0 && inventory.Cards.Any(upgrades.CanUpgrade);
            }));
        level.Own(Gate.State.Skip(1).Subscribe(_ => Tab.Picture.ScaleTo(1, .3f).From(new(.2f)).Ease(Ease.OutBack).Unscaled()));
        return Tab;
    }

    /// <summary>Whether the player can go to the crew's page. If not, a tip tells him why.</summary>
    public bool Admits()
    {
        if (!Gate.IsOpen)
            tips.ShowTip(Tip, Tab.Rect);
        return Gate.IsOpen;
    }
}
