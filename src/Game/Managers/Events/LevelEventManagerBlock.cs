using R3;

namespace Game;

/// <summary>One of an event's two managers for all stations, with his next level at hand; until he is found, where to look for him.</summary>
public sealed class LevelEventManagerBlock : Component
{
    MManagersInventory _inventory;
    ManagerUpgrades _upgrades;
    ManagerUpgradeVisit _visit;
    IManagerLevelCurve _curve;
    IManagerFinder[] _finders;

    public KitButton UpgradeButton { get; internal init; }

    /// <summary>Leads to where he can be found.</summary>
    internal KitButton FindButton { get; init; }
    internal ManagerUIFoundCard Found { get; init; }
    internal ManagerUINotFoundCard NotFound { get; init; }
    internal Stat Multiplier { get; init; }
    internal Amount Price { get; init; }
    internal Label Remark { get; init; }

    void Construct(MManagersInventory inventory, ManagerUpgrades upgrades, ManagerUpgradeVisit visit, IManagerLevelCurve curve, IEnumerable<IManagerFinder> finders) =>
        (_inventory, _upgrades, _visit, _curve, _finders) = (inventory, upgrades, visit, curve, [.. finders]);

    public void Initialize(ManagerCardConfig config)
    {
        var card = _inventory.GetManagerCard(config.ID);
        Found.Node.ActiveSelf = UpgradeButton.Node.ActiveSelf = card is not null;
        NotFound.Node.ActiveSelf = card is null;
        FindButton.LeadOn(Node.GetInParents<Window>()!, card is null ? _finders.LeadTo(config) : null);
        Multiplier.Node.All<Label>().First().Text = config.UpgradeableAbilityText;
        Multiplier.Node.Children[0].Require<Image>().Sprite = ManagersVisualConfig.GetStationTypeSprite(config.FirstStationType);
        if (card is null)
        {
            NotFound.Initialize(config);
            Multiplier.Value = _curve.GetManagerProfitMultiplier(0, config).Times();
            Remark.SetText("event_manager_find");
            return;
        }
        Found.Initialize(card);
        UpgradeButton.Clicked += () =>
        {
            _visit.Begin(card);
            _visit.Upgrade(showAnimationScreen: true);
        };
        Own(card.Updated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Subscribe(_ => UpdateState(card)));
    }

    void UpdateState(ManagerCard card)
    {
        var cost = _upgrades.CostOf(card);
        Multiplier.Value = _curve.GetManagerProfitMultiplier(card).Times();
        Multiplier.Gain = card.IsMaxLevel ? "" : _curve.GetManagerProfitMultiplier(card.Level + 1, card.Config).Times();
        Price.Show(cost.Currency);
        (UpgradeButton.Look, UpgradeButton.Node.ActiveSelf, Remark.Node.ActiveSelf) =
            (cost.IsEnough ? Look.Green : Look.Orange, !card.IsMaxLevel, card.IsMaxLevel);
        Remark.SetText("manager_max_level");
    }
}

partial class Kit
{
    public LevelEventManagerBlock LevelEventManagerBlock()
    {
        const float width = 480;
        var price = Amount(Art.Icon.Bourbon);
        var block = new LevelEventManagerBlock
        {
            Found = ManagerCard<ManagerUIFoundCard>(width), NotFound = ManagerCard<ManagerUINotFoundCard>(width), Multiplier = Stat(Art.Icon.Profit, ""),
            Price = price, UpgradeButton = Button(Look.Green, "manager_upgrade", price).Sized(width, 190), FindButton = Button(Look.Green, "").Sized(width, 190), Remark = Paragraph("", width),
        };
        block.Found.Interactable = block.NotFound.Interactable = false;
        block.Multiplier.Node.Require<LayoutItem>().Grow = 0;
        Column(30, block.Found, block.NotFound, block.Multiplier, block.UpgradeButton, block.FindButton, block.Remark).Aligned(Corner.Top).Grow().Node.Add(block);
        return block;
    }
}
