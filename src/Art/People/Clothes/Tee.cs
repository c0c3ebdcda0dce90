using static System.MathF;

namespace Art;

partial record Outfit
{
    /// <summary>With a broad stripe.</summary>
    public static readonly Outfit Tee = new("tee", (on, look) =>
    {
        if (on.IsFine)
            on.Loop(look.Accent, .032f, 20, angle => new(Cos(angle) * .185f, on.Torso.Height - .015f, Sin(angle) * .15f));
        on.Band(look.Accent, .5f, .62f);
    });
}
