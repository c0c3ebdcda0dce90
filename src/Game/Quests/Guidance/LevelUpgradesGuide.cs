namespace Game;

/// <summary>Opens the list where workers and visitors are sold.</summary>
sealed class LevelUpgradesGuide(MUI ui) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.LevelUpgrades;

    public void ShowGuide(Quest quest) => ui.ShowWindowByFade<LevelUpgradeScreen>();
}
