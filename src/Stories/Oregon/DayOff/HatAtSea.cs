using static Engine.Finish;

namespace Stories;

/// <summary>A copy of June's hat that swims in the sea.</summary>
static class HatAtSea
{
    public static readonly Prop Floating = new("spare hat", mesh =>
    {
        using (mesh.At(0, -.27f * .65f, 0, scale: .65f))
            Hat.Cowboy(new(mesh, Cast.June.Head, new TorsoShape(1, 1), fine: true), Cast.June with { HatColor = 0xF4E4C0 });
        using (mesh.At(.36f, .2f, .36f, turn: 22))
            Timber.Hang(mesh, "$9.99", .105f);
    });

    /// <summary>A ring on the water, around somebody who is in it.</summary>
    public static readonly Prop Ripple = new("ripple", mesh => mesh
        .Loft([Ring.Circle(0, 1, 32), Ring.Circle(0, .94f, 32)], [0xFFFFFF], Caps.None).Loft([Ring.Circle(0, .7f, 32), Ring.Circle(0, .66f, 32)], [Satin(0xF4FEFF)], Caps.None));
}
