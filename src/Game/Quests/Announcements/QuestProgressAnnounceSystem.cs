using System.Numerics;
using R3;

namespace Game;

/// <summary>Tells of progress in the quests of events: cards slide in at the side, move their bars, and leave again.</summary>
public sealed class QuestProgressAnnounceSystem(MUI ui, Linker level) : IDisposable
{
    const float Spacing = 18, RescaleTime = .25f, MoveTime = .4f;

    /// <summary>From top to bottom; a place that has become free is taken first.</summary>
    readonly List<QuestProgressView?> _slots = [];
    readonly Dictionary<Quest, QuestProgressView> _cards = [];
    readonly Node _stack = Node.Ui("quest progress").Sized(QuestProgressView.Width, 0);
    bool _isListOpen;

    /// <summary>
    /// Where the stack of cards begins, from the upper left corner of the screen. It makes room for the list of upgrades. In a window that lies,
    /// it stands beside the main buttons and below the balances, where hardly a page has anything to read or tap.
    /// </summary>
    Vector2 Place => (Lying.IsNow, _isListOpen) switch
    {
        (false, false) => new(0, -430),
        (false, true) => new(0, -40),
        // In a narrow one, the bar of an event's pass is there, too.
        (true, false) => new(170, Lying.Folds ? -215 : -445),
        (true, true) => new(170, -560),
    };

    public void OnAwake()
    {
        ui.Overlay.Add(_stack);
        Fit();
        Runtime.Current.Screen.SizeChanged += Fit;
        level.Own(ui.WindowOpened.Subscribe(window => Move(window, isOpen: true)));
        level.Own(ui.WindowClosing.Subscribe(window => Move(window, isOpen: false)));
    }

    /// <summary>
    /// A quest has one card at a time, and none while the last one leaves. In front of a page or a popup, it comes with each tenth of the quest: if it came
    /// with each of 150 customers, it would hide buttons and rewards for minutes. It never comes in front of people who talk.
    /// </summary>
    /// <param name="oldProgress">What it had gained before.</param>
    public void AddElement(Quest quest, double oldProgress)
    {
        if (!quest.CanNotifyProgress || quest.GainedAmount <= 0 || ui.IsRoadLeft && (TenthOf(oldProgress) == TenthOf(quest.GainedAmount) || IsListed(quest)))
            return;
        if (ui.Open<PlayerDialogueScreen>() is { } talk)
        {
            // No more progress would tell the player that it is done.
            if (quest.IsReady)
                TellAfter(talk).Detach();
            return;
        }
        if (_cards.TryGetValue(quest, out var shown))
        {
            shown.OnProgress();
            return;
        }

        var card = _cards[quest] = QuestProgressView.Create(new(), quest, oldProgress);
        card.Leaving += () =>
        {
            _slots[_slots.IndexOf(card)] = null;
            Restack();
        };
        card.Left += () => _cards.Remove(quest);
        if (_slots.IndexOf(null) is var free and >= 0)
            _slots[free] = card;
        else
            _slots.Add(card);
        _stack.Add(card);
        Restack();

        async Task TellAfter(Window talk)
        {
            await talk.WaitClosed(level.Token);
            AddElement(quest, oldProgress);
        }

        double TenthOf(double progress) => Math.Floor(10 * progress / quest.RequiredAmount);
    }

    /// <summary>The player is looking at the quest in a list, whose title the card would hide.</summary>
    bool IsListed(Quest quest) => ui.OpenedWindows[^1].Node.All<QuestList>(includeInactive: false).Any(list => list.Lists(quest));

    public void Dispose() => Runtime.Current.Screen.SizeChanged -= Fit;

    void Restack()
    {
        foreach (var (row, card) in _slots.OfType<QuestProgressView>().Index())
        {
            card.Transform.KillTweens();
            card.SlideYTo(-row * (QuestProgressView.Height + Spacing), RescaleTime).Ease(Ease.InOutSine);
        }
    }

    void Fit()
    {
        _stack.Transform.KillTweens();
        _stack.At(Corner.TopLeft, Place.X, Place.Y);
    }

    void Move(Window window, bool isOpen)
    {
        if (window is not LevelUpgradeScreen)
            return;
        _isListOpen = isOpen;
        _stack.Transform.KillTweens();
        _stack.SlideYTo(Place.Y, MoveTime).Ease(Ease.InOutSine);
    }
}
