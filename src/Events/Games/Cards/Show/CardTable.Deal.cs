using System.Numerics;

namespace Events;

// How cards get onto the table, and back.
partial class CardTable
{
    /// <summary>The lamp goes on over an empty table, and Scarlett looks up.</summary>
    public Task OpenAsync(CancellationToken token = default)
    {
        Clear();
        _stage.Night.Alpha = .96f;
        _stage.Act(ScarlettMoves.LookUp, Mood.Calm);
        return Play(new Sequence()
            .Call(.3, () => _audio.Play(Effects.Switch))
            .Insert(.3, _stage.Night.FadeTo(.4f, .05f)).Insert(.4, _stage.Night.FadeTo(.9f, .08f)).Insert(.55, _stage.Night.FadeTo(0, .3f))
            .Call(1.3, () => _stage.Feel(Mood.Smirk))
            .Interval(.4), token);
    }

    /// <summary>Scarlett throws the cards onto the table, where they turn over one by one.</summary>
    public Task DealAsync(IReadOnlyList<CardPrize> prizes, CancellationToken token = default)
    {
        Clear();
        _dealt = prizes.Count;
        _stage.Act(ScarlettMoves.Deal, Mood.Cool);
        var show = new Sequence();
        foreach (var (number, prize) in prizes.Index())
        {
            var card = _cards[number];
            (card.Prize, card.Place) = (prize, number);
            var (thrown, turned) = (.24 + number * .3, 1.35 + number * .26);
            show.Call(thrown, () => Throw(card))
                .Insert(thrown, card.SlideTo(At(number), .45f).FromAtStart(Hand).Ease(Ease.OutCubic))
                .Insert(thrown, card.ScaleTo(1, .45f).FromAtStart(new(.2f)).Ease(Ease.OutBackBy(1.2)))
                .Insert(thrown, card.TurnTo(new(0, 0, TiltAt(number)), .45f).FromAtStart(new(0, 0, -210)).Ease(Ease.OutCubic))
                .Call(turned, () => _audio.Play(Effects.Card, number))
                .Insert(turned, card.Turn(open: true))
                .Insert(turned + .3, card.BreatheTo(1, .8f));
            if (prize.IsBomb)
                show.Call(turned + .25, () => PointAt(card, Mood.Smirk))
                    .Insert(turned + .3, card.ScaleTo(1.1f, .14f).Ease(Ease.OutQuad)).Insert(turned + .46, card.ScaleTo(1, .3f).Ease(Ease.OutBack));
        }
        return Play(show, token);

        void Throw(PlayingCard card)
        {
            card.Node.ActiveSelf = true;
            _audio.Play(Effects.Whoosh, volume: .5f);
        }
    }

    /// <summary>Scarlett takes all cards back.</summary>
    public Task CollectAsync(CancellationToken token = default)
    {
        Offer();
        Hush();
        return Play(TakeBack(new(), 0), token);
    }

    /// <summary>Adds the flight of all cards back into Scarlett's hand.</summary>
    Sequence TakeBack(Sequence show, double at)
    {
        foreach (var card in Dealt)
        {
            var time = at + card.Place * .08;
            show.Insert(time, card.BreatheTo(0, .1f)).Insert(time, card.SlideTo(Hand, .4f).Ease(Ease.InCubic)).Insert(time, card.ScaleTo(.15f, .4f).Ease(Ease.InCubic))
                .Insert(time, card.TurnTo(new(0, 0, 120), .4f).Ease(Ease.InCubic)).Call(time + .4, () => card.Node.ActiveSelf = false);
        }
        return show;
    }

    void PointAt(PlayingCard card, Emotion mood)
    {
        _stage.Gaze = card.Place - (_dealt - 1) / 2f;
        _stage.Feel(mood);
    }

    /// <summary>The place of a card. The outer ones are a little higher, as in a hand.</summary>
    Vector2 At(int place) => new(FromMiddle(place) * Step, Math.Abs(FromMiddle(place)) * 24);

    float TiltAt(int place) => FromMiddle(place) * -4;

    float FromMiddle(int place) => place - (_dealt - 1) / 2f;
}
