namespace Game;

/// <summary>Opens the list where workers and visitors are sold, at what the quest asks for.</summary>
sealed class LevelUpgradesGuide(MUI ui) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.LevelUpgrades;

    public void ShowGuide(Quest quest)
    {
        ui.GetWindow<LevelUpgradeScreen>().Wanted = quest switch
        {
            BuyStationEmployeeQuest worker => sold => sold.Type == LevelUpgradeType.buy_station_employee && sold.Station == worker.StationType,
            AddVisitorQuest => sold => sold.Type == LevelUpgradeType.add_visitor,
            _ => null,
        };
        ui.ShowWindowByFade<LevelUpgradeScreen>();
    }
}
