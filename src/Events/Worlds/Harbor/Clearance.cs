namespace Events;

/// <summary>Takes away what every highway has: its signs, and the mountain into which it leaves.</summary>
sealed class Clearance : Component
{
    protected override void OnStart()
    {
        foreach (var thing in Node.GetInParents<Level>()!.Node.Children.Where(thing => thing.Name is "tunnel" or "route" or "speed limit" or "cows").ToArray())
            thing.Destroy();
    }
}
