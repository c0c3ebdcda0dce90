namespace Events;

/// <summary>Takes whoever has something to do at the card table there.</summary>
sealed class CardMadnessGuide(CardMadnessGame game) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.CardMadness && game.Event.State.CurrentValue == CalendarEventState.Active;

    public void ShowGuide(Quest quest) => game.EnterAsync().Detach();
}
