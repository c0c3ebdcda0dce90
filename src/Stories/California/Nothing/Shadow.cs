using System.Numerics;

namespace Stories;

/// <summary>Somebody who stands too far in the dark to have a face. One sees only that he waves.</summary>
static class Shadow
{
    static readonly Finish Dark = 0x0B2A32;

    static readonly Prop Shape = new("shadow", mesh => mesh.Lathe(default, [(.44f, 0), (.4f, .5f), (.22f, 1.15f)], [Dark], 14, cap: Dark).Ball(new(0, 1.6f, 0), new(.56f, .54f, .54f), Dark, 2)),
        Light = new("torch", Torch.Lit);

    /// <param name="period">Seconds in which he waves once to and fro.</param>
    public static Node Waving(float period) => new("shadow") { Shape.Standing(), Light.Moving().At(.62f, 1.2f, .2f).Swaying(Vector3.UnitZ, 28, period) };
}
