namespace Features;

/// <summary>Asks before cards go into the fire of which the player has no other: what they do for him goes with them.</summary>
sealed class VaultMeltPopup : ModeledWindow<IReadOnlyList<VaultBuff>>
{
    readonly Kit _kit = new();
    readonly Signal _melted = new();
    Portraits _pictures;
    ColumnLayout _lost;
    KitButton _keep;

    public override string WindowType => "VaultMeltPopup";

    public KitButton MeltButton { get; private set; }

    void Construct(Portraits pictures) => _pictures = pictures;

    /// <summary>True once the player has said that he means it.</summary>
    public async Task<bool> IsMeant(CancellationToken token) => await Flow.Race(token, _melted.Wait, WaitClosed) == 0;

    protected override Node Build(Kit kit) => kit.Popup("vault_melt_title", HeaderLook.Red,
        kit.Paragraph("vault_melt_text"),
        _lost = kit.Column(14),
        kit.Row(33, _keep = kit.Button(Look.Green, "vault_melt_no").Sized(480, 170), MeltButton = kit.Button(Look.Red, "vault_melt_yes").Sized(480, 170))).ClosedByBackdrop();

    protected override void OnAwakeInner()
    {
        _keep.Clicked += CloseByFade;
        MeltButton.Clicked += () =>
        {
            _melted.Fire();
            CloseByFade();
        };
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _lost.Holding([.. Model.Select(Row)]);
    }

    Node Row(VaultBuff card)
    {
        var row = _kit.Card(150, _kit.Icon(_pictures.Of(card), 130), _kit.Value(card.Title, Letters.Value(54)), _kit.Space());
        foreach (var gain in card.Gains)
            row.With(_kit.Icon(gain.Stat.Icon, 70).Explaining(gain.Stat.Title), _kit.Value(gain.Stat.Format(gain.Now), Letters.Value(50, Letters.Red)));
        return row.Node;
    }
}
