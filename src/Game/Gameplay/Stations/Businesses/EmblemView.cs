using System.Numerics;

namespace Game;

/// <summary>The emblem on the roof of a business. It is alive while anybody is served there, and shines at every upgrade.</summary>
public sealed class EmblemView : Component
{
    /// <summary>Seconds without a customer after which it is drawn with all that stands still: what comes and goes there is dear.</summary>
    const double RestsAfter = 10;

    readonly Node _figure;
    readonly MeshRenderer _renderer;
    readonly HighlightController _highlight;
    readonly EmblemAct _act;
    readonly ParticleSystem? _effect;
    Tween? _beat;
    double _aliveAt = double.NegativeInfinity;

    EmblemView(Emblem emblem, EmblemAct act)
    {
        (_act, _figure, _effect) = (act, emblem.Prop.Moving(), act.Effect?.Invoke());
        _renderer = _figure.Require<MeshRenderer>();
        // It has a soft shadow of its own, and changes nothing around it when it comes to rest.
        (_renderer.CastsShadow, _renderer.CastsLight) = (false, false);
        _figure.Add(_highlight = new(_renderer));
    }

    /// <summary>Whether the emblem moves, which it does while somebody is served.</summary>
    public Func<bool>? IsAlive { get; set; }

    /// <param name="size">Compared with the model: the emblem grows with its business.</param>
    public static EmblemView Make(Emblem emblem, EmblemAct act, float size)
    {
        var view = new EmblemView(emblem, act);
        Matrix4x4.Decompose(emblem.Pose, out var scale, out var turn, out var place);
        var box = emblem.Prop.Mesh.Bounds;
        var stand = new Node("stand") { view._figure };
        (stand.Transform.LocalRotation, stand.Transform.LocalScale) = (turn, scale * size);
        // The emblem grows upwards from its lowest point, not into the roof.
        stand.Transform.LocalPosition = new(0, box.Min.Y * scale.Y * (1 - size), 0);
        var bounds = view._figure.Require<MeshRenderer>().Bounds;
        var node = new Node("emblem") { view, stand, new GroundShadow { Box = new(bounds.Min * new Vector3(.7f, 1, .6f), bounds.Max * .6f) } };
        node.Transform.LocalPosition = place;
        if (view._effect is { } effect)
        {
            node.Add(new Node("effect") { effect });
            effect.Transform.LocalPosition = new(0, bounds.Max.Y * .9f, bounds.Max.Z * .7f);
        }
        return view;
    }

    public void Shine() => _highlight.StartAnimation();

    /// <summary>Each movement is played to its end, so the emblem always comes to rest as it stood.</summary>
    protected override void OnUpdate()
    {
        if (_beat is { IsActive: true })
            return;
        var isAlive = IsAlive?.Invoke() == true;
        _aliveAt = isAlive ? Clock.UnscaledTime : _aliveAt;
        _renderer.Moves = Clock.UnscaledTime - _aliveAt < RestsAfter;
        _beat = isAlive ? _act.Beat(_figure).Link(Node, completes: true) : null;
        if (_effect is null || _effect.IsEmitting == isAlive)
            return;
        if (isAlive)
            _effect.Play();
        else
            _effect.Stop();
    }
}
