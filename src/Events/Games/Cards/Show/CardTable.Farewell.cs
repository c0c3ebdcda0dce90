namespace Events;

// What Scarlett says, and the ends of a deck.
partial class CardTable
{
    Tween? _speech;

    /// <summary>Shows what Scarlett says, until she says something else.</summary>
    /// <param name="text">A text key, or the text itself.</param>
    public void Say(string text) => Speak(text, 1.2);

    /// <summary>Shows what Scarlett says for some seconds.</summary>
    public async Task SayAsync(string key, float seconds = 2, CancellationToken token = default)
    {
        if (await Speak(key, seconds).Wait(token))
            Hush();
    }

    Tween Speak(string text, double seconds)
    {
        const double speaking = 1.2;
        Hush();
        _words.SetText(text);
        (_bubble.Node.ActiveSelf, _stage.IsSpeaking) = (true, true);
        _ = _bubble.ScaleTo(1, .28f).From(new System.Numerics.Vector3(.3f)).Ease(Ease.OutBack).Unscaled().Link(Node);
        return _speech = new Sequence().Call(Math.Min(speaking, seconds), () => _stage.IsSpeaking = false).Interval(Math.Max(0, seconds - speaking)).Unscaled().Link(Node);
    }

    /// <summary>The player leaves with the prizes in the bank, and Scarlett waves.</summary>
    public Task LeaveAsync(CancellationToken token = default)
    {
        Offer();
        _stage.Act(ScarlettMoves.Wave, Mood.Smile);
        var show = TakeBack(new(), 0);
        // Leaving early ends the win streak.
        if (_streaks.ActiveSelf)
        {
            _audio.Play(Effects.StreakDown);
            ShowStreak(0, 0);
        }
        foreach (var (number, prize) in _bank.Cards.Index())
            show.Call(.5 + number * .16, () => _audio.Play(Effects.Coin, number))
                .Insert(.5 + number * .16, prize.PunchScale(.25f, .2f, 1));
        // What she says takes two seconds to read.
        return Play(show.Interval(Math.Max(.5, 2 - show.Duration)), token);
    }

    /// <summary>The whole deck is won.</summary>
    public Task CheerAsync(CancellationToken token = default)
    {
        _stage.Act(ScarlettMoves.Offer, Mood.Starry);
        _audio.Play(Effects.Jackpot);
        _confetti.Play();
        return Play(new Sequence().Interval(1.8).Call(() => _stage.Feel(Mood.Smile)), token);
    }

    /// <summary>Closes Scarlett's speech bubble.</summary>
    public void Hush()
    {
        _speech?.Kill();
        (_bubble.Node.ActiveSelf, _stage.IsSpeaking) = (false, false);
    }
}
