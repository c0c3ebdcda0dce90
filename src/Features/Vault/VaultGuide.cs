namespace Features;

/// <summary>Quests about cards lead to the workshop.</summary>
sealed class VaultGuide(MUI ui, FeatureGates gates) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Vault && gates.Of("vault").IsOpen;

    public void ShowGuide(Quest quest) => ui.ShowWindowByFade<VaultScreen>();
}
