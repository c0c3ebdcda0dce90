namespace Offers;

/// <summary>Lily, or whoever stands in for her, has checked the bill: players who pay get change. It is theirs however the popup ends.</summary>
public sealed class PurchaseBonusPopup : ModeledWindow<Change>
{
    RewardService _rewards;
    PurchaseBonusService _bonuses;
    RowLayout _change;

    public override string WindowType => "PurchaseGiftPopup";
    public override bool Temporary => true;

    public KitButton ClaimButton { get; private set; }

    void Construct(RewardService rewards, PurchaseBonusService bonuses) => (_rewards, _bonuses) = (rewards, bonuses);

    protected override Node Build(Kit kit) => kit.PicturePopup("purchase_bonus_title", HeaderLook.Green,
        kit.Person(ManagerLooks.All[StateTutorials.Bookkeeper], "HandWavingShort"),
        kit.Text("purchase_bonus_who", Letters.Outlined(48, HeaderLook.Green.Dark) with { Align = TextAlign.Left }, StateTutorials.Bookkeeper.Localized()),
        kit.Paragraph("purchase_bonus_text", 1000), _change = kit.Row(40), ClaimButton = kit.Button(Look.Green, "claim").Sized(780, 190));

    protected override void OnAwakeInner() => ClaimButton.Clicked += CloseByFade;

    protected override void OnOpened()
    {
        base.OnOpened();
        _change.With([.. Model.Rewards.Select(reward => new Kit().RewardPreview(reward, 300).Node)]);
        ClaimButton.Text = Model.IsGiven ? "got_it" : "claim";
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        _bonuses.OnTold();
        if (Model.IsGiven)
            return;
        var cards = _change.Node.Children;
        // A chest opens while the gems still fly: else, a lesson that waits would begin in between, and be covered by the chest.
        _rewards.ApplyRewardsSimultaneously(Model.Rewards, index => cards[index], addToCache: false, waitSimultaneously: false).Detach();
    }
}

/// <param name="IsGiven">The player has it already, and only hears what it was for.</param>
public sealed record Change(IReadOnlyList<Reward> Rewards, bool IsGiven);
