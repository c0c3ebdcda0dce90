using System.Numerics;

namespace Events;

/// <summary>One of the three. He never holds quite still.</summary>
/// <param name="lean">How he carries his head, in degrees.</param>
sealed class RaccoonHead(Vector3 lean, float phase) : Component
{
    const float Sway = 3.5f;

    float _turn, _nod;

    /// <summary>The player can't pay.</summary>
    public void Refuse()
    {
        Calm();
        Tween.Between(0, MathF.Tau * 2, .8f, at => _turn = MathF.Sin(at) * 22, this).Delay(phase * .12f).Unscaled();
    }

    /// <summary>Something good went into a mouth, or out of a pocket.</summary>
    public void Nod()
    {
        Calm();
        Tween.Between(0, MathF.Tau, .5f, at => _nod = (1 - MathF.Cos(at)) * 7, this).Delay(phase * .08f).Unscaled();
    }

    /// <summary>Left, right: nobody is watching.</summary>
    public void LookAround()
    {
        Calm();
        Tween.Between(0, MathF.Tau, .6f, at => _turn = MathF.Sin(at) * -26, this).Unscaled();
    }

    protected override void OnDisable() => Calm();

    protected override void OnUpdate()
    {
        var time = (float)Clock.UnscaledTime + phase * 2;
        Transform.LocalRotation = Rotations.Euler(lean.X + _nod + Sway * .5f * MathF.Sin(time * 1.3f), lean.Y + _turn + Sway * MathF.Sin(time * .8f), lean.Z + Sway * .4f * MathF.Sin(time * .6f));
    }

    void Calm()
    {
        Runtime.Current.Tweens.Kill(this);
        (_turn, _nod) = (0, 0);
    }
}
