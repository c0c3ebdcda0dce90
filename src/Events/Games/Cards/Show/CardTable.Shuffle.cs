using System.Numerics;
using static System.MathF;

namespace Events;

// How cards are mixed: slowly enough that each can be followed.
partial class CardTable
{
    /// <summary>Cards are being mixed. Taps don't skip this, since the player would lose sight of his card.</summary>
    public bool IsMixing { get; private set; }

    /// <summary>Turns all cards face down, and lets two at a time change places.</summary>
    /// <param name="swaps">The places that are changed, counted from the left. The first card passes in front.</param>
    /// <param name="pace">How many seconds a change takes: about .6 in the first round, and .3 in the last.</param>
    public Task ShuffleAsync(IReadOnlyList<(int, int)> swaps, float pace, CancellationToken token = default)
    {
        Offer();
        Hint("cards_follow");
        _stage.Act(ScarlettMoves.Mix, Mood.Cool);
        var show = new Sequence();
        foreach (var card in Dealt)
            show.Insert(card.Place * .1, card.Turn(open: false)).Insert(0, card.BreatheTo(0)).Insert(0, card.TurnTo(default, .3f));
        var (lying, time) = (Dealt.ToDictionary(card => card.Place), .75);
        foreach (var (one, other) in swaps)
        {
            var (front, back) = (lying[one], lying[other]);
            show.Call(time, () =>
            {
                back.Node.MoveToBack();
                front.Node.MoveToFront();
                _audio.Play(Effects.Card, volume: .7f);
            }).Insert(time, Pass(front, one, other, 1, pace)).Insert(time, Pass(back, other, one, -1, pace));
            (lying[one], lying[other]) = (back, front);
            time += pace * 1.08f;
        }
        foreach (var (place, card) in lying)
            show.Insert(time, card.BreatheTo(1)).Insert(time, card.TurnTo(new(0, 0, TiltAt(place)), .25f));
        IsMixing = true;
        return Play(show.Call(() =>
        {
            IsMixing = false;
            _stage.Act(ScarlettMoves.Watch, Mood.Smirk);
        }), token);
    }

    /// <summary>Moves a card to another's place, in front of that card or behind it.</summary>
    /// <param name="side">1: in front; -1: behind.</param>
    Tween<float> Pass(PlayingCard card, int from, int to, int side, float seconds) => Tween.Between(0, 1, seconds, share =>
    {
        var arc = Sin(share * PI);
        card.Rect.AnchoredPosition = Vector2.Lerp(At(from), At(to), share) - new Vector2(0, side * 95 * arc);
        card.Transform.LocalScale = new(1 + side * .13f * arc);
        card.Place = share < 1 ? from : to;
    }, card).Ease(Ease.InOutSine);
}
