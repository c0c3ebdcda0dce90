using System.Numerics;
using Engine;

namespace Game;

/// <summary>How far a service has come, over the car.</summary>
public sealed class CharacterProgressBar : Component
{
    const float PopTime = .2f;
    static readonly Vector3 OverRoof = new(0, 2.7f, 0);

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
        Node.Require<WorldSign>().Place = car + OverRoof;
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
