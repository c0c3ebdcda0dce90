namespace Game;

/// <summary>The room beside a page's list, in a window that lies. It goes on behind the bar at the left edge.</summary>
sealed class PagePlace(Node inside) : Component
{
    bool _isMade;

    internal static PagePlace Make(Kit kit)
    {
        var inside = Node.Ui("inside");
        var place = Kit.Make("place", new PagePlace(inside));
        place.Node.Add(new Mask());
        return place.With(inside, Seam(kit));
    }

    /// <summary>The list's shadow on it.</summary>
    internal static Image Seam(Kit kit)
    {
        var seam = kit.Surface(Surfaces.Seam);
        (seam.Rect.AnchorMin, seam.Rect.AnchorMax, seam.Rect.Offsets) = (Corner.BottomRight, Corner.TopRight, new(-80, 0, 0, 0));
        return seam;
    }

    /// <summary>Builds the scene when it is first needed.</summary>
    internal void Make(Func<Node> scene)
    {
        if (!_isMade)
            inside.Add(scene().Fill());
        _isMade = true;
    }

    /// <param name="beside">The width of the list.</param>
    /// <param name="near">The factor by which the scene's units are larger than those of the canvas.</param>
    internal void Stand(float beside, float near)
    {
        this.Fill(new(0, 0, beside, 0));
        inside.Sized(Rect.Width / near, Rect.Height / near).At(Corner.Center);
        inside.Rect.LocalScale = new(near, near, 1);
    }
}
