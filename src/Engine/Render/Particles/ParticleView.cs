namespace Engine;

/// <summary>
/// Shows the particle systems on and below its node between the widgets around it. What is a metre elsewhere is a canvas unit
/// there, so the nodes of effects are scaled up.
/// </summary>
public sealed class ParticleView : Graphic
{
    List<ParticleSystem> _systems = [];
    bool _wasAlive;

    public ParticleView() => TakesTaps = false;

    internal void Switch(ParticleSystem system, bool on) => _systems.Switch(system, on);

    internal override Component Copy()
    {
        var copy = (ParticleView)base.Copy();
        copy._systems = [];
        return copy;
    }

    protected internal override void OnLateUpdate()
    {
        var isAlive = false;
        foreach (var system in _systems)
            isAlive |= system.Count > 0;
        if (isAlive || _wasAlive)
            Repaint();
        _wasAlive = isAlive;
    }

    protected internal override void Paint(Painter painter)
    {
        foreach (var system in _systems)
            painter.Draw(system);
    }
}
