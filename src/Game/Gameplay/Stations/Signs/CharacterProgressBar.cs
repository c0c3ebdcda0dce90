using System.Numerics;
using Engine;

namespace Game;

/// <summary>How far a service has come, over the car.</summary>
public sealed class CharacterProgressBar : Component
{
    const float PopTime = .2f;
    static readonly Vector3 OverRoof = new(0, 2.6f, 0);

    Bar _bar;
    Tween? _fill;

    public static CharacterProgressBar Make(Kit kit, Sprite icon)
    {
        var bar = new CharacterProgressBar { _bar = kit.WorkBar(icon) };
        var sign = WorldSign.Of("work", bar._bar);
        sign.Node.Add(bar);
        sign.Node.ActiveSelf = false;
        return bar;
    }

    public void Show(Vector3 car, float duration)
    {
        Transform.Position = car + OverRoof;
        Node.ActiveSelf = true;
        _bar.Transform.LocalScale = new(.1f);
        _ = _bar.ScaleTo(1, PopTime).Ease(Ease.OutSine).Link(Node);
        _bar.Value = 0;
        _fill = _bar.MoveTo(1, duration).Ease(Ease.Linear).Link(Node);
    }

    public void Hide()
    {
        _fill?.Kill();
        _ = _bar.ScaleTo(0, PopTime).Ease(Ease.InSine).Link(Node).OnComplete(() => Node.ActiveSelf = false);
    }
}
