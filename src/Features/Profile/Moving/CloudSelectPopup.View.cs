namespace Features;

partial class CloudSelectPopup
{
    Popup _popup;
    GameCard _here, _there;

    protected override Node Build(Kit kit) => _popup = kit.PicturePopup("two_games_title", HeaderLook.Teal, kit.Truck(3),
        kit.Text("two_games_line", Letters.Outlined(44, HeaderLook.Teal.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 170),
        kit.Row(24, _here = new(kit, "two_games_here"), _there = new(kit, "two_games_there")),
        kit.Text("two_games_gifts", Letters.Paragraph(38, Letters.LightBrown)).Sized(1000, 100));

    /// <summary>One of the games, with the button that lets it go on.</summary>
    sealed class GameCard
    {
        readonly Stat _level, _money, _gems;
        readonly Label _played;
        readonly Node _node;

        public GameCard(Kit kit, string title) => _node = kit.Column(14,
            kit.Text(title, Letters.Outlined(46, HeaderLook.Teal.Dark)),
            _played = kit.Value("", Letters.Paragraph(38, Letters.LightBrown)),
            _level = kit.Stat(Art.Icon.Star, "two_games_level"),
            _money = kit.Stat(Art.Icon.Money, "two_games_money"),
            _gems = kit.Stat(Art.Icon.Gem, "two_games_gems"),
            Chosen = kit.Button(Look.Green, "two_games_choose").Sized(470, 150)).Sized(488, 820);

        public KitButton Chosen { get; }

        public void Show(GameSummary game)
        {
            _played.Text = game.Played.MomentText(Runtime.Current.Clock.Now);
            (_level.Value, _money.Value, _gems.Value) = ($"{game.Level + 1}", $"${game.Money.ToPrettyString()}", $"{game.Gems:N0}");
        }

        public static implicit operator Node(GameCard card) => card._node;
    }
}
