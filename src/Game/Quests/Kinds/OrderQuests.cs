namespace Game;

/// <summary>Whoever has taken the pay has filled the order.</summary>
sealed class FillFuelOrdersQuest : Quest
{
    public override QuestPlace Place => QuestPlace.FuelOrders;

    protected override void SubscribeToEvents() => Count(on => Events.OrderPaid += on, off => Events.OrderPaid -= off);
}
