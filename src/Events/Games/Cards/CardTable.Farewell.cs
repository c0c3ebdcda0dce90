namespace Events;

// What she says, and how it ends.
partial class CardTable
{
    Tween? _speech;

    /// <summary>Scarlett says something. What she said before is forgotten.</summary>
    public async Task SayAsync(string key, float seconds = 2, CancellationToken token = default)
    {
        Hush();
        _words.SetText(key);
        (_bubble.Node.ActiveSelf, _stage.IsSpeaking) = (true, true);
        _ = _bubble.ScaleTo(1, .28f).From(new System.Numerics.Vector3(.3f)).Ease(Ease.OutBack).Unscaled().Link(Node);
        var speech = _speech = new Sequence().Call(Math.Min(1.2, seconds), () => _stage.IsSpeaking = false).Interval(Math.Max(0, seconds - 1.2)).Unscaled().Link(Node);
        if (await speech.Wait(token))
            Hush();
    }

    /// <summary>The player takes his bank and goes. She waves.</summary>
    public Task LeaveAsync(CancellationToken token = default)
    {
        Offer();
        _stage.Act(ScarlettMoves.Wave, Mood.Smile);
        var show = TakeBack(new(), 0);
        foreach (var (number, prize) in _bank.Cards.Index())
            show.Call(.5 + number * .16, () => _audio.Play(Effects.Coin, number))
                .Insert(.5 + number * .16, prize.PunchScale(.25f, .2f, 1)).Insert(.7 + number * .16, prize.SlideYTo(-900, .45f).Ease(Ease.InBack));
        return Play(show.Interval(.5).Call(() => _bank.Show([])), token);
    }

    /// <summary>The whole deck is won.</summary>
    public Task CheerAsync(CancellationToken token = default)
    {
        _stage.Act(ScarlettMoves.Offer, Mood.Starry);
        _audio.Play(Effects.Jackpot);
        _confetti.Play();
        return Play(new Sequence().Interval(1.8).Call(() => _stage.Feel(Mood.Smile)), token);
    }

    void Hush()
    {
        _speech?.Kill();
        (_bubble.Node.ActiveSelf, _stage.IsSpeaking) = (false, false);
    }
}
