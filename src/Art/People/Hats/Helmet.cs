using static System.MathF;

namespace Art;

partial class Hat
{
    /// <summary>Open-faced, with a racing stripe.</summary>
    public static void Helmet(Sculptor on, PersonLook look)
    {
        on.Shell(Finish.Satin(look.HatColor), azimuth => float.Lerp(.25f, -.3f, HeadShape.Smooth(.85f, 1.2f, Abs(azimuth))), .2f, smoothing: 60);
        on.Strand(look.Accent, [on.Head.At(0, .6f, 1.17f), on.Head.At(0, .9f, 1.18f), on.Head.At(0, 1.25f, 1.18f), on.Head.At(PI, 1.3f, 1.18f)],
            [.08f, .08f, .08f, .08f], .5f);
    }
}
