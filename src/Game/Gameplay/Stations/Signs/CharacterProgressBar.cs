using System.Numerics;
using Engine;

namespace Game;

/// <summary>How far a service has come.</summary>
public sealed class CharacterProgressBar : Component
{
    const float PopTime = .2f;
    
    /// <summary>To the south of the roof, so that the worker can be seen.</summary>
    static readonly Vector3 OverCar = new(0, 1.2f, 1.7f);

    Image _mark, _fill;

    public static CharacterProgressBar Make(Kit kit, Sprite icon)
    {
        var bar = new CharacterProgressBar();
        (bar._mark, bar._fill) = kit.WorkMark(icon);
        var sign = WorldSign.Of(WorldObjectRenderType.ServiceProgressBar, bar._mark);
        sign.Node.Add(bar);
        sign.Node.ActiveSelf = false;
        return bar;
    }

    public void Show(Vector3 car, float duration)
    {
        Node.Require<WorldSign>().Place = car + OverCar;
        Node.ActiveSelf = true;
        _mark.Transform.LocalScale = new(.1f);
        _ = _mark.ScaleTo(1, PopTime).Ease(Ease.OutSine).Link(Node);
        _ = Tween.Between(0, 1, duration, share => _fill.Fill = share, this).Link(Node);
    }

    public void Hide()
    {
        this.KillTweens();
        _ = _mark.ScaleTo(0, PopTime).Ease(Ease.InSine).Link(Node).OnComplete(() => Node.ActiveSelf = false);
    }
}
