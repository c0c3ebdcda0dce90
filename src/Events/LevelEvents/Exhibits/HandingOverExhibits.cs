using Gallery;

namespace Events;

/// <summary>The first thing, the best one in the middle, and the sum.</summary>
sealed class HandingOverExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var (name, taken) in new[] { ("event-gifts-first", 0), ("event-gifts-middle", 2), ("event-gifts-sum", 5) })
            yield return WindowExhibit.Of<HandingOver>((window, _) =>
            {
                window.Taken = taken;
                window.OpenByFade();
            }, name);
    }
}
