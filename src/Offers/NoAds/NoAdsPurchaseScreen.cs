using System.Numerics;

namespace Offers;

/// <summary>The television is cut to pieces, and they fly apart. It closes by itself.</summary>
sealed partial class NoAdsPurchaseScreen : Window
{
    const float FirstCut = .3f, Shaking = 1.5f, Bursting = 1.1f, Gap = .025f;

    /// <summary>Metres from the camera to the television, and how much larger it is than its model.</summary>
    const float Away = 12, Near = 1.3f;

    public override QueuedEventType Queue { get; } = new(Urgency.Offer);
    public override bool Temporary => true;
    public override bool KeepsScreen => true;

    protected override Tween FadeIn()
    {
        _television.Open(_television.Rect.Size / (BrokenTelevision.Metre * Near), Away);
        var show = new Sequence(this).Unscaled()
            .Join(_dim.FadeTo(Dark, .4f).From(0))
            .Insert(.35, _television.ScaleTo(1, .4f).From(Vector3.Zero).Ease(Ease.OutBack))
            .Interval(.3);
        var (time, gap) = (FirstCut, 0f);
        foreach (var (blade, cut) in _blades.Zip(BrokenTelevision.Cuts))
        {
            Slash(show, blade, cut, time);
            show.Join(Tween.Between(gap, gap += Gap, .1f, Spread, _television));
            time *= .9f;
        }
        show.Append(_television.ShakePosition(new(11, 11, 0), Shaking, 14, 70, fades: false))
            .Join(_television.ScaleTo(1.15f, Shaking).Ease(Ease.InSine))
            .Join(_flash.FadeTo(1, Shaking).From(0).Ease(Ease.InQuart));
        return show.Append(Tween.Between(gap, 5, Bursting, Spread, _television).Ease(Ease.OutCubic))
            .Join(_flash.FadeTo(0, Bursting))
            .Join(_television.FadeTo(0, Bursting).Ease(Ease.InCubic))
            .Join(_silence.ScaleTo(1, .5f).From(Vector3.Zero).Ease(Ease.OutBack))
            .Interval(1.2)
            .Call(CloseByFade);
    }

    protected override Tween FadeOut() => new Sequence(this).Unscaled().Join(_dim.FadeTo(0, .3f)).Join(_silence.ScaleTo(0, .2f).Ease(Ease.InSine));

    /// <summary>The blade slides along a cut, and the television jumps with it.</summary>
    void Slash(Sequence show, Image blade, (Vector2 From, Vector2 To) cut, float time) => show
        .Append(blade.SlideTo(cut.To * Near, time).From(cut.From * Near).Ease(Ease.InQuad))
        .Join(blade.FadeTo(1, time * .5f).From(0))
        .Append(blade.FadeTo(0, .12f))
        .Join(_television.PunchPosition(new(Vector2.Normalize(cut.To - cut.From) * 26, 0), .22f, vibrato: 1));

    /// <summary>Moves the pieces apart: at 0 they make up the television, at 1 they are far away, each turned its own way.</summary>
    void Spread(float spread)
    {
        foreach (var (i, piece) in _pieces.Index())
        {
            var turn = (i % 2 == 0 ? 18 : -18) * spread;
            (piece.Transform.LocalPosition, piece.Transform.LocalRotation) = (BrokenTelevision.Pieces[i].Middle * (1 + spread), Rotations.Euler(turn * 1.4f, turn * 2, turn));
        }
    }
}
