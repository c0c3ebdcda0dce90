namespace Features;

/// <summary>Asks before the forge takes the player's last copy of a card, and with it what that card does.</summary>
sealed class VaultMeltPopup : QuestionPopup
{
    readonly Kit _kit = new();
    Portraits _pictures;
    ColumnLayout _lost;

    public override string WindowType => "VaultMeltPopup";

    void Construct(Portraits pictures) => _pictures = pictures;

    /// <inheritdoc cref="QuestionPopup.AskAsync"/>
    public Task<bool> AskAsync(IEnumerable<VaultBuff> cards, CancellationToken token)
    {
        _lost.Holding([.. cards.Select(Row)]);
        OpenByFade();
        return AskAsync(token);
    }

    protected override Node Build(Kit kit) => kit.Popup("vault_melt_title", HeaderLook.Red,
        kit.Paragraph("vault_melt_text"), _lost = kit.Column(14), Answers(kit, "vault_melt_no", "vault_melt_yes", Look.Red)).ClosedByBackdrop();

    Node Row(VaultBuff card)
    {
        var row = _kit.Card(150, _kit.Icon(_pictures.Of(card), 130), _kit.Value(card.Title, Letters.Value(54)), _kit.Space());
        foreach (var gain in card.Gains)
            row.With(_kit.Icon(gain.Stat.Icon, 70).Explaining(gain.Stat.Title), _kit.Value(gain.Stat.Format(gain.Now), Letters.Value(50, Letters.Red)));
        return row.Node;
    }
}
