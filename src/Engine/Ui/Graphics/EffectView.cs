namespace Engine;

/// <summary>
/// Shows the particles of its node's <see cref="ParticleSystem"/>, which adds it by itself, between widgets. Sizes and
/// speeds are canvas units there.
/// </summary>
public sealed class EffectView : Graphic
{
    bool _wasVisible;

    public EffectView() => TakesTaps = false;

    protected internal override void Paint(Painter painter) => painter.Draw(Node.Require<ParticleSystem>());

    protected internal override void OnLateUpdate()
    {
        var isVisible = Node.Require<ParticleSystem>().Count > 0;
        if (isVisible || _wasVisible)
            Repaint();
        _wasVisible = isVisible;
    }
}
