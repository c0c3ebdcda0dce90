using R3;

namespace Game;

/// <summary>
/// A column of the features' buttons at the side of the main screen. Rolled up, it shows the first few buttons. Unrolled, it shows as many as there is
/// room for, and the others can be scrolled to. Buttons that are shown or hidden get or lose their places by themselves. Locked ones stand at the end.
/// </summary>
public sealed partial class GameScreenScroll : Component
{
    const float RollDuration = .3f, FocusDuration = .2f;

    /// <summary>Seconds after which a column that was unrolled for a certain button rolls up again.</summary>
    const double Glimpse = 4;

    readonly GameScreenScrollData _data;
    readonly List<Element> _elements = [];
    readonly HashSet<object> _freezers = [];
    readonly Predicate<Element> _hasUnseenNews;
    IReadOnlyList<ISideButton> _buttons = [];
    bool _isRolled = true, _isLocked;

    /// <summary>The time at which the column rolls up again, if it was the game that unrolled it, and not the player.</summary>
    double? _shownUntil;

    QueuedEventsController _queue;
    (int Count, int Locked, Element? Guest) _arranged = (-1, 0, null);
    float _room;
    Tween? _motion;

    GameScreenScroll(GameScreenScrollData data)
    {
        _data = data;
        _hasUnseenNews = element => element.IsShown && element.HasNews && IsBelow(element);
    }

    void Construct(IEnumerable<ISideButton> buttons, QueuedEventsController queue)
    {
        (_buttons, _queue) = ([.. buttons], queue);
        Own(queue.FollowLock(isLocked =>
        {
            _isLocked = isLocked;
            Refresh();
        }));
    }

    /// <summary>Adds a button that comes while the level is running, until the result is disposed.</summary>
    public IDisposable Add(ISideButton added)
    {
        var button = added.Build(new()).Lockable();
        var gate = added.Gate;
        if (gate is not null)
            button.Behind(gate);
        var slot = Node.Ui("slot").Sized(ButtonSize, ButtonSize).With(button);
        var element = new Element(added.Type, button, slot, gate);
        var place = _elements.FindIndex(other => other.Type > added.Type);
        _elements.Insert(place < 0 ? _elements.Count : place, element);
        _list.Node.Add(slot);
        _arranged.Count = -1;
        return Disposable.Create(() =>
        {
            _elements.Remove(element);
            if (_arranged.Guest == element)
                _arranged.Guest = null;
            slot.Destroy();
        });
    }

    /// <summary>The buttons that their features show now.</summary>
    public IEnumerable<(GameScreenScrollElementType Type, RoundButton Button)> Shown =>
        _elements.Where(element => element.IsWanted).Select(element => (element.Type, element.Button));

    /// <summary>The number of buttons that are seen without unrolling or scrolling.</summary>
    public int Seen => _elements.Count(element => element.IsShown && IsVisible(element));

    /// <summary>What to tap on the way to a feature: its button, or the one that unrolls the column to it. Null while it is scrolled out of view.</summary>
    public Node? FindWayTo(GameScreenScrollElementType type) => _elements.Find(element => element.Type == type && element.IsShown) is not { } wanted ? null
        : IsVisible(wanted) ? wanted.Button.Node
        : _isRolled ? _rollButton.Node : null;

    /// <summary>Keeps all buttons where they are, so that something can point at one, until the result is disposed.</summary>
    public IDisposable Freeze()
    {
        var freezer = new object();
        _freezers.Add(freezer);
        return Disposable.Create(() => _freezers.Remove(freezer));
    }

    /// <summary>Keeps a button away, whatever its feature wants, until the result is disposed.</summary>
    public IDisposable Withhold(GameScreenScrollElementType type)
    {
        var withheld = _elements.FindAll(element => element.Type == type);
        withheld.ForEach(element => element.IsWithheld = true);
        return Disposable.Create(() => withheld.ForEach(element => element.IsWithheld = false));
    }

    /// <summary>Brings a button into view, and ends when it is there. Does nothing if the button is hidden or already seen.</summary>
    public Task Focus(GameScreenScrollElementType type, CancellationToken token) => Focus(_elements.Find(element => element.Type == type), token);

    /// <inheritdoc cref="Focus(GameScreenScrollElementType, CancellationToken)"/>
    public Task Focus(RoundButton button, CancellationToken token) => Focus(_elements.Find(element => element.Button == button), token);

    /// <summary>Brings a button into view for what flies to it, unless all have to stay where they are.</summary>
    internal void Await(Node landing)
    {
        if (_freezers.Count == 0 && _motion is not { IsActive: true })
            Focus(_elements.Find(element => landing.IsIn(element.Slot)), Token).Detach();
    }

    async Task Focus(Element? element, CancellationToken token)
    {
        // While the column rolls up, a button may still be seen that is gone in a moment.
        var isRollingUp = _isRolled && _motion is { IsActive: true };
        if (element is not { IsWanted: true } || IsVisible(element) && !isRollingUp)
            return;
        if (_isRolled)
        {
            _shownUntil = double.MaxValue;
            await Roll(false).Wait(token);
        }
        if (_shownUntil is not null)
            _shownUntil = Clock.UnscaledTime + Glimpse;
        _motion?.Kill();
        var start = _scroll.Offset.Y;
        _scroll.Center(element.Slot.Rect);
        var end = _scroll.Offset.Y;
        _motion = Tween.Between(start, end, FocusDuration, y => _scroll.Offset = new(0, y), this).Ease(Ease.InOutSine);
        await _motion.Wait(token);
    }

