namespace Game;

/// <summary>Opens the crew's page, where managers are upgraded.</summary>
sealed class CrewGuide(ManagersButton button, ManagersScreenPresenter crew) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Managers;

    public void ShowGuide(Quest quest)
    {
        if (quest is TradeQuest trade)
            crew.DisplayFromQuestZoom(trade.ManagerStationType);
        else if (button.Admits())
            crew.DisplayManagersWindow().Detach();
    }
}
