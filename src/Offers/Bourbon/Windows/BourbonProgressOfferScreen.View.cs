using System.Numerics;

namespace Offers;

partial class BourbonProgressOfferScreen
{
    const float Top = 210, Height = 1560, Metre = 180;
    const uint Burnt = 0x5A220C;

    ModelView _cellar;
    Node _clock, _face, _refill;
    CountingLabel _amount;
    Label _usual, _whom, _nobody, _more;
    Image _line, _enough;
    Bar _bar;

    protected override Node Build(Kit kit)
    {
        var scene = new Node("cellar")
        {
            Cellar.GreatBarrel.Placed(), Cellar.Canister.Placed(0, 0, 1.04f, .84f), Cellar.Pouring.Placed(0, 1.36f, 1.04f, .8f),
            (_clock = Cellar.AlarmClock.Placed(1.95f, 5.86f, -1, .95f, -10, 0, -30)),
        };
        _cellar = kit.Stage(scene, Poster.Width, Height, new(0, 3.95f, 0), Poster.Width / Metre, 3, 0, 12, Cellar.Candle).At(Corner.Top, 0, -Top);
        var wood = -(Top + Height / 2 - _cellar.Seen(new(0, 4.5f, -.1f)).Y);
        return kit.Poster(new("very_old_title", "very_old_joke", 0x4A1A08, Aside: 44) { Style = Letters.Title(138, 0x4A1A08) }, Cellar.Vault,
            kit.Shade(1250, 170, .9f).At(Corner.Top, Corner.Center, 0, -1690), _cellar,
            kit.Icon(Icon.Bourbon, 220).At(Corner.Top, Corner.Center, 0, wood + 166),
            (_usual = kit.Value("", Letters.Value(96, 0xFFF6E0))).Sized(300, 96).At(Corner.Top, Corner.Center, -240, wood + 130),
            (_line = Picture(Surfaces.Plate(new(0xF8E8D0, 0xF8E8D0), 5), 210, 11)).At(Corner.Top, Corner.Center, -240, wood + 130),
            (_amount = kit.Counting("{0:N0}", Letters.Title(220, Burnt))).Sized(900, 260).At(Corner.Top, Corner.Center, 0, wood - 50),
            // After the first purchase, a smaller barrel on top shows how much more there is.
            (_refill = kit.Ware(BourbonWares.Keg, 310)).At(Corner.Top, Corner.Bottom, -262, -592).With(
                (_more = kit.Value("", Letters.Outlined(84, Burnt))).Sized(300, 100).At(Corner.Bottom, 0, -6)),
            kit.Effect(Ambience.Twinkles(new(900, 500))).At(Corner.Top, 0, -800).Free(), Strip(kit).At(Corner.Bottom, 0, 330),
            (Free = kit.Button(Look.Blue, "free", kit.Amount(Icon.Bourbon, $"{_gift.Reward.GetIntAmount()}"))).Sized(340, 210).At(Corner.BottomLeft, 60, 72).With(kit.Badge()),
            (Price = kit.PurchaseButton(Look.Green)).Sized(830, 210).At(Corner.BottomRight, -60, 72),
            (Timer = kit.Timer(isOffer: true, size: 40)).At(Corner.TopLeft, 22, -36));
    }

    /// <summary>The manager whom the bourbon helps, and that it is enough for him.</summary>
    Node Strip(Kit kit)
    {
        _face = Node.Ui("face").Sized(330, 330).At(Corner.BottomLeft, 14, 8);
        _face.Add(new Mask());
        return kit.Surface(Surfaces.Panel(new(0xFFF3D8, 0xF0D4A0), 50)).Sized(1200, 230).With(_face,
            _nobody = kit.Text("", Letters.Value(62) with { Wrap = true }).Fill(new(60, 20)),
            _whom = kit.Text("", Letters.Value(62) with { Align = TextAlign.Left }).Sized(790, 80).At(Corner.TopLeft, 352, -26),
            (_bar = kit.Bar(Tones.Green, width: 790, height: 78)).At(Corner.BottomLeft, 352, 36),
            (_enough = kit.Icon(Icon.Done, 116)).At(Corner.BottomRight, -22, 18)).Node;
    }

    protected override void Refresh()
    {
        if (_shown is { } before && before != Offer.State)
            SendOpenedEvent();
        _shown = Offer.State;
        _amount.SetText(Offer.Bourbon);
        (_usual.Text, _more.Text) = ($"{Offer.Usual:N0}", $"+{Offer.Bourbon - Offer.Usual:N0}");
        _usual.Node.ActiveSelf = _line.Node.ActiveSelf = _shown == ProgressOfferState.Sale;
        _refill.ActiveSelf = _shown == ProgressOfferState.UpSale;
        Price.Node.ActiveSelf = Offer.IsOnSale;
        Price.Offer(Offer.Deal, _amount);
        ShowGift();
        ShowWhom();
    }

    void ShowWhom()
    {
        var next = _need.FindNext(Offer.Bourbon);
        _face.DestroyChildren();
        _bar.Node.ActiveSelf = next is not null;
        _enough.Node.ActiveSelf = next is { Price: var needed } && needed <= _need.Held + Offer.Bourbon;
        _nobody.Node.ActiveSelf = next is null;
        _nobody.SetText(_need.Missing > 0 ? "bourbon_for_newcomers" : "bourbon_for_nobody");
        _whom.Node.ActiveSelf = next is not null;
        if (next is not { Card.Config: var manager })
            return;
        var reached = Math.Min(_need.Held + Offer.Bourbon, next.Price);
        _face.Add(new Kit().Bust(ManagerLooks.All[manager.ID]).Sized(340, 340).At(Corner.Bottom, 0, -10));
        _whom.SetText("bourbon_for", manager.Name, next.Level + 1);
        (_bar.Value, _bar.Text) = (reached / (float)next.Price, "bourbon_share".Localized($"{reached:N0}", $"{next.Price:N0}"));
    }

    void ShowGift()
    {
        Free.Node.All<Badge>().Single().Text = _gift.IsThere ? "1" : "";
        (Free.Interactable, Free.Text) = _gift.IsThere ? (true, "free") : (false, _gift.UntilNext.FormatTimeEV4Max2());
    }

    /// <summary>The clock rings and hops, the number counts up, and the bar of the manager who waits for it runs full.</summary>
    void Ring()
    {
        var (clock, resting) = (_clock.Transform, _clock.Transform.LocalRotation);
        new Sequence(_clock.Transform).Unscaled()
            .Append(Tween.Between(0, 1, 1.2f, time => clock.LocalRotation = resting * Rotations.Euler(0, 0, MathF.Sin(time * 70) * 9 * (1 - time))))
            .Join(Tween.Between(0, 1, 1.2f, time => clock.LocalPosition = new Vector3(1.95f, 5.86f + MathF.Abs(MathF.Sin(time * 16)) * .3f * (1 - time), -1)));
        _amount.SetText(0);
        _amount.SetAmount(Offer.Bourbon, 1);
        var reached = _bar.Value;
        _bar.Value = 0;
        _bar.MoveTo(reached, 1).Delay(.6).Unscaled();
    }
}
