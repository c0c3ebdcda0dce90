using System.Numerics;

namespace Events;

partial class GlobalUpgradeOpenScreen
{
    const float BoxHeight = -620, CardHeight = 150;

    readonly Kit _kit = new();
    Node _cards, _box;
    Badge _left;
    Label _hint;
    ParticleSystem _burst;

    protected override Node Build(Kit kit)
    {
        var box = kit.Stage(new Node("upgrades") { Treasures.UpgradeBox() }, 520, 480, default, 2.6f, 14, -16, 22, Lighting.Display).At(Corner.Center);
        return Node.Ui("upgrades").Fill().With(
            kit.RewardStage(),
            kit.Surface(Surfaces.Beam()).Sized(1150, 1100).At(Corner.Center, Corner.Bottom, 0, BoxHeight - 60),
            kit.Text("upgrade_won", Letters.Title(92, 0x1E4A1A)).Sized(1200, 130).At(Corner.Top, 0, -110),
            _box = Node.Ui("box").Sized(520, 480).At(Corner.Center, 0, BoxHeight).With(box, _left = kit.Badge(size: 96).At(Corner.TopRight, Corner.Center, -70, -60)),
            kit.Effect(_burst = Glints.Burst()).At(Corner.Center, 0, CardHeight),
            _cards = Node.Ui("cards").At(Corner.Center),
            _hint = kit.TapHint(),
            TapArea);
    }

    void Count() => _left.Count = Model.Count - _next;

    /// <summary>The box drops in, and can't wait.</summary>
    Sequence Arrive() => new Sequence()
        .Append(_box.SlideYTo(BoxHeight, .45f).From(BoxHeight + 1500).Ease(Ease.OutBounce))
        .Call(() => Tween.After(0, GoOn).For(this).Unscaled());

    /// <summary>A card flies up, and the one before makes room for it.</summary>
    Sequence Reveal(LevelUpgrade upgrade)
    {
        const float rise = .4f;
        var (before, card) = (_cards.Children.LastOrDefault(), Card(upgrade));
        _cards.Add(card);
        var motion = new Sequence()
            .Insert(0, _box.ScaleTo(new Vector3(1.12f, .86f, 1), .1f).Repeat(2, Loop.BackAndForth))
            .Insert(0, card.SlideYTo(CardHeight, rise).From(BoxHeight).Ease(Ease.OutBackBy(1.2)))
            .Insert(0, card.ScaleTo(1, rise).From(new(.1f)).Ease(Ease.OutCubic))
            .Call(rise * .7f, () =>
            {
                _burst.Emit(24);
                Audio.Play(Effects.Upgrade);
                _hint.SetText("tap_to_continue");
                _hint.Node.ActiveSelf = true;
            });
        return before is null ? motion : motion.Insert(0, before.SlideXTo(-1500, rise).Ease(Ease.InCubic)).Call(rise, before.Destroy);
    }

    Node Card(LevelUpgrade upgrade) => _kit.Surface(Surfaces.Block(Tones.Green, 44)).Sized(760, 860).With(
        (upgrade.Info.Type == LevelUpgradeType.add_visitor ? _kit.Photo(_visitor, 360) : _kit.Icon(IconOf(upgrade.Info.Type), 360)).At(Corner.Top, 0, -70),
        _kit.Text(upgrade.TitleKey, Letters.Outlined(72, Look.Green.Text)).Sized(700, 180).At(Corner.Center, 0, -90),
        _kit.Value((upgrade.TextKey + "_info").Localized(upgrade.TextValues), Letters.OnStage(50)).Sized(660, 220).At(Corner.Bottom, 0, 50)).Node;

    static Sprite IconOf(LevelUpgradeType type) => type switch
    {
        LevelUpgradeType.accel_empoyees => Icon.Speed,
        LevelUpgradeType.mult_all_profit => Icon.DoubleProfit,
        LevelUpgradeType.unlock_road_segment => Icon.Road,
        LevelUpgradeType.buy_station_employee => Icon.Worker,
        LevelUpgradeType.change_st_profit => Icon.Profit,
        LevelUpgradeType.change_st_speed => Icon.Clock,
        _ => Icon.Coin,
    };
}
