using System.Numerics;

namespace Game;

partial class MailScreen
{
    Group _whole;
    Image _envelope, _paper;
    Label[] _texts;
    Label _hint;
    Button _tap;

    protected override Node Build(Kit kit)
    {
        var ink = Letters.Paragraph(54, 0x2C3566) with { Align = TextAlign.Left, LineHeight = 1.3f };
        _texts = [kit.Text("", ink).Fill(new(110, 120, 110, 330)), kit.Text("", ink with { Align = TextAlign.Right }).Fill(new(300, 1090, 110, 110))];
        var dim = kit.Dim(.9f);
        _tap = dim.Node.Add<Button>();
        dim.Node.Add(_whole = new());
        return dim.With(
            _envelope = kit.Icon(Surfaces.Envelope, 1000).Sized(1000, 660),
            _paper = kit.Icon(Surfaces.LetterPaper, 1100).Sized(1100, 1400).At(Corner.Center, 0, 60).With(_texts[0], _texts[1]),
            _hint = kit.Text("", Letters.Outlined(64)).Sized(1100, 90).At(Corner.Bottom, 0, 360));
    }

    /// <summary>The wind brings the envelope.</summary>
    Tween Appear()
    {
        _texts[0].SetText(Model.Text);
        _texts[1].SetText(Model.Signature);
        _texts[0].ShownCharacters = _texts[1].ShownCharacters = 0;
        (_paper.Node.ActiveSelf, _hint.Alpha) = (false, 0);
        return new Sequence(this).Unscaled()
            .Join(_whole.FadeTo(1, .3f).From(0))
            .Join(_envelope.SlideTo(Vector2.Zero, .8f).From(new Vector2(-1300, 900)).Ease(Ease.OutCubic))
            .Join(_envelope.TurnTo(new(0, 0, -4), .9f).From(new(0, 0, 70)).Ease(Ease.OutBack));
    }

    void Unfold()
    {
        _paper.Node.ActiveSelf = true;
        new Sequence(this).Unscaled()
            .Join(_envelope.PunchScale(.12f, .3f, 4))
            .Insert(.2, _envelope.SlideYTo(-1700, .6f).Ease(Ease.InBack))
            .Insert(.2, _paper.ScaleTo(1, .7f).From(new Vector3(.7f, 0, 1)).Ease(Ease.OutBack))
            .Insert(.2, _paper.TurnTo(new(0, 0, 1.5f), .7f).From(new(0, 0, -4)));
    }

    protected override Tween FadeOut() => new Sequence(this).Unscaled()
        .Join(_paper.SlideYTo(-900, .35f).Ease(Ease.InBack))
        .Insert(.1, _whole.FadeTo(0, .25f));
}
