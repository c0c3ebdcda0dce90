namespace Features;

/// <summary>A face or a frame on the shelf of the photo booth.</summary>
sealed class Choice : Button
{
    AvatarView _picture;
    Image _card, _lock, _worn;
    Node _new;
    Pill _price;
    Group _veil;

    public ProfileFrame Frame { get; private set; }

    public static Choice Create(Kit kit)
    {
        var choice = Make("choice", new Choice(), 312, 344);
        choice.Node.Add(choice._card = new Image());
        choice._picture = kit.Avatar(240).At(Corner.Center, 0, 2);
        choice._picture.Node.Add(choice._veil = new Group());
        return choice.With(
            choice._picture,
            choice._lock = kit.Icon(Icon.Lock, 96).At(Corner.BottomRight, -14, 14),
            choice._price = kit.Chip(Icon.Gem, size: 40).Sized(170, 64).At(Corner.Bottom, 0, 10),
            choice._worn = kit.DoneMark(),
            choice._new = kit.NewMark(.6f));
    }

    public void Show(Avatar face, ProfileFrame frame, bool isChosen, bool isWorn, bool isNew, bool isLocked = false, int price = 0)
    {
        _picture.Show(face, Frame = frame);
        _card.Sprite = Surfaces.Card(isChosen ? new(0xE2FBC8, 0xB8EC98) : Tones.Paper, isChosen ? Surfaces.LitCardLine : Surfaces.CardLine, 40, shadow: true);
        _veil.Alpha = isLocked ? .45f : 1;
        (_lock.Node.ActiveSelf, _worn.Node.ActiveSelf, _new.ActiveSelf, _price.Node.ActiveSelf) = (isLocked, isWorn, isNew, price > 0);
        _price.Text = $"{price:N0}";
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(_picture, .94f);
}
