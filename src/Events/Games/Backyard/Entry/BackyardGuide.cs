namespace Events;

/// <summary>Takes whoever wants one of Victor's chests into his garden.</summary>
sealed class BackyardGuide(BackyardGame game) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Backyard && game.Event.State.CurrentValue == CalendarEventState.Active;

    public void ShowGuide(Quest quest) => game.EnterAsync().Detach();
}
