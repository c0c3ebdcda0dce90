using R3;

namespace Features;

/// <param name="Tier">0 while it is still to be earned.</param>
/// <param name="IsOwn">The player can show it off, and sees what is missing for the next tier.</param>
public sealed record BadgeCard(Badge Badge, int Tier, bool IsOwn);

/// <summary>What a badge is given for, and how far it has come.</summary>
public sealed class BadgePopup : ModeledWindow<BadgeCard>
{
    readonly Kit _kit = new();
    GameAchievementService _achievements;
    ColumnLayout _room;
    Popup _popup;

    public override string WindowType => Model.IsOwn ? "PlayerAchievementDescScreen" : "EnemyAchievementDescScreen";
    public override bool Temporary => true;

    void Construct(GameAchievementService achievements) => _achievements = achievements;

    protected override Node Build(Kit kit) => _popup = kit.Popup("", HeaderLook.Gold, _room = kit.Column(26)).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.Title.Text = Model.Badge.Name.Localized().InCapitals();
        Show();
    }

    void Show()
    {
        var (badge, tier, isOwn) = Model;
        _room.Holding(_kit.Showcase(RarityLook.Legendary, 1010, 460).With(_kit.Badge(badge, tier, 370, 0x9A6A2A).At(Corner.Center, 0, 4)));
        if (!isOwn)
        {
            _room.With(Purpose(badge.Amounts[tier - 1]));
            return;
        }
        var isComplete = tier == badge.Amounts.Count;
        _room.With(Purpose(badge.Amounts[isComplete ? tier - 1 : tier]), Tiers(badge, tier));
        if (!isComplete)
        {
            var bar = _kit.Bar(Tones.Sky, width: 900, height: 76);
            bar.Set(_achievements.AmountOf(badge), badge.Amounts[tier]);
            _room.With(bar);
        }
        if (tier == 0 || _achievements.Favorites.Contains(badge))
            return;
        var button = _kit.Button(Look.Green, "badge_show").Sized(700, 165);
        button.Clicked += () =>
        {
            _achievements.ShowOff(badge);
            CloseByFade();
        };
        _room.With(button);

        Node Purpose(int amount) => _kit.Text(badge.Purpose, Letters.Paragraph(50), amount).Sized(980, 130);
    }

    /// <summary>All that it can become, with what each tier asks.</summary>
    Node Tiers(Badge badge, int reached) => _kit.Grid(5, 186, 196, [.. badge.Amounts.Select((amount, i) =>
        Node.Ui("tier").With(
            _kit.Badge(badge, i < reached ? i + 1 : 0, 130, 0xC89A5A).At(Corner.Top, 0, -4),
            _kit.Value($"{amount}", Letters.Value(36, i < reached ? Letters.Brown : Letters.Sand)).Sized(180, 44).At(Corner.Bottom)))]);
}
