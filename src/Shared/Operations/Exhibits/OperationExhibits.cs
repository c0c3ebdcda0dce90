using Gallery;

namespace Shared;

/// <summary>One at work, one asleep, and a room for whoever comes.</summary>
sealed class OperationExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<RestStop>(name: "operations");
    }
}
