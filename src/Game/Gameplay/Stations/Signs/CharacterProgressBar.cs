using System.Numerics;

namespace Game;

/// <summary>How far a service has come.</summary>
public sealed class CharacterProgressBar(Bar bar) : Component
{
    const float PopTime = .2f;

    /// <summary>Over the southern end of the car, clear of the worker and of the next roof.</summary>
    static readonly Vector3 BeforeCar = new(.3f, 1, 1.8f);

    public static CharacterProgressBar Make(Kit kit, Sprite icon)
    {
        var bar = kit.WorkBar(icon);
        var sign = WorldSign.Of(WorldObjectRenderType.ServiceProgressBar, bar);
        (sign.GrowsWithWorld, sign.Node.ActiveSelf) = (true, false);
        sign.Node.Add(new CharacterProgressBar(bar));
        return sign.Node.Require<CharacterProgressBar>();
    }

    /// <summary>From 0 to 1.</summary>
    public float Progress { set => bar.Value = value; }

    /// <summary>Green, unless somebody special is served.</summary>
    public Tones Tones { get => bar.Tones; set => bar.Tones = value; }

    public void Show(Vector3 car)
    {
        bar.Transform.KillTweens();
        Node.Require<WorldSign>().Place = car + BeforeCar;
        Node.ActiveSelf = true;
        (Progress, bar.Transform.LocalScale) = (0, new(.1f));
        _ = bar.ScaleTo(1, PopTime).Ease(Ease.OutSine).Link(Node);
    }

    public void Hide() => _ = bar.ScaleTo(0, PopTime).Ease(Ease.InSine).Link(Node).OnComplete(() => Node.ActiveSelf = false);
}
