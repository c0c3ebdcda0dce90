using System.Numerics;

namespace Game;

/// <summary>What lies over the picture: captions, the sign at the end, the way out.</summary>
partial class Film
{
    const float Tilt = 2.5f;

    ModelView _view;
    Image _sky;
    Label _caption;
    KitButton _close;
    Pill _timeLeft;

    /// <summary>Behind the set.</summary>
    public Tones Sky { set => _sky.Sprite = Surfaces.Ground(value); }

    /// <summary>Says something in large letters, until something else is said. The text is the commercial's of that number.</summary>
    public void Say(double second, int number) => At(second, () =>
    {
        _caption.SetText($"ad_{commercial.Name}_{number}");
        _caption.Node.ActiveSelf = true;
        _caption.Transform.KillTweens();
        _caption.ScaleTo(1, .3f).From(new Vector3(.5f)).Ease(Ease.OutBack).Unscaled();
    });

    public void Hush(double second) => At(second, () => _caption.Node.ActiveSelf = false);

    void Build(Kit kit)
    {
        _sky = new Image();
        _view = new ModelView(_set) { Lighting = Lighting.Display, Detail = 1 };
        _caption = kit.Text("", Letters.Title(124, commercial.Dark) with { Wrap = true, LineHeight = 1.02f }).Sized(1180, 330)
            .At(Corner.Top, Corner.Center, 0, -400);
        _caption.Transform.LocalRotation = Rotations.Euler(0, 0, Tilt);
        _caption.Node.ActiveSelf = false;
        Node.Add(
            Full("sky", _sky), Full("film", _view), _caption,
            _timeLeft = kit.Timer().At(Corner.TopLeft, 60, -40),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -18));

        static Node Full(string name, Graphic picture)
        {
            var node = Node.Ui(name).Fill();
            node.Add(picture);
            return node;
        }
    }

    /// <summary>Plans the sign of the business, which ends the commercial.</summary>
    void PlanSign()
    {
        var kit = new Kit();
        var sign = Node.Ui("sign").Sized(1240, 430).At(Corner.Bottom, 0, 110);
        sign.Add(
            kit.Card(290, kit.Text($"ad_{commercial.Name}_slogan", Letters.Value(76, commercial.Dark)).Fill(new(30, 90, 30, 10)).Free())
                .Sized(980, 290).At(Corner.Bottom),
            kit.Ribbon($"ad_{commercial.Name}_name", commercial.Accent, commercial.Dark, 1060, 190).At(Corner.Top));
        sign.ActiveSelf = false;
        Node.Add(sign);
        Hush(Commercial.Sign);
        At(Commercial.Sign, () => sign.ActiveSelf = true);
        At(Commercial.Sign, sign.ScaleTo(1, .4f).From(new Vector3(.3f)).Ease(Ease.OutBack));
    }

    /// <summary>Asks the player whether he really wants to leave.</summary>
    static (Node, Button Stay, Button Leave) Ask(int secondsLeft)
    {
        var kit = new Kit();
        var (stay, leave) = (kit.Button(Art.Look.Green, "ad_stay").Sized(520, 170), kit.Button(Art.Look.Quiet, "ad_leave").Sized(360, 140));
        var question = Node.Ui("question").Fill().With(
            kit.TapArea().Fill(), kit.Surface(Surfaces.Plate(new(Inking.Ink, Inking.Ink), 1)).Fill(),
            kit.Card(520, kit.Column(40, kit.Text("ad_leave_question", Letters.Paragraph(60), secondsLeft).Sized(980, 190), kit.Row(40, leave, stay)))
                .Sized(1100, 520).At(Corner.Center));
        question.Children[1].Require<Image>().Alpha = .6f;
        return (question, stay, leave);
    }
}
