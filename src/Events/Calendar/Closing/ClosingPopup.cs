namespace Events;

/// <summary>Says that an event is over: its place by night, who locks up there, and what is left for the player.</summary>
public abstract class ClosingPopup : AnnouncePopup
{
    const float SheetHeight = 800;

    public override bool IsFullScreen => true;

    /// <summary>Something waits in the mailbox, and the player wants to see it.</summary>
    public event Action? MailClicked;

    protected WindowFrame Goodbye(Kit kit, ClosingTime closing)
    {
        var hasMail = closing.Letters > 0;
        var night = kit.Button(hasMail ? Look.Blue : Look.Green, "closing_good_night");
        night.Clicked += CloseClicked;
        var mail = kit.PriceButton(Look.Green, Icon.Mail, "closing_mail".Localized());
        mail.Clicked += () => MailClicked?.Invoke();
        mail.With(kit.Badge($"{closing.Letters}", 66).At(Corner.TopRight, Corner.Center, -20, -10));
        mail.Node.ActiveSelf = hasMail;
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        var ground = kit.Surface(Surfaces.Panel(closing.Sheet, 60));
        (ground.Rect.AnchorMin, ground.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        ground.Rect.Offsets = new(-8, -SheetHeight, -8, -60);
        var sheet = Node.Ui("sheet").Fill().With(
            ground.Lies(ground => ground.Fill(new(0, -60, -60, -60))),
            kit.Text(closing.Line, Letters.Outlined(56, closing.Dark)).Sized(1180, 80).At(Corner.Bottom, 0, SheetHeight - 116).Lies(line => line.Sized(Lying.Words - 90, 80).At(Corner.Bottom, 0, 900)),
            kit.Row(26, [.. closing.Won.Select(won => kit.RewardPreview(won, 262).Node)]).Sized(1200, 270).At(Corner.Bottom, 0, 376).Lies(won => won.At(Corner.Bottom, 0, 590)),
            mail.Sized(770, 176).At(Corner.Bottom, 0, 170).Lies(mail => mail.At(Corner.Bottom, 0, 330)),
            night.Sized(hasMail ? 480 : 770, hasMail ? 116 : 190).At(Corner.Bottom, 0, hasMail ? 34 : 90).Lies(night => night.At(Corner.Bottom, 0, hasMail ? 160 : 240)));
        var sign = ClosingSign.Make(kit, closing.Title);
        var place = closing.Place();
        var world = Make("view", new EventWorld(place)).Fill();
        world.Node.Add(new LampsOnStage(place));
        var whole = Node.Ui("closing").Fill().With(
            kit.Surface(Surfaces.StarryNight()).Fill().Lies(sky => sky.Sized(1660, 2950).At(Corner.TopLeft)),
            Node.Ui("world").Fill(new(0, 0, 0, SheetHeight - 60)).Lies(world => world.Fill(new(0, 0, Lying.Words - 60, 0))).With(world),
            Node.Ui("words").Fill().Lies(words => words.AtRight(Lying.Words)).With(sheet, sign.At(Corner.Top, 0, 30)),
            close);
        return PosterFrame.Make(Lying.Framed(whole), sign, sheet, close);
    }
}
