namespace Features;

/// <summary>Quests of the vault lead here once the player collects cars; who has to find some, to their chests.</summary>
sealed class AutoparkGuide(MUI ui, FeatureGates gates, CarsSection wares, IEnumerable<IShop> shops) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Vault && gates.Of("autopark").IsOpen;

    public void ShowGuide(Quest quest)
    {
        if (quest.Definition.Type == QuestUniqueType.summon_vault_c && wares.IsAvailable && shops.Only() is { IsOpen: true } shop)
            shop.Show(wares.Place);
        else
            ui.ShowWindowByFade<AutoparkInventoryScreen>();
    }
}
