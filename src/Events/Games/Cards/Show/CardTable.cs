using R3;

namespace Events;

/// <summary>
/// The card table, and the show that acts out what has been decided elsewhere. Every step can be skipped to its end, or called off
/// with its token; <see cref="Clear"/> leaves an empty table after that.
/// </summary>
sealed partial class CardTable : Component
{
    /// <summary>Between the middles of two cards.</summary>
    const float Step = 412;

    /// <summary>Scarlett's hand, from the middle of the cards.</summary>
    static readonly System.Numerics.Vector2 Hand = new(-130, 400);

    readonly Acts _acts = new();
    MAudio _audio;
    int _dealt;

    void Construct(MAudio audio) => _audio = audio;

    /// <summary>Between two decks, there is time for other things, and nothing in the bank.</summary>
    public bool IsResting
    {
        get;
        set
        {
            (field, Rounds.Node.ActiveSelf, _bank.Node.ActiveSelf) = (value, !value, !value);
            (_aside.Node.ActiveSelf, Tokens.Node.ActiveSelf) = (value, value);
        }
    }

    /// <summary>Of the deck that is played, or comes next. It bounces when the last one is won.</summary>
    public int Number
    {
        get;
        set
        {
            if (field > 0 && value > field)
                _number.PunchScale(.35f, .6f, 4).Unscaled();
            field = value;
            _number.Text = "cards_menu".Localized(value);
        }
    }

    /// <summary>Somebody talks to her, and nothing else is seen but the room.</summary>
    public bool IsTalking { set => (_stage.IsEmpty, _whole.ActiveSelf) = (value, !value); }

    IEnumerable<PlayingCard> Dealt => _cards.Take(_dealt).Where(card => card.Node.ActiveSelf);

    public void Remove(int place) => _cards[place].Node.ActiveSelf = false;

    /// <summary>Ends the step that is being shown at once.</summary>
    public void Skip() => _acts.Skip();

    /// <summary>Nothing lies on the table, and nobody speaks.</summary>
    public void Clear()
    {
        Skip();
        _dealt = 0;
        foreach (var card in _cards)
        {
            card.Node.MoveToFront();
            Reset(card);
        }
        _smoke.Stop(clear: true);
        (_blast.Node.ActiveSelf, _shield.ActiveSelf, _stage.Night.Alpha, _stage.Gaze) = (false, false, 0, 0);
        (_scorch.Alpha, _flying.Node.ActiveSelf) = (0, false);
        _stage.Lamp.Transform.LocalRotation = System.Numerics.Quaternion.Identity;
        _stage.Act(ScarlettMoves.Watch, Mood.Smirk);
        Hush();
        _wares.DestroyChildren();
        PutAway();
        Offer();
        _hint.Node.ActiveSelf = false;
    }

    /// <summary>What the player may do next; all other buttons are gone.</summary>
    public void Offer(params ReadOnlySpan<KitButton> buttons)
    {
        foreach (var button in new[] { Start, Go, Leave, Stay, Sure, Refuse })
        {
            var (isOffered, wasOffered) = (buttons.Contains(button), button.Node.ActiveSelf);
            button.Node.ActiveSelf = isOffered;
            if (isOffered && !wasOffered)
                button.ScaleTo(1, .3f).From(new System.Numerics.Vector3(.4f)).Ease(Ease.OutBack).Unscaled().Link(button);
        }
        PlaceButtons();
        if (buttons.Length == 0)
            return;
        _hint.Node.ActiveSelf = false;
        // Some lie where others were: whoever taps twice doesn't leave.
        Runtime.Current.Pointers.LetRest();
    }

    public void ShowBank(IEnumerable<CardPrize> prizes) => _bank.Show(prizes);

    /// <summary>Where it lies in the bank. What isn't there comes out of it all the same.</summary>
    public Node PlaceOf(CardPrize prize) => _bank.PlaceOf(prize.Picture) ?? _bank.Node;

    /// <param name="percent">What it adds to the prizes. With nothing, there is no streak to be seen.</param>
    public void ShowStreak(int wins, int percent)
    {
        _streaks.ActiveSelf = percent > 0;
        _streak.Text = $"{wins}";
        _streakGain.SetText("cards_streak", percent);
    }

    /// <summary>One more, to be seen and heard.</summary>
    public Task RaiseStreakAsync(int wins, int percent, CancellationToken token = default)
    {
        ShowStreak(wins, percent);
        if (percent == 0)
            return Task.CompletedTask;
        _audio.Play(Effects.StreakUp);
        return Play(new Sequence().Insert(0, _streaks.PunchScale(.35f, .6f, 2)), token);
    }

    /// <param name="count">One at a time is used up.</param>
    public void ShowShield(int count)
    {
        Shield.Text = count switch { 0 => "", 1 => "cards_shield_on".Localized(), _ => $"x{count}" };
        Shield.Node.Require<Image>().Sprite = Surfaces.Disc(count > 0 ? new(0x8FD8FF, 0x2478E8) : Tones.Locked, 136);
        Shield.Picture.Alpha = count > 0 ? 1 : .55f;
    }

    /// <summary>Lets the player tap a card. Answers which one it is, as they were dealt.</summary>
    public async Task<int> PickAsync(CancellationToken token = default)
    {
        LetPick(true);
        try
        {
            return await Dealt.Select(card => card.Tap.Clicks.Select(_ => Array.IndexOf(_cards, card))).Merge().FirstAsync(token);
        }
        finally
        {
            LetPick(false);
        }

        void LetPick(bool may)
        {
            foreach (var card in _cards)
                card.Tap.Interactable = may;
        }
    }

    protected override void OnCreate()
    {
        Rounds.Show(5, 0);
        ShowStreak(0, 0);
        ShowShield(0);
        IsResting = false;
        Clear();
    }

    void Hint(string key)
    {
        _hint.SetText(key);
        _hint.Node.ActiveSelf = true;
        _hint.FadeTo(1, .25f).From(0).Unscaled().Link(_hint.Node);
    }

    static void Reset(PlayingCard card)
    {
        card.Transform.KillTweens();
        (card.Node.ActiveSelf, card.IsOpen, card.Breath, card.Glow.Alpha) = (false, false, 0, 0);
        card.Transform.LocalScale = new(1);
    }

    protected override void OnDestroy() => _acts.Dispose();

    Task Play(Sequence motion, CancellationToken token) => _acts.Play(motion, token);
}
