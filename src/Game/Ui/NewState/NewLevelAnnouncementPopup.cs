namespace Game;

/// <summary>A new state is open: somebody pulls the sheet off its first stop, and there is a present for going there.</summary>
public sealed class NewLevelAnnouncementPopup : ModeledWindow<StateName>
{
    Popup _popup;
    Image _table;

    public override bool Temporary => true;

    /// <summary>Whether the player has closed the popup in order to go there.</summary>
    public bool HasChosenToGo { get; private set; }

    protected override Node Build(Kit kit)
    {
        var go = kit.Button(Look.Orange, "new_state_go").Sized(917, 190);
        go.Clicked += () =>
        {
            HasChosenToGo = true;
            CloseByFade();
        };
        return _popup = kit.Popup("new_state", HeaderLook.Teal,
            Node.Ui("picture").Sized(1010, 940).With(_table = kit.Surface(Surfaces.TableTop()).Fill(new(14)), kit.Surface(Surfaces.TableFrame()).Fill()),
            kit.Row(Kit.WideGap, kit.Paragraph("new_state_text", 720), kit.RewardPreview(NewLevelAnnounceController.Gift)),
            go);
    }

    protected override void OnAwakeInner() => _popup.Motion = new SlideMotion(.6f);

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.Title.Text = $"loading_welcome_{Model}".Localized().InCapitals();
        var first = (int)Model * Campaign.LevelsInState;
        _table.With(Kit.Make("state", new StateModel(first, first + 1)).Fill());
    }
}

partial class Kit
{
    /// <summary>A banner below the stars of the main screen, which stays until it is tapped.</summary>
    public KitButton NewLevelAnnouncement(StateName state) =>
        Button(Look.Orange, "new_state_banner".Localized($"state_{state}".Localized().InCapitals())).Sized(860, 150).At(Corner.Top, 0, -560);
}
