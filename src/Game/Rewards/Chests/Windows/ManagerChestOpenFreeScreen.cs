using R3;

namespace Game;

/// <summary>The day's free chest; after it those for commercials; and then how long it is until the next.</summary>
public sealed class ManagerChestOpenFreeScreen : BaseChestScreen
{
    ManagerFreeChestController _freeChests;
    ClocksService _clocks;
    KitButton _locked;
    Label _timer;
    bool _pingedOnce;

    public KitButton FreeButton { get; private set; }
    public UIRewardedButton RewardedButton { get; private set; }

    /// <summary>The chest was taken for a commercial, or for what stands in for one.</summary>
    public bool IsForCommercial { get; private set; }

    void Construct(ManagerFreeChestController freeChests, ClocksService clocks) => (_freeChests, _clocks) = (freeChests, clocks);

    protected override Node Build(Kit kit) => Frame(kit, "chest_on_the_house",
        FreeButton = kit.Button(Look.Green, "chest_open").Large().Inviting(),
        RewardedButton = kit.AdButton().Large(),
        _locked = kit.Button(Look.Green, "chest_sold_out").Large(),
        _timer = kit.Text("", Letters.Caption(44)));

    protected override void OnAwakeInner()
    {
        _locked.Interactable = false;
        FreeButton.Clicked += () => Take(isForCommercial: false);
        RewardedButton.Earned += () => Take(isForCommercial: true);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _pingedOnce = false;
        var left = _freeChests.GetChestAvailability().ForAds;
        RewardedButton.Initialize(RewardedPlacement.FreeChest, $"{"chest_open".Localized()} {left}/{ManagerFreeChestController.MaxAdChestsAmount}");
        UpdateVisual();
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.Subscribe(_ => UpdateVisual()));

    void Take(bool isForCommercial)
    {
        IsForCommercial = isForCommercial;
        Accept();
    }

    void UpdateVisual()
    {
        var (free, forAds, untilMidnight) = _freeChests.GetChestAvailability();
        FreeButton.Node.ActiveSelf = free > 0;
        RewardedButton.Node.ActiveSelf = free <= 0 && forAds > 0;
        _locked.Node.ActiveSelf = free <= 0 && forAds <= 0;
        _timer.Node.ActiveSelf = free <= 0;
        _timer.SetText("chest_next_free", untilMidnight.FormatTimeEV4Max2());
        if (!RewardedButton.Node.ActiveSelf || _pingedOnce)
            return;
        _pingedOnce = true;
        RewardedButton.PingAdViewInteraction();
    }
}
