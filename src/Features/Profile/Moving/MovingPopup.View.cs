using LiveOps;

namespace Features;

partial class MovingPopup
{
    const float Width = 1000;

    Label _label, _name, _kept;
    KitButton _pack, _find, _moveIn, _stay, _spareKey, _leave;
    TextInput _code;
    AvatarView _face;
    Node _asking, _answer, _whence;

    /// <summary>Parts that only concern a player who has a game here.</summary>
    readonly List<Node> _ofThisGame = [];

    protected override Node Build(Kit kit) => kit.PicturePopup("moving_title", HeaderLook.Teal, kit.Truck(3),
        kit.Text("moving_line", Letters.Outlined(44, HeaderLook.Teal.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 120),
        Own(kit.Column(44, kit.SectionHeader("moving_there"),
            kit.Card(169, _label = kit.Value("•••••-•••••-•••••", Letters.Value(60)).Grow(), _pack = kit.Button(Look.Green, "moving_pack").Sized(270, 120)),
            kit.Text("moving_there_line", Letters.Paragraph(40, Letters.LightBrown)).Sized(Width, 100))),
        kit.SectionHeader("moving_here"),
        _whence = kit.Text("moving_whence", Letters.Paragraph(40, Letters.LightBrown)).Sized(Width, 100),
        Node.Ui("here").Sized(Width, 330).With(
            _asking = kit.Column(26,
                _code = kit.TextField(maxLength: 24, width: Width),
                _find = kit.Button(Look.Green, "moving_find").Sized(700, 165)).Fill(),
            _answer = kit.Row(30,
                _face = kit.Avatar(250),
                kit.Column(16,
                    _name = kit.Value("", Letters.Value(56)),
                    kit.Text("moving_ask", Letters.Paragraph(40, Letters.LightBrown)).Sized(690, 96),
                    kit.Row(20, _stay = kit.Button(Look.Blue, "moving_stay").Sized(330, 130), _moveIn = kit.Button(Look.Green, "moving_in").Sized(330, 130))).Grow()).Fill()),
        Own(kit.Column(20,
            Row(kit, kit.Text("moving_spare", Letters.Paragraph(40, Letters.LightBrown)), _spareKey = kit.Button(Look.Blue, "spare_key_title")),
            Row(kit, _kept = kit.Value("", Letters.Paragraph(40, Letters.LightBrown)), _leave = kit.Button(Look.Blue, "moving_out")))));

    Node Own(Node part)
    {
        _ofThisGame.Add(part);
        return part;
    }

    static Node Row(Kit kit, Label text, KitButton button) => kit.Card(130, text.Grow(), button.Sized(290, 96));

    /// <summary>Shows only what concerns a player who has a game elsewhere, and none here.</summary>
    internal void ExpectTruck()
    {
        foreach (var part in _ofThisGame)
            part.ActiveSelf = false;
        _whence.ActiveSelf = _code.IsFocused = true;
    }

    /// <summary>Whose game it is, and what becomes of this one.</summary>
    internal void Offer(RestorableUserDto? game)
    {
        _found = game;
        (_asking.ActiveSelf, _answer.ActiveSelf) = (game is null, game is not null);
        if (game is null)
            return;
        var player = PublicProfile.From(game.PublicProfile);
        _face.Show(player);
        _name.Text = "moving_game".Localized(game.Nick, player._lvl + 1);
    }
}
