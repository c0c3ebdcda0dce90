using System.Numerics;

namespace Game;

/// <summary>A band of light that runs up a model, and a pulse over all of it: look here!</summary>
public sealed class HighlightController(MeshRenderer renderer) : Component
{
    const float Duration = .6f, MaxPercent = .4f, Width = .9f;

    /// <summary>From the lower left corner of the model to the upper right one.</summary>
    static readonly Vector3 Direction = Vector3.Normalize(new(.6f, 1, 0));

    Material? _own;
    Tween? _sweep;

    /// <param name="pause">Seconds between two highlights. Null: there is only one.</param>
    public void StartAnimation(float? pause = null)
    {
        StopAnimation();
        _own = renderer.Material;
        var lit = _own.Copy("world_sweep");
        lit.Set("_PlaneNormal", new Vector4(Direction, 0));
        var sweep = new Sequence(this).Append(Tween.Between(0, 1, Duration, share => Show(lit, share)).Ease(Ease.InOutSine)).Interval(pause ?? 0).Link(Node);
        _sweep = pause is null ? sweep.OnComplete(StopAnimation) : sweep.Forever();
    }

    public void StopAnimation()
    {
        _sweep?.Kill();
        renderer.Material = _own ?? renderer.Material;
        _own = null;
    }

    protected override void OnDisable() => StopAnimation();

    void Show(Material lit, float share)
    {
        // Until it comes again, it looks and costs like all that isn't lit.
        renderer.Material = share < 1 ? lit : _own!;
        var (box, margin) = (renderer.Bounds, Direction * (Width + .3f));
        lit.Set("_PlanePos", new Vector4(Vector3.Lerp(box.Min - margin, box.Max + margin, share), 0));
        lit.Set("_BlinkPercent", MaxPercent * (1 - MathF.Abs(2 * share - 1)));
    }
}
