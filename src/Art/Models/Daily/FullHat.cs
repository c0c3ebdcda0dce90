using System.Numerics;

namespace Art;

/// <summary>Hats that lie upside down, full of notes, because the till takes no more.</summary>
public static class FullHat
{
    public static readonly Prop June = Of(0xF6E6C4, 0xE8392F), Guest = Of(0x5A4A8C, 0xFFC62E);

    static Prop Of(Finish felt, Finish band) => new("full hat", mesh =>
    {
        mesh.Lathe(default, [(.36f, 0), (.46f, .06f), (.5f, .5f)], [felt, felt], 36, Caps.Bottom, .88f).Lathe(new(0, .36f, 0), [(.5f, 0), (.52f, .16f)], [band], 36, Caps.None, .88f)
            .Loft([Brim(.52f, .48f, 0), Brim(.5f, .9f, .16f), Brim(.55f, .92f, .16f), Brim(.58f, .47f, 0)], [felt.Shade(.9f), felt, felt], Caps.None);
        for (var i = 0; i < 9; i++)
            mesh.Note(new(MathF.Cos(i * 2.4f) * .2f, .62f + i * .018f, MathF.Sin(i * 2.4f) * .14f), i * 67, -24 + i % 3 * 24, -30 + i % 4 * 20, .62f);
    }) { IsCloseUp = true };

    static Vector3[] Brim(float y, float reach, float lift) => [.. Enumerable.Range(0, 36).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 36);
        return new Vector3(cos * reach, y - lift * cos * cos, sin * reach * .88f);
    })];
}
