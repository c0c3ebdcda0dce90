using System.Numerics;

namespace Engine;

/// <summary>
/// Shows the interface parts below its node standing in the world, facing along +Z: tags, signs, markers. Taps on them are
/// the business of whatever they stand on.
/// </summary>
public sealed class WorldCanvas : WorldGraphic
{
    const float MetresPerUnit = .01f;

    Painter? _painter;

    /// <summary>A node of the world with interface parts on it, a hundred canvas units to the metre.</summary>
    public static Node Build(string name, params ReadOnlySpan<Node> parts)
    {
        var root = Node.Ui("canvas");
        root.Transform.LocalScale = new(MetresPerUnit);
        root.Add(parts);
        return new(name) { new WorldCanvas(), root };
    }

    protected internal override void Draw(QuadBatch batch, in CameraView camera)
    {
        if (_painter?.Batch != batch)
            _painter = new(batch) { Atlas = Runtime.Current.World.Atlas, Plain = StandardMaterials.Flat };
        var pixels = camera.PixelsPerMetre(Transform.Position, Runtime.Current.Screen.Size.Y);
        for (int i = 0, count = Node.Children.Count; i < count; i++)
            if (Node.Children[i] is { ActiveSelf: true, Transform: Rect root })
            {
                _painter.PixelsPerUnit = Math.Abs(pixels * root.Scale.Y);
                Draw(root, 1);
            }
    }

    internal void Arrange()
    {
        for (int i = 0, count = Node.Children.Count; i < count; i++)
            if (Node.Children[i] is { ActiveSelf: true, Transform: Rect root })
                Runtime.Current.Ui.Arrange(root);
    }

    internal override void OnSwitched(bool on)
    {
        base.OnSwitched(on);
        Runtime.Current.Ui.Switch(this, on);
    }

    void Draw(Rect rect, float alpha)
    {
        alpha *= rect.Group?.Alpha ?? 1;
        if (rect.Graphic is { Color.A: > 0 } graphic && alpha > 0)
        {
            _painter!.Begin(graphic, alpha);
            graphic.Paint(_painter);
        }
        for (int i = 0, count = rect.Node.Children.Count; i < count; i++)
            if (rect.Node.Children[i] is { ActiveSelf: true, Transform: Rect child })
                Draw(child, alpha);
    }
}
