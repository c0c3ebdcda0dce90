namespace Game;

/// <summary>Explains a compensation and shows what it brings. There is no way to turn it down.</summary>
public sealed class CompensationPopup : ModeledWindow<Compensation>
{
    readonly Signal _clicked = new();
    Popup _popup;
    Label _subTitle, _description;
    RowLayout _rewards;
    KitButton _gotIt;

    public override QueuedEventType Queue { get; } = new(Urgency.Popup);
    public override bool Temporary => true;

    public Task OnClickedAsync(CancellationToken token) => _clicked.Wait(token);

    /// <summary>Where the icons of a reward fly from.</summary>
    public Node GetStartPoint(int index) => _rewards.Node.Children[index];

    protected override Node Build(Kit kit) => _popup = kit.PicturePopup("", HeaderLook.Teal, kit.Person(Cast.June, gesture: "Waving"),
        _subTitle = kit.Text("", Letters.Outlined(48, HeaderLook.Teal.Dark) with { Align = TextAlign.Left }),
        _description = kit.Paragraph(""),
        _rewards = kit.Row(Kit.WideGap),
        _gotIt = kit.Button(Look.Green, "got_it").Sized(640, 180));

    protected override void OnAwakeInner() => _gotIt.Clicked += CloseClicked;

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.Title.SetText(Model.Title);
        _subTitle.SetText(Model.SubTitle);
        _description.SetText(Model.Description);
        _rewards.With([.. Model.Rewards.Select(reward => new Kit().RewardPreview(reward, 290).Node)]);
        (_subTitle.Node.ActiveSelf, _rewards.Node.ActiveSelf) = (Model.SubTitle.Length > 0, Model.Rewards.Count > 0);
    }

    protected override void CloseClicked() => _clicked.Fire();
}
