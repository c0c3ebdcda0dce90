namespace Features;

/// <summary>Quests of the vault lead here once the player collects cars.</summary>
sealed class AutoparkGuide(MUI ui, FeatureGates gates) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Vault && gates.Of("autopark").IsOpen;

    public void ShowGuide(Quest quest) => ui.ShowWindowByFade<AutoparkInventoryScreen>();
}
