using Engine;

namespace Game;

/// <summary>Opens the crew's page, where managers are upgraded and chests are sold.</summary>
sealed class CrewGuide(ManagersButton button, ManagersScreenPresenter crew) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place is QuestPlace.Managers or QuestPlace.Chests;

    public void ShowGuide(Quest quest)
    {
        if (quest is TradeQuest trade)
            crew.DisplayFromQuestZoom(trade.ManagerStationType);
        else if (button.Admits())
            crew.DisplayManagersWindow().Detach();
    }
}
