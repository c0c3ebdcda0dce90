namespace Shared;

partial class TutorialFader
{
    const float FadeTime = .5f;

    readonly Group _card = new();
    Node _stage;
    Label _label;
    CarLoadingBar _bar;

    protected override Node Build(Kit kit)
    {
        var card = Node.Ui("title card").Fill().With(
            kit.Sunburst(new(0x7A4BC8, 0x2A1A58)),
            _stage = Node.Ui("stage").Sized(1200, 1000).At(Corner.Center, 0, 240),
            _label = kit.Text("", Letters.Title(104, 0x2A1A58) with { Wrap = true }).Sized(1160, 300).At(Corner.Center, 0, -420),
            _bar = kit.CarLoadingBar().At(Corner.Bottom, 0, 250));
        card.Add(_card);
        return card;
    }

    protected override Tween FadeIn() => _card.FadeTo(1, FadeTime).From(0).Ease(Ease.Linear).Link(Node);

    protected override Tween FadeOut() => _card.FadeTo(0, FadeTime).Ease(Ease.Linear).Link(Node);

    /// <summary>The model turns a little, so that it is seen from several sides.</summary>
    void Show(Node picture)
    {
        var view = new ModelView(picture) { Pitch = 30, FieldOfView = 20 };
        var node = Node.Ui("picture").Fill();
        _stage.Add(node);
        node.Add(view);
        view.Frame(1.2f);
        _ = picture.RotateLocalTo(Rotations.Yaw(10), 4).From(Rotations.Yaw(-10)).Ease(Ease.InOutSine).Link(node);
    }
}
