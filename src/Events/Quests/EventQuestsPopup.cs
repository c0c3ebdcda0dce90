using R3;

namespace Events;

/// <summary>What can be done for an event's coins today. It closes with the event.</summary>
public sealed class EventQuestsPopup : Window
{
    /// <summary>With more jobs, the list can be scrolled.</summary>
    const float MostHeight = 1300;

    EventQuests _quests;
    ClocksService _clocks;
    MUI _ui;
    ScrollView _list;
    QuestList _rows;
    Pill _left;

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
        return kit.Popup("event_quests", HeaderLook.Purple, _left = kit.Timer(size: 44), _list).ClosedByBackdrop();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_quests.Renewed.Prepend(Unit.Default).Subscribe(_ => Fill()));
        WhileOpen(_quests.Event.State.Where(state => state != CalendarEventState.Active).Subscribe(_ => CloseByFade()));
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _left.Text = "event_quests_left".Localized(_quests.UntilNext.FormatTimeEV4Max2())));
    }

    protected override void OnClosed() => _rows.Clear();

    void Fill()
    {
        _rows.Fill(_quests.All);
        Runtime.Current.Ui.LayOut(_list.Content);
        _list.Node.GetOrAdd<LayoutItem>().Height = Math.Min(_list.Content.Height, MostHeight);
    }
}
