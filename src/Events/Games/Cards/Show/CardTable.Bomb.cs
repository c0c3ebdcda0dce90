using System.Numerics;

namespace Events;

// The acts of the bomb.
partial class CardTable
{
    /// <summary>
    /// The bomb goes off: the lamp swings, the felt smokes, and Scarlett blows the smoke away. The bank and the other cards stay, since the player
    /// may use a chance.
    /// </summary>
    public Task ExplodeAsync(int picked, CancellationToken token = default)
    {
        var card = _cards[picked];
        var place = card.Rect.AnchoredPosition;
        (_blast.Rect.AnchoredPosition, _sparks.Rect.AnchoredPosition, _scorch.Rect.AnchoredPosition) = (place, place, place - new Vector2(0, 150));
        _smoke.Transform.Position = card.Transform.Position;
        _smoke.Gravity = CardSmoke.Rising;
        _audio.Play(Effects.Suspense, volume: .6f);
        var show = new Sequence()
            .Insert(0, card.ScaleTo(1.3f, .55f).Ease(Ease.InQuad)).Insert(0, card.ShakeRotation(new(0, 0, 7), .55f, 22))
            .Call(.35, () => _stage.Act(ScarlettMoves.Duck, Mood.Surprised))
            .Call(.55, Bang)
            .Insert(.55, _blast.ScaleTo(1.1f, .16f).FromAtStart(new(.15f)).Ease(Ease.OutBack)).Insert(.71, _blast.ScaleTo(1.2f, .45f))
            .Insert(.95, _blast.FadeTo(0, .25f).FromAtStart(1))
            .Insert(.55, _felt.ShakePosition(new(26, 20, 0), .6f, 18))
            .Insert(.55, Swing())
            .Call(.95, () =>
            {
                _smoke.Emit(14);
                _smoke.Play();
            })
            .Call(1.95, () => _stage.Act(ScarlettMoves.Blow, Mood.Kiss))
            .Call(2.7, () =>
            {
                _smoke.Gravity = CardSmoke.BlownAway;
                _smoke.Stop();
                _audio.Play(Effects.Whoosh);
            })
            .Call(4.1, () => _stage.Feel(Mood.Smirk));
        foreach (var other in Dealt.Where(other => other != card))
        {
            var (rest, side) = (At(other.Place), Math.Sign(other.Place - card.Place));
            show.Insert(.55, other.BreatheTo(0, .05f))
                .Insert(.55, other.SlideTo(rest + new Vector2(side * 50, 190), .22f).Ease(Ease.OutQuad)).Insert(.77, other.SlideTo(rest, .5f).Ease(Ease.OutBounce))
                .Insert(.55, other.TurnTo(new(0, 0, side * -22), .22f).Ease(Ease.OutQuad)).Insert(.77, other.TurnTo(new(0, 0, TiltAt(other.Place)), .4f).Ease(Ease.OutBack))
                .Insert(1.6, other.BreatheTo(1, .6f));
        }
        return Play(show, token);

        void Bang()
        {
            (card.Node.ActiveSelf, _blast.Node.ActiveSelf, _blast.Alpha, _scorch.Alpha) = (false, true, 1, 1);
            _sparks.Emit(40);
            _audio.Play(Effects.Boom);
        }
    }

    /// <summary>The deck is lost: the prizes in the bank go up in smoke, and Scarlett takes the cards back.</summary>
    public Task LoseAsync(CancellationToken token = default)
    {
        Offer();
        _smoke.Gravity = CardSmoke.Rising;
        var show = new Sequence().Call(0, () => _audio.Play(Effects.StreakDown)).Insert(0, _scorch.FadeTo(0, .6f));
        foreach (var (number, prize) in _bank.Cards.Index())
            show.Call(.1 + number * .2, () => _smoke.Drop(prize.Transform.Position, 5))
                .Insert(number * .2, prize.ShakeRotation(new(0, 0, 9), .3f, 20))
                .Insert(.15 + number * .2, prize.Require<Group>().FadeTo(0, .3f)).Insert(.15 + number * .2, prize.ScaleTo(.4f, .3f).Ease(Ease.InQuad));
        return Play(TakeBack(show.Interval(.3), .3).Call(() => ShowBank([])), token);
    }

    /// <summary>Lets the lamp swing out.</summary>
    Sequence Swing()
    {
        var swing = new Sequence();
        foreach (var (angle, seconds) in new[] { (9f, .3f), (-8, .55f), (6, .55f), (-4, .5f), (2, .45f), (0, .35f) })
            swing.Append(_stage.Lamp.TurnTo(new(0, 0, angle), seconds).Ease(Ease.InOutSine));
        return swing;
    }
}