    protected override void OnCreate()
    {
        foreach (var button in _buttons.Where(button => _data.Owns(button.Type)))
            Add(button);
        _rollButton.Clicked += () =>
        {
            _shownUntil = null;
            Roll(!_isRolled);
            // Another button comes to stand where the arrow was.
            Runtime.Current.Pointers.LetRest();
        };
        // Whoever looks for something in it has it open for himself.
        _scroll.MovedByHand += () => _shownUntil = null;
        Arrange();
    }

    protected override void OnUpdate()
    {
        if (_freezers.Count == 0 && _motion is not { IsActive: true })
        {
            Arrange();
            if (_shownUntil < Clock.UnscaledTime && !_queue.HasCurrentEvent)
            {
                _shownUntil = null;
                Roll(true);
            }
        }
        _rollButton.Badge.Text = _elements.Exists(_hasUnseenNews) ? "!" : "";
    }

    protected override void OnDisable()
    {
        _motion?.Kill();
        _scroll.Offset = default;
    }

    /// <summary>Gives places to buttons that have appeared, and closes the gaps of those that have gone.</summary>
    void Arrange()
    {
        var (count, locked) = (0, 0);
        foreach (var element in _elements)
        {
            element.Slot.ActiveSelf = element.IsWanted;
            count += element.IsShown ? 1 : 0;
            locked += element.IsLocked ? 1 : 0;
        }
        var arranged = (count, locked, FindGuest());
        if (_arranged == arranged && _room == Room)
            return;
        (_arranged, _room) = (arranged, Room);
        PutInOrder();
        _isRolled |= count <= MostRolled;
        _window.Height = HeightOf(_isRolled);
        Refresh();
    }

    /// <summary>The first hidden button with something to collect. It gets a place in the rolled-up column until the player has collected it.</summary>
    Element? FindGuest()
    {
        if (!_isRolled || _arranged.Guest is { IsShown: true, HasNews: true })
            return _arranged.Guest;
        var place = 0;
        foreach (var element in _elements)
            if (element.IsShown && !element.IsLocked && place++ >= _data.RolledAmount && element.HasNews)
                return element;
        return null;
    }

    void PutInOrder()
    {
        var order = _elements.Where(element => element != _arranged.Guest).OrderBy(element => element.IsLocked).ToList();
        if (_arranged.Guest is { } guest)
            order.Insert(order.Where(element => element.IsShown).Take(_data.RolledAmount).LastOrDefault() is { } last ? order.IndexOf(last) + 1 : 0, guest);
        foreach (var (place, element) in order.Index())
            element.Slot.SiblingIndex = place;
    }

    Tween Roll(bool isRolled)
    {
        _isRolled = isRolled;
        Refresh();
        _motion?.Kill();
        var offset = _scroll.Offset.Y;
        return _motion = new Sequence(this).Unscaled()
            .Join(Tween.Between(_window.Height, HeightOf(isRolled), RollDuration, height => _window.Height = height).Ease(Ease.OutCubic))
            .Join(Tween.Between(offset, isRolled ? 0 : offset, RollDuration, y => _scroll.Offset = new(0, y)).Ease(Ease.Linear));
    }

    void Refresh()
    {
        _rollButton.Node.ActiveSelf = _arranged.Count > MostRolled;
        _rollButton.Interactable = !_isLocked;
        _rollButton.Icon = _isRolled ? Icon.Unroll : Icon.RollUp;
        _scroll.Enabled = !_isRolled && !_isLocked && _arranged.Count > MostUnrolled;
    }

    int MostRolled => _data.RolledAmount + (_arranged.Guest is null ? 0 : 1);

    /// <summary>As many as leave room for half of another one.</summary>
    int MostUnrolled => Math.Max(MostRolled, (int)((Room - ButtonSize / 2) / Step));

    bool IsVisible(Element element) => MiddleOf(element) < _window.Max.Y && MiddleOf(element) > _window.Min.Y;

    /// <summary>Of a button that is half seen, the badge can be seen, too.</summary>
    bool IsBelow(Element element) => MiddleOf(element) < _window.Min.Y - ButtonSize / 4;

    float MiddleOf(Element element) => _window.From(element.Slot.Rect, element.Slot.Rect.Center).Y;

    /// <summary>With more buttons than there is room for, half of the next one shows that there are more.</summary>
    float HeightOf(bool isRolled)
    {
        var most = isRolled ? MostRolled : MostUnrolled;
        var height = Math.Min(_arranged.Count, most) * Step - Gap;
        return Math.Max(0, !isRolled && _arranged.Count > most ? height + Gap + ButtonSize / 2 : height);
    }

    sealed record Element(GameScreenScrollElementType Type, RoundButton Button, Node Slot, FeatureGate? Gate)
    {
        /// <summary>Whether the feature shows the button. It may still wait for its place in the column.</summary>
        public bool IsWanted => !IsWithheld && Button.Node.ActiveSelf && Gate?.State.CurrentValue != GateState.Hidden;
        public bool IsWithheld { get; set; }
        public bool IsShown => Slot.ActiveSelf;
        public bool IsLocked => Gate?.State.CurrentValue == GateState.Locked;
        public bool HasNews => Button.Badge.Node.ActiveSelf;
    }
}
