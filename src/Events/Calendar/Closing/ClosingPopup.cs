namespace Events;

/// <summary>Says that an event is over: its place by night, who locks up there, and what it has brought the player.</summary>
public abstract class ClosingPopup : AnnouncePopup
{
    /// <summary>As many prizes as have room side by side.</summary>
    const int MostPrizes = 4;

    IMailbox? _mailbox;

    public override string WindowType => $"{Event.Type}EndAnnouncePopup";
    public override bool IsFullScreen => true;

    /// <summary>Another event's popup came right before: this one slides in beside it, as if the player walked down a street.</summary>
    public bool IsNext { get; set; }
    public bool HasNext { get; set; }

    /// <summary>The player wants to see the letters with what the event has left him.</summary>
    public event Action? MailClicked;

    protected abstract EventDefinition Event { get; }

    /// <summary>The text key of the sign's words.</summary>
    protected virtual string Title => Event.Name!;

    void Construct(IEnumerable<IMailbox> mailbox) => _mailbox = mailbox.Only();

    protected override Tween FadeIn() => IsNext ? Walk(Rect.Width, 0) : base.FadeIn();
    protected override Tween FadeOut() => HasNext ? Walk(0, -Rect.Width) : base.FadeOut();

    protected WindowFrame Goodbye(Kit kit, ClosingTime closing)
    {
        var letters = _mailbox?.NewsOf(Event.Feature) ?? [];
        // Above the way to the mailbox, the player expects what lies there.
        var prizes = letters is [] ? EventDiary.Saved.Won.GetValueOrDefault(Event.ExternalId, [])
            : letters.SelectMany(letter => letter).Where(reward => reward.HasPreview && !reward.Type.IsMoney);
        Reward[] shown = [.. prizes.Select(FeatureLooks.Exchange).Summed().ByRarity().Take(MostPrizes)];
        // Without prizes, the sheet can be lower.
        var (hasMail, height) = (letters is not [], shown is [] ? 510 : 800f);
        var night = kit.Button(hasMail ? Look.Blue : Look.Green, "closing_good_night");
        night.Clicked += CloseClicked;
        var mail = kit.PriceButton(Look.Green, Icon.Mail, "closing_mail".Localized());
        mail.Clicked += () => MailClicked?.Invoke();
        mail.With(kit.Badge($"{letters.Count}", 66).At(Corner.TopRight, Corner.Center, -20, -10));
        mail.Node.ActiveSelf = hasMail;
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        var ground = kit.Surface(Surfaces.Panel(closing.Sheet, 60));
        (ground.Rect.AnchorMin, ground.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        ground.Rect.Offsets = new(-8, -height, -8, -60);
        var sheet = Node.Ui("sheet").Fill().With(
            ground.Lies(ground => ground.Fill(new(0, -60, -60, -60))),
            kit.Text(closing.Line, Letters.Outlined(56, closing.Dark)).Sized(1180, 80).At(Corner.Bottom, 0, height - 116).Lies(line => line.Sized(Lying.Words - 90, 80).At(Corner.Bottom, 0, 900)),
            kit.Row(26, [.. shown.Select(prize => kit.RewardPreview(prize, 262).Node)]).Sized(1200, 270).At(Corner.Bottom, 0, 376).Lies(row => row.At(Corner.Bottom, 0, 590)),
            mail.Sized(770, 176).At(Corner.Bottom, 0, 170).Lies(mail => mail.At(Corner.Bottom, 0, 330)),
            night.Sized(hasMail ? 480 : 770, hasMail ? 116 : 190).At(Corner.Bottom, 0, hasMail ? 34 : 90).Lies(night => night.At(Corner.Bottom, 0, hasMail ? 160 : 240)));
        var sign = ClosingSign.Make(kit, Title);
        var place = closing.Place();
        var world = Make("view", new EventWorld(place)).Fill();
        world.Node.Add(new LampsOnStage(place));
        var whole = Node.Ui("closing").Fill().With(
            kit.Surface(Surfaces.Plate(closing.Sheet, 1)).Fill(),
            kit.Surface(Surfaces.StarryNight()).Fill().Lies(sky =>
            {
                var wide = Math.Max(1660, Lying.Width - Lying.Words + 60);
                sky.Sized(wide, wide * 16 / 9).At(Corner.TopLeft);
            }),
            Node.Ui("world").Fill(new(0, 0, 0, height - 60)).Lies(world => world.Fill(new(0, 0, Lying.Words - 60, 0))).With(world),
            Node.Ui("words").Fill().Lies(words => words.AtRight(Lying.Words)).With(sheet, sign.At(Corner.Top, 0, 30)),
            close);
        return PosterFrame.Make(Lying.Framed(whole), sign, sheet, close);
    }

    Tween Walk(float from, float to) => Rect.SlideXTo(to, .7f).From(from).Ease(Ease.InOutCubic).Unscaled();
}
