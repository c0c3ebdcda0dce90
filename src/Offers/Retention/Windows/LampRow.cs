namespace Offers;

/// <summary>A lamp and its signs: what one day brings. Two signs show what is counted; everything else sits in the lamp.</summary>
sealed class LampRow
{
    const float Lamp = 364, Sign = 240, LitSign = 286;

    readonly DayLamps _lamps;
    readonly bool _lies;
    readonly Image _glass, _aura, _tag, _tick;
    readonly Label _day;
    readonly List<RewardPreview> _signs = [];

    /// <param name="lies">In a window that lies, both signs hang at the lamp's right, for there is another lane at each side.</param>
    public LampRow(Kit kit, DayLamps lamps, Reward[] share, bool lies)
    {
        (_lamps, _lies) = (lamps, lies);
        Node = Node.Ui("row").Sized(Poster.Width, Lamp);
        Goods = new Node[share.Length];
        for (var i = 0; i < share.Length; i++)
            if (share[i].Type == RewardType.Currency && _signs.Count < 2)
                Goods[i] = Hang(kit, share[i], _signs.Count == 0 ? -1 : 1);
        Node.Add(
            _glass = Picture(lamps.Glass(false), Lamp, Lamp).At(Corner.Center), _aura = Picture(Surfaces.Aura(lamps.Aura, 182), Lamp, Lamp).At(Corner.Center));
        Seat(kit, share);
        Node.Add(
            _tick = kit.Icon(Icon.Done, 130).At(Corner.Center, 110, -110),
            _tag = kit.Surface().Sized(330, 74).At(Corner.Center, 0, 190).With(_day = kit.Value("").Fill(new(14, 2))));
    }

    public Node Node { get; }

    /// <summary>Where the rewards fly from, in their order.</summary>
    public Node[] Goods { get; }

    public void Show(bool isLit, bool isTaken, string day)
    {
        (_glass.Sprite, _aura.Node.ActiveSelf, _tick.Node.ActiveSelf) = (_lamps.Glass(isLit), isLit, isTaken);
        _tag.Sprite = Surfaces.Panel(isLit ? new(0xFF6A5C, 0xD92B3A) : Tones.Navy, 36, width: 6);
        (_day.Text, _day.Style) = (day, Letters.Outlined(50, isLit ? 0x8A1018 : Inking.Ink));
        foreach (var sign in _signs)
        {
            sign.Node.Parent!.Transform.LocalScale = new((isLit ? LitSign / Sign : 1) * (_lies ? .86f : 1));
            if (isTaken)
                sign.SetTaken();
        }
    }

    Node Hang(Kit kit, Reward reward, int side)
    {
        var isLeft = side < 0 && !_lies;
        var (x, up) = _lies ? (386, -126 * side) : (452 * side, 0);
        var sign = Node.Ui("sign").Sized(Sign, Sign).At(Corner.Center, x, up);
        foreach (var y in new[] { -1, 1 })
            sign.Add(kit.Surface(Surfaces.Panel(new(0xC8D0E0, 0x7A86A0), 8, width: 6, shadow: false)).Sized(110, 30)
                .At(isLeft ? Corner.Right : Corner.Left, isLeft ? Corner.Left : Corner.Right, isLeft ? -16 : 16, y * Sign * .24f));
        var preview = kit.RewardPreview(reward, Sign).Fill();
        _signs.Add(preview);
        Node.Add(sign.With(preview));
        return preview.Node;
    }

    /// <summary>Puts what hangs on no sign into the lamp.</summary>
    void Seat(Kit kit, Reward[] share)
    {
        (int Index, Reward Reward)[] seated =
            [.. from reward in share.Index() where Goods[reward.Index] is null from _ in Enumerable.Range(0, PiecesOf(reward.Item)) select reward];
        if (seated.Length == 0)
            Node.Add(kit.Icon(RetentionIcons.Walker, 210).At(Corner.Center));
        // From the back to the front.
        for (var place = seated.Length - 1; place >= 0; place--)
        {
            var (index, reward) = seated[place];
            var thing = Thing(kit, reward, seated.Length == 1 ? 280 : 216, place == 0 ? -1 : 1);
            Node.Add(Goods[index] = seated.Length == 1 ? thing.At(Corner.Center) : thing.At(Corner.Center, 88 * place - 44, 80 * place - 40));
        }

        static int PiecesOf(Reward reward) => IsDrawn(reward) ? reward.GetIntAmount() : 1;
    }

    /// <summary>One or two chests are drawn one by one. There is no room for more, so these are counted.</summary>
    static bool IsDrawn(Reward reward) => reward.Type == RewardType.Chest && reward.GetIntAmount() <= 2;

    /// <param name="side">Where its amount stands: beside the face, and not behind what is in front of it.</param>
    static Node Thing(Kit kit, Reward reward, float size, int side)
    {
        if (IsDrawn(reward) && BaseLootBoxConfig.Find(reward) is { Look.Model: var chest })
            return kit.Photo(new Trinket(chest.Name, chest.BuildClosed, 18, 16) { Lighting = ChestModel.Light }, size).Telling(reward).Node;
        var look = RewardLooks.Of(reward);
        return kit.Icon(look.Icon, size).Telling(reward).With(kit.AmountOf(reward, Letters.Outlined(size * .26f, look.Rarity.Dark))
            .Sized(size * .5f, size * .32f).At(Corner.Bottom, Corner.Bottom, size * .34f * side, size * .02f)).Node;
    }
}
