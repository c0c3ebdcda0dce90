namespace Features;

/// <summary>Quests about fuel orders lead down to the cellar.</summary>
sealed class OrdersGuide(MUI ui, OrdersActivator activator) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.FuelOrders && activator.AreOrdersOpen;

    public void ShowGuide(Quest quest) => ui.ShowWindowByFade<OrdersScreen>(WindowOpenSource.Manual);
}
