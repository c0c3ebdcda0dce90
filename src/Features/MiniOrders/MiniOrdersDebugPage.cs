namespace Features;

/// <summary>Mini orders in the debug menu.</summary>
sealed class MiniOrdersDebugPage(MiniOrdersService orders) : IDebugPage
{
    public string Name => "Mini orders";

    [DebugAction("Open the gates", "From the next second on, if somebody works at a business.")]
    public void Open() => orders.Gate.Open();

    [DebugAction("Accept the first order")]
    public void Accept()
    {
        orders.Look();
        if (orders.Pool is [var order, ..])
            orders.Accept(order);
    }

    [DebugAction("Serve a car of the convoy", "It needn't even have come.")]
    public void Serve() => orders.ReportCarServed();

    [DebugAction("End the pause")]
    public void EndPause() => orders.SkipCooldown();
}
