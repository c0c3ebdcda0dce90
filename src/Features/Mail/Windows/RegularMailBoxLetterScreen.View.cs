using System.Numerics;

namespace Features;

partial class RegularMailBoxLetterScreen
{
    /// <summary>Up to so many stamps are large. More of them stand in at least two rows, of so many each.</summary>
    const int MostLarge = 4, MostInRow = 7;

    const float SheetWidth = 1176;

    /// <summary>The sender's stamp ends above the first line.</summary>
    const float SenderWidth = 204;

    const float StampWidth = 258, SmallStampWidth = 160, Tilt = .8f;

    /// <summary>Where the stamps are, and how far they stand apart.</summary>
    const float EnclosureWidth = 1100, EnclosureHeight = 392, Gap = 14, RowGap = 10;

    static readonly TextStyle Ink = Letters.Paragraph(47, 0x2C3566) with { Align = TextAlign.Left, LineHeight = 1.26f, Anchor = TextAnchor.Top };
    static readonly float[] Tilts = [-3, 2, -1.5f, 3];

    readonly Kit _kit = new();
    readonly List<RewardStamp> _stamps = [];
    Group _whole;
    MailScene _scene;
    Image _sheet, _coffee, _moustache;
    Label _header, _from, _body, _signature, _enclosed;
    Node _place, _sender, _enclosure;
    RowLayout _purse;
    KitButton _close, _claim, _done;

    protected override Node Build(Kit kit)
    {
        _sheet = kit.Icon(MailSurfaces.Sheet).Sized(SheetWidth, 1320).At(Corner.Top).With(
            _coffee = kit.Icon(MailSurfaces.CoffeeRing, 210).At(Corner.TopLeft, 88, -690),
            _header = kit.Text("", Letters.Value(78, 0x2C3566) with { Align = TextAlign.Left }).Sized(620, 100).At(Corner.TopLeft, 84, -78),
            _from = kit.Text("", Letters.Caption(38) with { Align = TextAlign.Left }).Sized(590, 50).At(Corner.TopLeft, 86, -178),
            _body = kit.Text("", Ink).Sized(1010, 420).At(Corner.TopLeft, 84, -284),
            _signature = kit.Text("", Ink with { Align = TextAlign.Right }).Sized(700, 60).At(Corner.TopRight, -84, -716),
            _moustache = kit.Icon(MailSurfaces.Moustache).Sized(150, 56).At(Corner.TopRight, -84, -786),
            _sender = Node.Ui("sender").Sized(SenderWidth, SenderWidth * 1.18f).At(Corner.TopRight, Corner.Center, -166, -150),
            kit.Icon(MailSurfaces.Postmark).Sized(264, 152).At(Corner.TopRight, Corner.Center, -330, -196),
            _enclosed = kit.Text("mail_enclosed", Letters.Caption(38)).Sized(300, 50).At(Corner.Bottom, 0, 440),
            _enclosure = Node.Ui("enclosure").Sized(EnclosureWidth, EnclosureHeight).At(Corner.Bottom, 0, 44));
        // The sheet flies to its place, which may become another one on the way.
        _place = Node.Ui("place").Sized(SheetWidth, 1320).At(Corner.Top, 0, -690).Lies(place => place.At(Corner.TopRight, Corner.Top, SheetWidth / 2 - MailScene.Column, -30)).With(_sheet);
        var whole = Node.Ui("letter").Fill();
        whole.Add(_whole = new());
        var letter = Lying.Framed(whole.With(
            _scene = kit.MailScene(),
            _place,
            _claim = kit.Button(Look.Green, "claim").Sized(720, 190).At(Corner.Bottom, 0, 70).Lies(BelowSheet),
            _done = kit.Button(Look.Blue, "mail_done").Sized(720, 190).At(Corner.Bottom, 0, 70).Lies(BelowSheet),
            _purse = kit.Row(48).Sized(1192, 92).At(Corner.Top, -60, -29).Lies(purse => purse.At(Corner.TopLeft, 60, -29)),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -18)));
        // So four panels fit beside the close button.
        _purse.Transform.LocalScale = new(.9f);
        return letter;

