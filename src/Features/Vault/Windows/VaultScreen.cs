using R3;

namespace Features;

/// <summary>The workshop: all cards on a wall, and a bench below where new ones are bought.</summary>
sealed partial class VaultScreen : Window
{
    VaultBuffsService _vault;
    VaultLootShow _loot;
    GameStats _stats;
    Portraits _pictures;
    TipController _tips;
    IShop? _shop;
    AdBreaks _ads;
    MAnalytics _analytics;
    QuestEvents _events;
    MUI _ui;
    bool _hasBought, _hasUpgraded, _isBusy;

    public override string WindowType => "VaultBuffsWindow";
    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool IsFullScreen => true;

    /// <summary>Buys a single card.</summary>
    public KitButton BuyButton => _one;

    /// <summary>Says what all cards bring together. In an upright window, it stands below the close button.</summary>
    public Node InfoButton => _info.Node;

    void Construct(VaultBuffsService vault, VaultLootShow loot, GameStats stats, Portraits pictures, TipController tips, IEnumerable<IShop> shops, AdBreaks ads,
        MAnalytics analytics, QuestEvents events, MUI ui) =>
        (_vault, _loot, _stats, _pictures, _tips, _shop, _ads, _analytics, _events, _ui) =
        (vault, loot, stats, pictures, tips, shops.Only(), ads, analytics, events, ui);

    /// <summary>The button of a card on the wall.</summary>
    public Button? Find(VaultBuff card) => Hung.FirstOrDefault(hung => hung.Name == card.Key)?.Get<Button>();

    protected override void OnAwakeInner()
    {
        _one.Clicked += () => Buy(VaultPack.One).Detach();
        _ten.Clicked += () => Buy(VaultPack.Ten).Detach();
        _gift.Clicked += () => TakeGift().Detach();
        _chances.Clicked += () => _ui.ShowModeledWindowByFade<VaultEvolutionPopup, VaultEvolutionNews>(new(), WindowOpenSource.Manual);
        _info.Clicked += () => _ui.ShowWindowByFade<VaultStatsPopup>(WindowOpenSource.Manual);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _hasBought = _hasUpgraded = _isBusy = false;
        _analytics.Send("workshop_open");
        ShowCards();
        LightUp();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_vault.Changed.Merge(_vault.Purse.Skip(1)).Subscribe(_ => ShowCards()));
        WhileOpen(_stats.Get(RewardId.CurrencyGem).Balance.Subscribe(_ => ShowPrices()));
        WhileOpen(_events.CardChanged.Where(card => card is { Kind: CardFactKind.Vault, Level: > 0, Rarity: not VaultBuffRarity.Unique })
            .Subscribe(_ => _hasUpgraded = true));
        Runtime.Current.Screen.SizeChanged += Fit;
        WhileOpen(Disposable.Create(() => Runtime.Current.Screen.SizeChanged -= Fit));
    }

    protected override void OnClosed()
    {
        _analytics.Send("workshop_close", ("get_free_reward", _vault.Gifts == 0));
        TakeBreak(_hasBought, _hasUpgraded).Detach();
    }

    /// <summary>Never between two cards that the player raises.</summary>
    async Task TakeBreak(bool hasBought, bool hasUpgraded)
    {
        if (hasBought)
            await _ads.After(AdMoment.CardsBought);
        if (hasUpgraded)
            await _ads.After(AdMoment.CardUpgraded);
    }

    async Task Buy(VaultPack pack)
    {
        if (_stats.Get(RewardId.CurrencyGem).CurrentAmount < _vault.GetPrice(pack))
            LookForGems();
        else
        {
            _hasBought |= _vault.GetPrice(pack) > 0;
            await Turn(() => _vault.Buy(pack));
        }
    }

    async Task TakeGift()
    {
        if (_vault.Gifts > 0)
            await Turn(_vault.TakeGift);
        else
            _tips.ShowTip(_vault.Standing.IsLast ? "vault_gift_last" : "vault_gift_later", _gift.Rect, TipDirection.Down);
    }

    /// <summary>Turns cards over. Ignored while others are being turned over.</summary>
    async Task Turn(Func<IReadOnlyList<VaultBuff>> get)
    {
        if (_isBusy)
            return;
        _isBusy = true;
        try
        {
            await _loot.Open(get);
        }
        finally
        {
            _isBusy = false;
        }
    }

    void LookForGems()
    {
        if (_shop is { IsOpen: true })
            _shop.Show(ShopPlace.Gems);
        else
            _ui.ShowModeledWindowByFade<UIScaleRewardsProgressPopup, ScaleRewardsConfig>(ScaleRewardsConfig.Gems, WindowOpenSource.Manual);
    }

    void ShowCard(VaultBuff card)
    {
        _vault.View(card);
        // Lessons lead through the card's own window.
        if (ChosenThing.HasRoom && card.IsOwned && Runtime.Current.Ui.Admits is null)
        {
            _chosen!.Show(card);
            ShowCards();
            return;
        }
        _ui.ShowModeledWindowByFade<VaultCardPopup, VaultBuff>(card, WindowOpenSource.Manual);
    }

    void ShowBlueprint(VaultBuff card)
    {
        _vault.View(card);
        _ui.ShowModeledWindowByFade<VaultForgeScreen, VaultBuff>(card, WindowOpenSource.Manual);
    }
}
