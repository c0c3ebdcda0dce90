using Engine;

namespace Game;

/// <summary>Keeps what hangs below the player's purse beside it instead, where the window is wide enough: so more of the world is seen.</summary>
sealed class BesidePurse : Component
{
    const float Wide = 3300, Way = 149;

    public static Node Place(Node part)
    {
        var place = Node.Ui("beside purse").Fill().With(part);
        place.Add(new BesidePurse());
        return place;
    }

    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnRectSizeChanged() => Rect.AnchoredPosition = new(0, Rect.Width < Wide ? 0 : Way);
}
