using System.Numerics;

namespace Game;

partial class LootBoxScreen
{
    const float ChestSize = 800, CardHeight = 395, ChestHeight = -490, SummaryCell = 350;

    readonly List<LootCard> _cards = [];
    RewardStage _stage;
    Group _backdrop, _head, _hintGroup, _left;
    Label _title, _hint;
    RowLayout _dots, _purse;
    Badge _leftAmount;
    Node _chestPlace, _chestBody, _cardPlace;
    TreasureChest _chest;
    Image _beam, _flash, _ring;
    ParticleSystem _burst;
    GridLayout _summary;
    KitButton _skip;

    protected override Node Build(Kit kit)
    {
        _stage = kit.RewardStage();
        _backdrop = _stage.Node.Add<Group>();
        _head = Faded(kit.Column(14,
            _title = kit.Text("", Letters.Title(96, 0x3A1660)).Sized(1000, 130),
            _dots = kit.Row(22)).Sized(1000, 200).At(Corner.Top, 0, -80));
        _hintGroup = Faded(Node.Ui("hint").Fill().With(_hint = kit.TapHint().Sized(710, 90)));
        _leftAmount = kit.Badge(size: 78);
        _left = Faded(kit.Column(6, kit.Icon(Icon.Cards, 190).With(_leftAmount), kit.Text("chest_left", Letters.OnStage(44)).Sized(220, 60))
            .Sized(220, 260).At(Corner.Center, 500, -760));
        _summary = kit.Grid(3, SummaryCell, SummaryCell);
        _summary.Gap = new(34);
        _summary.Node.Add(new SizeFitter());
        return Node.Ui("chest").Fill().With(
            _stage,
            _beam = kit.Surface(Surfaces.Beam()).Sized(1250, 1150).At(Corner.Center, Corner.Bottom, 0, ChestHeight - 130),
            _chestPlace = Node.Ui("place").With(_chestBody = Node.Ui("body").At(Corner.Center, 0, -ChestSize * .42f)),
            _ring = kit.Icon(Surfaces.Ring(), 1500).At(Corner.Center, 0, CardHeight),
            kit.Effect(_burst = Glints.Burst()).At(Corner.Center, 0, CardHeight),
            _cardPlace = Node.Ui("cards"),
            _head, _left, _hintGroup,
            _flash = kit.Icon(Surfaces.Halo(0xFFFFFF), 3400).At(Corner.Center),
            TapArea, _summary,
            _skip = kit.Button(Look.Blue, "chest_skip").Sized(230, 110).At(Corner.BottomRight, -36, 72),
            _purse = kit.Row(48).Sized(1240, 92).At(Corner.Bottom, 0, 260));
    }

    /// <summary>Everything stands as it does before the chest comes.</summary>
    void Dress()
    {
        var kit = new Kit();
        _title.SetText(Model.Chest.Name);
        _hint.SetText("tap_to_open");
        _chest = kit.TreasureChest(Model.Chest.Look.Model, ChestSize).At(Corner.Center, 0, ChestSize * .42f);
        _chestBody.Add(_chest);
        _chest.Close();
        _chest.Glow.Sprite = Surfaces.Halo(Model.Chest.Rarity.Light);
        _stage.Look = RarityLook.Legendary;
        foreach (var loot in Model.LootData)
        {
            _dots.With(kit.Icon(Surfaces.Disc(Tones.Navy, 46, 0), 46));
            _cards.Add(kit.LootCard(loot));
        }
        _cardPlace.Add([.. _cards.Select(card => card.Node)]);
        _cards.ForEach(card => card.Node.ActiveSelf = false);
        _head.Alpha = _hintGroup.Alpha = _left.Alpha = _beam.Alpha = _flash.Alpha = _ring.Alpha = 0;
        _dots.Transform.LocalScale = Vector3.Zero;
        (_chestBody.Transform.LocalScale, _chestBody.Transform.LocalRotation) = (Vector3.One, Quaternion.Identity);
        _skip.Node.ActiveSelf = false;
    }

    void ShowProgress(int shown)
    {
        _leftAmount.Count = Count - shown - 1;
        for (var i = 0; i < Count; i++)
            _dots.Node.Children[i].Require<Image>().Sprite = Surfaces.Disc(i < shown ? Tones.Green : i == shown ? Tones.Gold : Tones.Navy, 46, 0);
    }

    /// <summary>Bourbon, then the managers, then the rest; the rarest of each first.</summary>
    IReadOnlyList<Node> PlaceSummary()
    {
        var kit = new Kit();
        foreach (var loot in Model.LootData
            .OrderBy(loot => loot.Reward.ID == RewardId.CurrencyBourbon ? 0 : loot.Manager is null ? 2 : 1)
            .ThenByDescending(loot => LootCard.RarityOf(loot).Rank))
        {
            var preview = kit.RewardPreview(loot.Reward, SummaryCell);
            preview.IsGiven = true;
            _summary.With(preview);
            if (loot.IsNew)
                preview.With(kit.NewMark(.7f));
        }
        _summary.Columns = Count == 4 ? 2 : Math.Min(Count, 3);
        _summary.Transform.LocalScale = new(_summary.Columns < 3 ? 1.3f : Count <= 12 ? 1 : .75f);
        // A tap anywhere goes on.
        _summary.Node.GetOrAdd<Group>().BlocksTaps = _purse.Node.GetOrAdd<Group>().BlocksTaps = false;
        _purse.With(kit.Purse(Model.LootData.Where(loot => loot.LootMode != LootMode.Apply).Select(loot => loot.Reward)));
        return _summary.Node.Children;
    }

    protected override void Clear()
    {
        _cards.Clear();
        foreach (var part in new[] { _chestBody, _cardPlace, _dots.Node, _summary.Node, _purse.Node })
            part.DestroyChildren();
    }

    static Group Faded(Node part) => part.Add<Group>();
}
