using R3;

namespace Events;

/// <summary>The quests of an event for today. Closes when the event ends.</summary>
public sealed class EventQuestsPopup : Window
{
    /// <summary>The greatest height of the list. A longer list can be scrolled.</summary>
    const float MostHeight = 1300;

    EventQuests _quests;
    ClocksService _clocks;
    MUI _ui;
    ScrollView _list;
    QuestList _rows;
    Pill _left;
    Bar _all;
    Label _next;

    void Construct(ClocksService clocks, MUI ui) => (_clocks, _ui) = (clocks, ui);

    public void Open(EventQuests quests)
    {
        _quests = quests;
        OpenByFade();
    }

    protected override Node Build(Kit kit)
    {
        _list = kit.List();
        _list.Content.Node.Add(_rows = EventQuests.List(() => _quests, _ui));
        return kit.Popup("event_quests", HeaderLook.Purple, _left = kit.Timer(size: 44), _all = kit.Bar(Tones.Gold, width: 900, height: 70), _list,
            _next = kit.Text("", Letters.Caption(44, Letters.LightBrown))).ClosedByBackdrop();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_quests.Renewed.Prepend(Unit.Default).Subscribe(_ => Fill()));
        WhileOpen(_quests.Claimed.Subscribe(_ => Count(seconds: .4f)));
        WhileOpen(_quests.Event.SecondsLeft.Subscribe(left => _left.Text = TimeSpan.FromSeconds(left).FormatTimeShort()));
        WhileOpen(_quests.Event.State.Where(state => state != CalendarEventState.Active).Subscribe(_ => CloseByFade()));
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ =>
        {
            _next.Node.ActiveSelf = _quests.HasNext;
            _next.Text = "event_quests_left".Localized(_quests.UntilNext.FormatTimeEV4Max2());
        }));
    }

    protected override void OnClosed() => _rows.Clear();

    void Fill()
    {
        Count(seconds: 0);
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