        static void BelowSheet(KitButton button) => button.At(Corner.BottomRight, Corner.Bottom, SheetWidth / 2 - MailScene.Column, 50);
    }

    void Fill(MailBoxLetter letter)
    {
        var sender = Senders.Of(letter.Sender);
        var isRusty = sender == Cast.Rusty;
        _sender.With(_kit.SenderStamp(_portraits.Of(Senders.FaceOf(letter)), SenderWidth, letter.Stamp));
        _sender.Transform.LocalRotation = Rotations.Euler(0, 0, 5);
        _header.Text = letter.HeaderText.InCapitals();
        _from.SetText("mail_from", Senders.NameOf(sender).Localized(), letter.DateText(_clock));
        _body.Text = letter.BodyText;
        _signature.SetText("mail_signature", Senders.NameOf(sender).Localized());
        // Rusty leaves a coffee ring and a moustache wherever he has been.
        _coffee.Node.ActiveSelf = _moustache.Node.ActiveSelf = isRusty;

        var gifts = letter.Rewards.Select(FeatureLooks.Exchange).Summed();
        var inRow = gifts.Count > MostLarge ? Math.Min((gifts.Count + 1) / 2, MostInRow) : MostLarge;
        var rows = (gifts.Count + inRow - 1) / inRow;
        var width = gifts.Count > MostLarge
            ? Math.Min(SmallStampWidth, Math.Min((EnclosureWidth + Gap) / inRow - Gap, ((EnclosureHeight + RowGap) / rows - RowGap) / RewardStamp.Height)) : StampWidth;
        _enclosure.With(_kit.Column(RowGap, [.. gifts.Chunk(inRow).Select(row => _kit.Row(Gap, [.. row.Select(Stamp)]).Node)]).Fill());
        _enclosed.Node.ActiveSelf = gifts.Count > 0;
        if (gifts.Count == 0)
            WriteLarge();
        ShowButtons(letter.IsClaimed);

        Node Stamp(Reward reward)
        {
            var stamp = _kit.RewardStamp(reward, width, Tilts[_stamps.Count % Tilts.Length]);
            stamp.IsTaken = letter.IsClaimed;
            _stamps.Add(stamp);
            return stamp;
        }
    }

    /// <summary>Without gifts below it, the text has the whole sheet.</summary>
    void WriteLarge()
    {
        const float size = 66, more = 400;
        (_body.Style, _signature.Style) = (_body.Style with { Size = size }, _signature.Style with { Size = size });
        _body.Rect.Height += more;
        _signature.Rect.AnchoredPosition -= new Vector2(0, more);
        _signature.Rect.Height = 90;
        _moustache.Rect.AnchoredPosition -= new Vector2(0, more + 20);
    }

    void ShowButtons(bool isClaimed)
    {
        _claim.Node.ActiveSelf = !isClaimed && _stamps.Count > 0;
        _done.Node.ActiveSelf = !_claim.Node.ActiveSelf;
    }

    Node? StampOf(Reward reward) => _stamps.Find(stamp => ReferenceEquals(stamp.Reward, reward) || stamp.Reward.CanMerge(FeatureLooks.Exchange(reward)))?.Node;

    /// <summary>The postmark comes down on each stamp, and the purse comes in for what jumps out. What is for an event that isn't there stays behind.</summary>
    void ShowClaiming()
    {
        foreach (var (i, stamp) in _stamps.Index())
            stamp.Take(i);
        _audio.Play(Effects.Box);
        var later = Model.Rewards.Where(_rewards.IsForLater).ToArray();
        _purse.With(_kit.Purse(Model.Rewards.Except(later)));
        _purse.SlideYTo(-29, .3f).From(200).Ease(Ease.OutBack).Unscaled();
        _scene.Leave();
        ShowButtons(isClaimed: true);
        // The way out appears in the same place, and taps that are still coming aren't meant for it.
        Runtime.Current.Pointers.LetRest();
        if (later is [var first, ..] && StampOf(first) is { } waiting)
            _tips.ShowTip("mail_later", waiting.Rect);
    }

    /// <summary>The letter shoots out of the mailbox, turns once and unfolds; the stamps are pressed on one by one.</summary>
    protected override Tween FadeIn()
    {
        const float flight = .55f, start = .3f;
        if (Model.IsClaimed)
            _scene.Rest();
        else
            _scene.Open();
        var letter = new Sequence(_sheet).Unscaled()
            .Join(_whole.FadeTo(1, CoverDelay).From(0))
            .Insert(start, _sheet.ScaleTo(1, flight).From(new Vector3(.02f, .02f, 1)).Ease(Ease.OutBackBy(1.2)))
            .Insert(start, _sheet.SlideTo(Vector2.Zero, flight).From((Lying.IsNow ? _scene.Mailbox : new(-230, 20)) - _place.Rect.AnchoredPosition).Ease(Ease.OutCubic))
            .Insert(start, _sheet.TurnTo(new(0, 0, Tilt), flight).From(new(0, 0, -340)).Ease(Ease.OutCubic));
        foreach (var (i, stamp) in _stamps.Index())
            letter.Insert(start + flight, stamp.Press(i));
        return letter;
    }

    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();
}
