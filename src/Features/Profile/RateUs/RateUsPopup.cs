namespace Features;

/// <summary>Asks for a rating on the game's own page.</summary>
public sealed class RateUsPopup : Window
{
    readonly List<Image> _stars = [];
    MRemoteConfig _remote;

    public override bool Temporary => true;

    void Construct(MRemoteConfig remote) => _remote = remote;

    protected override Node Build(Kit kit)
    {
        for (var i = 0; i < 5; i++)
            _stars.Add(kit.Icon(Icon.Star, 170));
        var go = kit.Button(Look.Green, "rate_go").Large();
        go.Clicked += () =>
        {
            Runtime.Current.Host.OpenLink(_remote.GetStringValue(RemoteConfigNames.StoreUrl));
            CloseByFade();
        };
        return kit.PicturePopup("rate_title", HeaderLook.Purple, kit.Person(Cast.June, "Explain"),
            kit.Text("rate_line", Letters.Outlined(44, HeaderLook.Purple.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 120),
            kit.Row(10, [.. _stars.Select(star => star.Node)]), go).ClosedByBackdrop();
    }

    /// <summary>The log of events has no entry for this window.</summary>
    protected override void SendOpenedEvent() { }

    protected override void OnOpened()
    {
        foreach (var (i, star) in _stars.Index())
            star.PunchScale(.35f, 1, vibrato: 1).Delay(i * .1).Forever().Unscaled();
    }
}
