using LiveOps;

namespace Offers;

partial class PiggyBankScreen
{
    const float Width = 1010, CardSize = 200, LevelSize = 165;

    readonly Kit _kit = new();
    PiggyBankIcon _bank;
    PiggyMilestoneBar _bar;
    Pill _level, _timer;
    Label _hint;
    RowLayout _package, _levels;
    ScrollView _track;
    Button _pet, _info;
    KitButton _buy;

    protected override Node Build(Kit kit) => kit.Popup("piggy_title", HeaderLook.Teal,
        kit.Column(14,
            kit.Showcase(RarityLook.Rare, Width, 480).With(
                _bank = kit.PiggyBank(640).At(Corner.Center, 0, 44),
                _pet = kit.TapArea().Sized(420, 400),
                _level = kit.Tag("", TagLook.Navy).At(Corner.TopLeft, 28, -28),
                _timer = kit.Timer(isOffer: true).At(Corner.BottomLeft, 28, 28),
                _info = kit.RoundButton(Icon.Info, 90).At(Corner.TopRight, -28, -28)),
            kit.Space(4),
            _bar = kit.PiggyMilestoneBar(Width - 40),
            _hint = kit.Text("", Letters.Caption(44, Letters.Brown)).Sized(Width, 60)),
        _package = kit.Row(26),
        kit.Column(4, kit.SectionHeader("piggy_levels"), Track(kit)),
        _buy = kit.Button(Look.Green, "").Sized(780, 180));

    ScrollView Track(Kit kit)
    {
        _levels = kit.Row(Kit.Gap);
        _levels.Padding = new(24, 0);
        _levels.Node.Add(new SizeFitter());
        return _track = kit.Strip(_levels, Width, LevelSize + 100, new(Kit.WideGap, 0));
    }

    /// <summary>The gems, the next piggy bank and the level's present.</summary>
    void ShowPackage(PiggyStateDetail piggy)
    {
        _package.Node.DestroyChildren();
        Add("new_piggy_gems", _kit.RewardPreview(GemsIn(piggy), CardSize));
        if (piggy.Bundles.FirstOrDefault(bundle => bundle.Level == piggy.Level + 1) is { } next)
        {
            var (card, tap) = (_kit.RewardCard(PiggySkin.Of(next).Icon, $"{next.MaxGems:N0}", RarityLook.Legendary, CardSize), _kit.TapArea().Fill());
            tap.Clicked += () => _tips.ShowTip("piggy_info_grow", card.Rect);
            Add("new_piggy_upgrade", card.With(tap));
        }
        foreach (var present in PiggyBankSale.GetPresents(piggy.Bundle))
            Add("new_piggy_level_reward", _kit.RewardPreview(present, CardSize));
        // Three cards have room at their full size.
        _package.Transform.LocalScale = new(Math.Min(1, 6f / (_package.Node.Children.Count + 1)));

        void Add(string label, Node card)
        {
            if (_package.Node.Children.Count > 0)
                _package.With(_kit.Value("+", Letters.Value(96, Letters.Sand)).Sized(60, 120));
            _package.With(_kit.Column(10, card, _kit.Text(label, Letters.Caption(36, Letters.LightBrown)).Sized(240, 46)));
        }
    }

    /// <summary>Every level with its present: ticked off, marked as the current one, or locked.</summary>
    void ShowLevels(PiggyStateDetail piggy)
    {
        _levels.Node.DestroyChildren();
        foreach (var bundle in piggy.Bundles)
        {
            var isGot = bundle.Level < piggy.Level || IsLastBought(piggy);
            var isCurrent = !isGot && bundle.Level == piggy.Level;
            var card = PiggyBankSale.GetPresents(bundle) is [var present, ..]
                ? _kit.RewardPreview(present, LevelSize).Node
                : _kit.RewardCard(PiggySkin.Of(bundle).Icon, "", size: LevelSize);
            _levels.With(_kit.Column(12, _kit.Tag(LevelText(bundle.Level), isCurrent ? TagLook.Red : TagLook.Navy, 34, 54), card));
            card.Add<Group>().Alpha = isGot ? .5f : 1;
            if (!isCurrent)
                card.Parent!.With(_kit.Icon(isGot ? Icon.Done : Icon.Lock, 64).At(Corner.BottomRight, 12, -4).Free());
        }
        Runtime.Current.Ui.LayOut(Rect);
        _track.Center(_levels.Node.Children[piggy.Bundles.ToList().IndexOf(piggy.Bundle)].Rect);
    }

    /// <summary>What breaking it pays, now or once that is allowed.</summary>
    static Reward GemsIn(PiggyStateDetail piggy) =>
        new Reward(RewardId.CurrencyGem, RewardType.Currency, Math.Max(piggy.Bundle.MinGems, piggy.Payout), RewardSource.PiggyBankIAP).AsBought();

    static string LevelText(int level) => "new_piggy_level_short".Localized(level);
}
