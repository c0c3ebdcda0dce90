namespace Game;

/// <summary>Opens the list where workers and visitors are sold.</summary>
sealed class LevelUpgradesGuide(MUI ui, ActiveAnnouncerService announcers) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.LevelUpgrades;

    public void ShowGuide(Quest quest) => announcers.TrySplitEventByWindow(ui.ShowWindowByFade<LevelUpgradeScreen>());
}
