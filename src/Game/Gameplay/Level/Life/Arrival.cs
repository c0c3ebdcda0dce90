namespace Game;

/// <summary>Belongs to a thing that comes to its place before the player's eyes, on the first visit there.</summary>
sealed class Arrival(Debut way) : Component
{
    /// <summary>Seconds from the first to the last at most, however many there are.</summary>
    const float Longest = 2.4f;

    /// <summary>Lets all things of a level arrive, one after the other. A tap puts the rest in place at once.</summary>
    /// <param name="wait">Seconds until the first.</param>
    public static void PlayAll(Level level, float wait)
    {
        Arrival[] things = [.. level.Node.All<Arrival>()];
        if (things is [])
            return;
        var pace = Math.Min(1, Longest / things.Sum(thing => thing.Way.Next));
        var (opening, at) = (new Sequence(level), wait);
        foreach (var thing in things)
        {
            opening.Insert(at, thing.Way.Begin(thing.Node));
            at += thing.Way.Next * pace;
        }
        opening.Link(level.Node);
        level.Node.Add(new Skip(opening, wait));
    }

    Debut Way => way;

    /// <summary>Lets an impatient player have everything in its place at once.</summary>
    sealed class Skip(Tween opening, float wait) : Component
    {
        float _wait = wait;

        protected override void OnUpdate()
        {
            var input = Runtime.Current.Input;
            if ((_wait -= Delta) < 0 && (input.IsPressed(MouseButton.Left) || input.Touches.Count > 0))
                opening.Complete();
            if (!opening.IsActive)
                Destroy();
        }
    }
}

static class Arrivals
{
    /// <summary>Lets a thing come to its place in a way of its own, be it alone or a part of something larger.</summary>
    /// <param name="way">Without one it has always been there.</param>
    public static Node Arriving(this Node thing, Debut? way)
    {
        if (way is not null)
            thing.Add(new Arrival(way));
        return thing;
    }
}
