using System.Numerics;
using static System.MathF;

namespace Events;

// A card is picked, and its prize goes into the bank.
partial class CardTable
{
    /// <summary>The picked card rises, waits for a moment, and turns over.</summary>
    public Task RevealAsync(int picked, CancellationToken token = default)
    {
        var card = _cards[picked];
        card.Node.MoveToFront();
        _hint.Node.ActiveSelf = false;
        PointAt(card, Mood.Smirk);
        _audio.Play(Effects.Tap);
        return Play(new Sequence()
            .Insert(0, card.BreatheTo(0, .15f)).Insert(0, card.TurnTo(default, .25f)).Insert(0, card.ScaleTo(1.12f, .3f).Ease(Ease.OutBack))
            .Insert(0, card.SlideYTo(At(card.Place).Y + 50, .3f).Ease(Ease.OutBack))
            .Insert(0, card.Glow.FadeTo(1, .3f))
            .Call(.7, () => _audio.Play(Effects.Card))
            .Insert(.7, card.Turn(open: true, .4f))
            .Insert(.9, card.Glow.FadeTo(0, .3f))
            .Interval(.15), token);
    }

    /// <summary>The other cards turn over, the prize flies into the bank, and the table is cleared.</summary>
    /// <param name="total">The total of this prize in the bank.</param>
    /// <param name="rounds">How many rounds are won now.</param>
    public Task BankAsync(int picked, CardPrize total, int rounds, CancellationToken token = default)
    {
        var card = _cards[picked];
        var (isFirst, height) = (!_bank.Node.ActiveSelf, _bank.Rect.AnchoredPosition.Y);
        _bank.Node.ActiveSelf = true;
        var place = _bank.PlaceFor(total);
        _stage.Act(ScarlettMoves.Offer, Mood.Smile);
        _stage.Gaze = 0;
        _audio.Play(Effects.Find);
        var show = new Sequence();
        if (isFirst)
            show.Insert(0, _bank.SlideYTo(height, .5f).From(-Bank.Height).Ease(Ease.OutCubic));
        foreach (var other in Dealt.Where(other => other != card))
            show.Insert(.1 + other.Place * .08, other.Turn(open: true));
        show.Call(.75, () =>
            {
                (_flying.Sprite, _flying.Node.ActiveSelf) = (card.Prize.Picture, true);
                _audio.Play(Effects.Whoosh, volume: .6f);
            })
            .Insert(.75, Tween.Between(0, 1, .55f, share => Fly(card, place, share), _flying).Ease(Ease.InOutSine))
            .Call(1.3, () =>
            {
                _flying.Node.ActiveSelf = false;
                _bank.Land(total, card.Prize.Text);
                _audio.Play(Effects.Coin);
            })
            .Insert(1.3, Rounds.Advance(rounds));
        return Play(TakeBack(show, 1.25), token);
    }

    /// <summary>Moves the prize along an arc from the card to the bank, while it gets smaller.</summary>
    void Fly(PlayingCard card, RewardCard place, float share)
    {
        var (from, to) = (card.Transform.Position, place.Rect.ToWorld(new(place.Rect.Center, 0)));
        _flying.Transform.Position = Vector3.Lerp(from, to, share) + new Vector3(0, Sin(share * PI) * 190, 0) * _whole.Rect.LocalScale.Y;
        _flying.Transform.LocalScale = new(float.Lerp(1.12f, .47f, share));
    }
}
