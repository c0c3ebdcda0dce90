using System.Numerics;

namespace Events;

// The act of the shield.
partial class CardTable
{
    /// <summary>The shield removes the bomb, and breaks. The other cards stay, and the player picks again.</summary>
    /// <param name="left">How many shields are left.</param>
    public Task DefuseAsync(int picked, int left = 0, CancellationToken token = default)
    {
        var card = _cards[picked];
        var (leftHalf, rightHalf) = (_shield.Children[0], _shield.Children[1]);
        foreach (var half in _shield.Children)
            (half.Require<Image>().Alpha, half.Transform.LocalPosition, half.Transform.LocalRotation) = (1, default, Quaternion.Identity);
        _stage.Feel(Mood.Surprised);
        return Play(new Sequence()
            .Insert(0, card.ShakeRotation(new(0, 0, 5), 1.2f, 18))
            .Call(.2, () =>
            {
                ShowShield(left);
                (_shield.ActiveSelf, _shield.Transform.Position) = (true, Shield.Transform.Position);
                _audio.Play(Effects.Whoosh);
            })
            .Insert(.2, _shield.SlideTo(card.Rect.AnchoredPosition, .4f).Ease(Ease.InOutSine)).Insert(.2, _shield.ScaleTo(1.15f, .45f).FromAtStart(new(.25f)).Ease(Ease.OutBack))
            .Insert(.7, _shield.ShakePosition(new(16, 16, 0), .5f, 20))
            .Call(1.2, () =>
            {
                _sparks.Node.Rect.AnchoredPosition = card.Rect.AnchoredPosition;
                _sparks.Emit(24);
                _audio.Play(Effects.RockBreaks);
            })
            .Insert(1.2, card.ScaleTo(0, .25f).Ease(Ease.InBack)).Call(1.45, () => card.Node.ActiveSelf = false)
            .Insert(1.2, Part(leftHalf, -1)).Insert(1.2, Part(rightHalf, 1))
            .Call(1.95, () => _shield.ActiveSelf = false)
            .Call(() => PointAt(card, Mood.Grumpy)).Interval(.6).Call(() =>
            {
                _stage.Gaze = 0;
                _stage.Feel(Mood.Smirk);
            }), token);

        static Sequence Part(Node half, int side) => new Sequence()
            .Insert(0, half.SlideTo(new(side * 150, -60), .5f).Ease(Ease.OutCubic)).Insert(0, half.TurnTo(new(0, 0, side * -28), .5f).Ease(Ease.OutCubic))
            .Insert(.3, half.Require<Image>().FadeTo(0, .35f));
    }
}
