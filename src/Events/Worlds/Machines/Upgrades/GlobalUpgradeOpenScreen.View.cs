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

    /// <summary>The box drops in, and the first card comes at once.</summary>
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
        return before is null ? motion : motion.Insert(0, before.SlideXTo(-Rect.Width / 2 - 840, rise).Ease(Ease.InCubic)).Call(rise, before.Destroy);
    }

    /// <summary>The thing stands out of its card, and what it would have cost is crossed out.</summary>
    Node Card(LevelUpgrade upgrade)
    {
        var price = _kit.Tag(_level.Money.Write(upgrade.Cost), TagLook.Red, 60, 100, width: 250).At(Corner.TopRight, Corner.Center, -70, -70);
        price.With(_kit.Surface(Surfaces.Plate(Tones.Cream, 6)).Fill(new(20, 47)).Free());
        price.Transform.LocalRotation = Rotations.Euler(0, 0, -9);
        return _kit.Surface(Surfaces.Block(UpgradeLooks.LightOf(upgrade), 44)).Sized(800, 880).With(
            _kit.Icon(Surfaces.Halo(0xFFFFFF)).Sized(760, 640).At(Corner.Top, 0, 40),
            _kit.Ware(upgrade, _pictures, _level.Workers, 600).At(Corner.Top, 0, 90),
            _kit.Text(upgrade.TitleKey, Letters.Title(80, Inking.Ink)).Sized(740, 110).At(Corner.Bottom, 0, 210),
            _kit.Value((upgrade.TextKey + "_info").Localized(upgrade.TextValues), Letters.Outlined(52, Inking.Ink) with { Wrap = true }).Sized(720, 170).At(Corner.Bottom, 0, 34),
            price).Node;
    }
}
