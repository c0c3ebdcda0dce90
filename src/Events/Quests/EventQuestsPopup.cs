using R3;

namespace Events;

/// <summary>The quests of an event. Closes when the event ends.</summary>
public sealed class EventQuestsPopup : Window
{
    public override string WindowType => _quests.Window;

    /// <summary>The greatest height of the list. A longer list can be scrolled.</summary>
    const float MostHeight = 1300;

    EventQuests _quests;
    MUI _ui;
    ScrollView _list;
    QuestList _rows;
    Pill _left;
    Bar _all;

    void Construct(MUI ui) => _ui = ui;

    public void Open(EventQuests quests)
    {
        _quests = quests;
        OpenByFade();
    }

    protected override Node Build(Kit kit)
    {
        _list = kit.List();
        _list.Content.Node.Add(_rows = EventQuests.List(() => _quests, _ui));
        _rows.KeepsPlaces = true;
        return kit.Popup("event_quests", HeaderLook.Purple, _left = kit.Timer(size: 44), _all = kit.Bar(Tones.Gold, width: 900, height: 70), _list)
            .ClosedByBackdrop();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_quests.Renewed.Prepend(Unit.Default).Subscribe(_ => Fill()));
        WhileOpen(_quests.Claimed.Subscribe(_ => Count(seconds: .4f)));
        WhileOpen(_quests.Event.SecondsLeft.Subscribe(left => _left.Text = left.FormatTimeEV4Max2()));
        WhileOpen(_quests.Event.State.Where(state => state != CalendarEventState.Active).Subscribe(_ => CloseByFade()));
    }

    protected override void OnClosed() => _rows.Clear();

    void Fill()
    {
        Count(seconds: 0);
        _rows.IsOfDay = _quests.AreOfDay;
        _rows.Fill(_quests.All);
        Runtime.Current.Ui.LayOut(_list.Content);
        _list.Node.GetOrAdd<LayoutItem>().Height = Math.Min(_list.Content.Height, MostHeight);
    }

    /// <summary>Shows how much of all quests is done.</summary>
    void Count(float seconds)
    {
        _all.Text = $"{_quests.TimesDone}/{_quests.Times}";
        _all.MoveTo(_quests.TimesDone / (float)Math.Max(1, _quests.Times), seconds).Unscaled();
    }
}
