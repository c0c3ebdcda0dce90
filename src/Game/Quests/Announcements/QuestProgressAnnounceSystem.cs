using Engine;

namespace Game;

/// <summary>Tells of progress in the quests of events: cards slide in at the side, move their bars, and leave again.</summary>
public sealed class QuestProgressAnnounceSystem(MUI ui) : IDisposable
{
    /// <summary>Where the stack of cards begins, from the upper edge of the screen. It moves up to make room for the list of upgrades.</summary>
    const float DefaultTop = -430, WindowOpenedTop = -40;

    const float Spacing = 18, RescaleTime = .25f, MoveTime = .4f;

    /// <summary>From top to bottom; a place that has become free is taken first.</summary>
    readonly List<QuestProgressView?> _slots = [];
    readonly Dictionary<Quest, QuestProgressView> _cards = [];
    readonly Node _stack = Node.Ui("quest progress").Sized(QuestProgressView.Width, 0).At(Corner.TopLeft, 0, DefaultTop);

    public void OnAwake()
    {
        ui.Overlay.Add(_stack);
        ui.WindowOpened += MakeRoom;
        ui.WindowClosing += Return;
    }

    /// <summary>A quest has one card at a time, and none while the last one leaves.</summary>
    /// <param name="oldProgress">What it had gained before.</param>
    public void AddElement(Quest quest, double oldProgress)
    {
        if (!quest.CanNotifyProgress || quest.GainedAmount <= 0)
            return;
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
    }

    public void Dispose()
    {
        ui.WindowOpened -= MakeRoom;
        ui.WindowClosing -= Return;
    }

    void Restack()
    {
        foreach (var (row, card) in _slots.OfType<QuestProgressView>().Index())
        {
            card.Transform.KillTweens();
            card.SlideYTo(-row * (QuestProgressView.Height + Spacing), RescaleTime).Ease(Ease.InOutSine);
        }
    }

    void MakeRoom(Window window) => Move(window, WindowOpenedTop);

    void Return(Window window) => Move(window, DefaultTop);

    void Move(Window window, float top)
    {
        if (window is not LevelUpgradeScreen)
            return;
        _stack.Transform.KillTweens();
        _stack.SlideYTo(top, MoveTime).Ease(Ease.InOutSine);
    }
}
