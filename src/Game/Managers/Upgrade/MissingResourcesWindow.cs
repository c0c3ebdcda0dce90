using R3;

namespace Game;

/// <param name="TryBuy">False when the player's gems don't suffice.</param>
public sealed record MissingResourcesWindowModel(ManagerCard Card, Func<bool> TryBuy);

/// <summary>Offers for gems all that is missing for a manager's next level. What the player finds elsewhere meanwhile makes it cheaper.</summary>
public sealed class MissingResourcesWindow : ModeledWindow<MissingResourcesWindowModel>
{
    RowLayout _missing;
    KitButton _buy;
    ManagerUpgrades _upgrades;
    TipController _tips;
    MAudio _audio;

    public override string WindowType => "NotEnoughResourcesWindow";
    public override bool Temporary => true;

    void Construct(ManagerUpgrades upgrades, TipController tips, MAudio audio) => (_upgrades, _tips, _audio) = (upgrades, tips, audio);

    protected override Node Build(Kit kit)
    {
        var popup = kit.Popup("missing_title", HeaderLook.Blue,
            kit.Paragraph("missing_text"),
            _missing = kit.Row(56),
            _buy = kit.Button(Look.Blue, "missing_buy", kit.Amount(Icon.Gem)).Sized(760, 215));
        popup.Panel.With(kit.Balance(RewardId.CurrencyGem, width: 360).At(Corner.Top, Corner.Bottom, 0, Kit.WideGap).Free());
        return popup.ClosedByBackdrop();
    }

    protected override void OnAwakeInner() => _buy.Clicked += Buy;

    protected override void SubscribeEvents() =>
        WhileOpen(Model.Card.Updated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Subscribe(_ => Show(_upgrades.CostOf(Model.Card))));

    void Show(ManagerUpgradeCost cost)
    {
        if (cost.IsEnough)
        {
            CloseByFade();
            return;
        }
        _buy.Node.All<Amount>().Single().Text = $"{cost.Gems:N0}";
        _missing.Holding([.. cost.Missing.Select(need =>
            new Kit().RewardCard(ManagersVisualConfig.GetResourceTypeSprite(need.Type), $"{need.Deficit:N0}", size: 340).Node.Require<Image>()
                .Explaining(need.Type == ManagerResourceType.Duplicates ? "manager_resource_cards_tip" : "manager_resource_tip".Localized(need.Type.GetNeedName().Localized())).Node)]);
    }

    void Buy()
    {
        if (!Model.TryBuy())
        {
            _tips.ShowMissingGems(_buy.Rect);
            return;
        }
        _buy.RemoveListeners();
        _audio.Play(Effects.Purchase);
        CloseByFade();
    }
}
