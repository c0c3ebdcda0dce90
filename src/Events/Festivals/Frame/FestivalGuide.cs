using static Game.CalendarEventState;

namespace Events;

/// <summary>Opens the festival of a quest if that one is on, or else announces the next.</summary>
sealed class FestivalGuide(IEnumerable<IFestival> festivals, TipController tips, MUI ui) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.HybridEvent;

    public void ShowGuide(Quest quest)
    {
        if (festivals.FirstOrDefault(festival => quest.Definition.Subject == $"{festival.Plan.Kind}") is { Event.State.CurrentValue: Active } own)
            own.EnterAsync().Detach();
        else if (festivals.Where(next => next.Event.State.CurrentValue == StartingSoon).MinBy(next => next.Event.SecondsLeft.CurrentValue) is { } soon)
            soon.Plan.Soon(ui).Open(soon);
        else
            tips.ShowTip("coming_soon", ui.GetWindow<GameScreen>().LevelQuestViewContainer.QuestAppearPoint);
    }
}
