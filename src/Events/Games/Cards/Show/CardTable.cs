using R3;

namespace Events;

/// <summary>
/// The card table, and the show that acts out what the game has decided. Each act can be skipped to its end, or cancelled with its token; after that,
/// <see cref="Clear"/> empties the table.
/// </summary>
sealed partial class CardTable : Component
{
    /// <summary>The distance between the middles of two cards.</summary>
    const float Step = 412;

    /// <summary>The place of Scarlett's hand, from the middle of the cards.</summary>
    static readonly System.Numerics.Vector2 Hand = new(-130, 400);

    readonly Acts _acts = new();
    MAudio _audio;
    int _dealt;

    void Construct(MAudio audio) => _audio = audio;

    /// <summary>Whether no deck is being played. Then the bank is hidden, and the buttons for other things are shown.</summary>
    public bool IsResting
    {
        get;
        set
        {
            (field, Rounds.Node.ActiveSelf) = (value, !value);
            _bank.Node.ActiveSelf = HasBank;
            (Quests.Node.ActiveSelf, Shop.Node.ActiveSelf, Tokens.Node.ActiveSelf) = (value, value, value);
        }
    }

    /// <summary>The number of the deck that is played, or comes next.</summary>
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

    /// <summary>The bank comes with the first prize.</summary>
    bool HasBank => !IsResting && _bank.Cards.Any();

    /// <summary>Whether a dialogue hides Scarlett and the table, and shows only the room.</summary>
    public bool IsTalking { set => (_stage.IsEmpty, _whole.ActiveSelf) = (value, !value); }

    IEnumerable<PlayingCard> Dealt => _cards.Take(_dealt).Where(card => card.Node.ActiveSelf);

    public void Remove(int place) => _cards[place].Node.ActiveSelf = false;

    /// <summary>Ends the act that is playing.</summary>
    public void Skip() => _acts.Skip();

    /// <summary>Removes all cards, effects and words.</summary>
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

    /// <summary>Shows these buttons, and hides all others.</summary>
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
        // New buttons may be where others were, and a double tap mustn't press them.
        Runtime.Current.Pointers.LetRest();
    }

    public void ShowBank(IEnumerable<CardPrize> prizes)
    {
        _bank.Show(prizes);
        _bank.Node.ActiveSelf = HasBank;
    }

    /// <param name="percent">How much the streak adds to the prizes. At 0, no streak is shown.</param>
    public void ShowStreak(int wins, int percent)
    {
        _streaks.ActiveSelf = percent > 0;
        _streak.Text = $"{wins}";
        _streakGain.SetText("cards_streak", percent);
    }

    /// <summary>Shows a longer win streak, with a sound.</summary>
    public Task RaiseStreakAsync(int wins, int percent, CancellationToken token = default)
    {
        ShowStreak(wins, percent);
        if (percent == 0)
            return Task.CompletedTask;
        _audio.Play(Effects.StreakUp);
        return Play(new Sequence().Insert(0, _streaks.PunchScale(.35f, .6f, 2)), token);
    }

    /// <param name="count">How many shields the player has.</param>
    public void ShowShield(int count)
    {
        Shield.Text = count switch { 0 => "", 1 => "cards_shield_on".Localized(), _ => $"x{count}" };
        Shield.Node.Require<Image>().Sprite = Surfaces.Disc(count > 0 ? new(0x8FD8FF, 0x2478E8) : Tones.Locked, 136);
        Shield.Picture.Alpha = count > 0 ? 1 : .55f;
    }

    /// <summary>Waits until the player taps a card, and returns its place as it was dealt.</summary>
    public async Task<int> PickAsync(CancellationToken token = default)
    {
        Offer();
        Hint("cards_pick");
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
