using R3;

namespace Features;

/// <summary>One card: what it does, what its next level adds, and what that takes. Cards that the player lacks can be looked at, too.</summary>
sealed partial class VaultCardPopup : ModeledWindow<VaultBuff>
{
    VaultBuffsService _vault;
    GameStats _stats;
    Portraits _pictures;
    CardUpgrade _cardUpgrade;
    MAnalytics _analytics;
    MAudio _audio;
    MUI _ui;

    public override string WindowType => "VaultBuffUpgradePopup";

    public KitButton UpgradeButton => _upgrade;

    void Construct(VaultBuffsService vault, GameStats stats, Portraits pictures, CardUpgrade upgrade, MAnalytics analytics, MAudio audio, MUI ui) =>
        (_vault, _stats, _pictures, _cardUpgrade, _analytics, _audio, _ui) = (vault, stats, pictures, upgrade, analytics, audio, ui);

    protected override void OnAwakeInner() => _upgrade.Clicked += Upgrade;

    protected override void OnOpened()
    {
        base.OnOpened();
        Introduce();
        _analytics.Send("card_open", ("card_name", Model.Name + (_ui.Open<VaultForgeScreen>() is not null ? "_recipe" : "")), ("level", Model.Level + 1), ("rarity", Model.Rarity));
    }

    protected override void SubscribeEvents() => WhileOpen(_vault.Changed.Merge(_stats.Get(RewardId.CurrencyHammer).Balance.AsUnitObservable())
        .Merge(_stats.Get(RewardId.CurrencyChargingCell).Balance.AsUnitObservable()).Subscribe(_ => ShowState()));

    void Upgrade()
    {
        if (_cardUpgrade.Try(Model, _upgrade.Rect))
            Celebrate();
    }
}
