namespace Game;

partial class RedeemCodePopup
{
    /// <summary>Further found codes move up when these are used.</summary>
    const int MostFound = 3;

    TextInput _code;
    KitButton _submit;

    protected override Node Build(Kit kit) => kit.PicturePopup("promo_title", HeaderLook.Purple, kit.Person(Cast.Mabel, "Waving"),
        kit.Text("promo_line", Letters.Outlined(44, HeaderLook.Purple.Dark) with { Align = TextAlign.Left }),
        [
            _code = kit.TextField(maxLength: 40, width: 1000),
            _submit = kit.Button(Look.Green, "promo_redeem").Sized(700, 165),
            Found.Any() ? kit.SectionHeader("promo_received") : kit.Paragraph("promo_explore"),
            .. Found.Take(MostFound).Select(promo => Row(kit, promo)),
        ]);

    Node Row(Kit kit, PromoData promo)
    {
        var row = kit.ListRow(Icon.Ticket, RarityLook.Epic.Tones, promo.Promo, kit.Button(Look.Green, "claim"), kit.Chip(Icon.Gem, $"{promo.Amount}"));
        row.Button!.Clicked += () =>
        {
            TryRedeem(promo.Promo, row.Button);
            row.State = RowState.Done;
        };
        return row;
    }
}
