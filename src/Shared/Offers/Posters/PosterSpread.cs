using System.Numerics;

namespace Shared;

/// <summary>
/// Lays a poster out in a window that lies, as two pages side by side. What hangs from the upper edge is the scene, and stands left; what is for
/// sale stands right, below the title. The picture behind goes on to both sides.
/// </summary>
sealed class PosterSpread
{
    const float Gap = 30, Head = 370;

    /// <summary>How low and how high the bundles reach that only come when the window opens, from the lower edge.</summary>
    const float LowestBundle = 50, HighestBundle = 1060;

    readonly Node _sides = Node.Ui("sides").Fill(), _middle;
    readonly Scenery _scenery;
    readonly Part[] _scene, _goods, _head;
    readonly Vector2 _sceneReach, _goodsReach;

    /// <param name="head">Title and joke. None: they are written on one of the parts.</param>
    public PosterSpread(Scenery scenery, Node[] parts, Node[] head)
    {
        _scenery = scenery;
        _middle = Picture(scenery.Middle, Poster.Width, Poster.Height).At(Corner.Center).Node;
        Back = Node.Ui("back").Fill().With(_middle, _sides);
        Timers = [.. parts.Where(IsTimer)];
        foreach (var timer in Timers)
            timer.Lies(timer => timer.At(Corner.TopLeft, 44, -44));
        parts = [.. parts.Where(part => !IsTimer(part))];
        _scene = [.. parts.Where(part => part.Rect.AnchorMin.Y == 1).Select(Part.Of)];
        _goods = [.. parts.Where(part => part.Rect.AnchorMin.Y < 1).Select(Part.Of)];
        _head = [.. head.Select(Part.Of)];
        _sceneReach = ReachOf(_scene);
        _goodsReach = ReachOf(_goods);
    }

    /// <summary>The picture, with its sides.</summary>
    public Node Back { get; }

    /// <summary>Clocks in the upper left corner.</summary>
    public Node[] Timers { get; }

    /// <summary>By how much the poster's units are scaled in a window that lies.</summary>
    public float NearIn(Vector2 window) =>
        Math.Min(window.Y / Math.Max(Lying.Height, _sceneReach.Y - _sceneReach.X + 40), window.X / (2 * Poster.Width + Gap));

    /// <summary>Puts all parts back where they are on the upright poster.</summary>
    public void Stand()
    {
        (_middle.ActiveSelf, _sides.ActiveSelf) = (true, false);
        foreach (var part in (Part[])[.. _scene, .. _goods, .. _head])
            part.Stand();
    }

    /// <param name="window">The window's size in units of the poster.</param>
    /// <param name="isAlone">The parts are placed here, and not by the poster's own rule.</param>
    public void Lie(Vector2 window, bool isAlone)
    {
        (_middle.ActiveSelf, _sides.ActiveSelf) = (false, true);
        if (!isAlone)
        {
            Continue(window, new((window.X - Poster.Width) / 2, _scenery.HasGround ? 0 : window.Y - Poster.Height));
            return;
        }
        var scene = new Vector2(window.X / 2 - Poster.Width - Gap / 2, (window.Y + _sceneReach.X + _sceneReach.Y) / 2 - Poster.Height);
        Continue(window, scene);
        Lie(_scene, scene);
        // Title and goods keep together, in the middle of their page.
        var spare = Math.Max(0, window.Y - (_head is [] ? 0 : Head) - (_goodsReach.Y - _goodsReach.X)) / 2;
        Lie(_head, new(window.X / 2 + Gap / 2, window.Y - Poster.Height - spare));
        Lie(_goods, new(window.X / 2 + Gap / 2, spare - _goodsReach.X));

        void Lie(Part[] parts, Vector2 page)
        {
            foreach (var part in parts)
                part.Lie(window, page);
        }
    }

    static bool IsTimer(Node part) => part.Rect.AnchorMin == Corner.TopLeft && (part.Get<Pill>() is not null || part.Get<OfferTimerView>() is not null);

    /// <summary>The lowest and the highest point of the parts, measured from the edge on which they are placed.</summary>
    static Vector2 ReachOf(Part[] parts)
    {
        var reach = new Vector2(float.MaxValue, float.MinValue);
        foreach (var (node, min, max) in parts)
        {
            var rect = node.Rect;
            var low = rect.AnchoredPosition.Y - rect.Pivot.Y * rect.Size.Y;
            var (from, to) = min != max ? (LowestBundle, HighestBundle) : min.Y == 1 ? (-low - rect.Size.Y, -low) : (low, low + rect.Size.Y);
            reach = new(Math.Min(reach.X, from), Math.Max(reach.Y, to));
        }
        return reach;
    }

    void Continue(Vector2 window, Vector2 first)
    {
        _sides.DestroyChildren();
        for (var place = -(int)MathF.Ceiling(first.X / Poster.Width); first.X + place * Poster.Width < window.X; place++)
        {
            var picture = Picture(place == 0 ? _scenery.Middle : _scenery.Beside(place), Poster.Width, Poster.Height).At(Corner.Center);
            picture.Transform.LocalScale = new(_scenery.IsWallpaper && place % 2 != 0 ? -1 : 1, 1, 1);
            var side = Node.Ui("side").Sized(Poster.Width + 2, Poster.Height + 2 * Poster.Reach).With(picture);
            side.Add(new Mask());
            _sides.Add(side.At(Corner.BottomLeft, first.X + place * Poster.Width - 1, first.Y - Poster.Reach));
        }
    }

    /// <param name="Min">The part's anchors on the upright poster.</param>
    readonly record struct Part(Node Node, Vector2 Min, Vector2 Max)
    {
        public static Part Of(Node node) => new(node, node.Rect.AnchorMin, node.Rect.AnchorMax);

        public void Stand()
        {
            (Node.Rect.AnchorMin, Node.Rect.AnchorMax) = (Min, Max);
            foreach (var view in Scenes)
                view.Open(Poster.Width);
        }

        /// <summary>Changes only the part's anchors, so that tweens which move it go on.</summary>
        /// <param name="page">The lower left corner of the page on which the part stands.</param>
        public void Lie(Vector2 window, Vector2 page)
        {
            var poster = new Vector2(Poster.Width, Poster.Height);
            (Node.Rect.AnchorMin, Node.Rect.AnchorMax) = ((page + Min * poster) / window, (page + Max * poster) / window);
            var middle = page.X + Poster.Width / 2;
            foreach (var view in Scenes)
                view.Open(Math.Clamp(WidthOf(view), Poster.Width, 2 * Math.Max(middle, window.X - middle)));
        }

        /// <summary>Models that are as wide as the poster, which would be cut off at its sides.</summary>
        IEnumerable<ModelView> Scenes => Node.All<ModelView>().Where(view => view.Rect.Width >= Poster.Width);

        /// <summary>How wide a model has to be shown to hold all that stands there. Showing more would only cost time.</summary>
        static float WidthOf(ModelView view)
        {
            const float nearer = 1.2f;
            var stage = view.Model.Parent!.Transform;
            var reach = view.Model.All<MeshRenderer>().Select(part => part.BoundsIn(stage))
                .Select(bounds => Math.Max(bounds.Max.X - view.Middle.X, view.Middle.X - bounds.Min.X)).DefaultIfEmpty().Max();
            return 2 * nearer * reach * view.Rect.Width / view.Width;
        }
    }
}
