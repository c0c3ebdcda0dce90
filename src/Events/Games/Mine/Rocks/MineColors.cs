using static Engine.Finish;

namespace Events;

/// <summary>The materials of things under the ground.</summary>
static class MineColors
{
    public static readonly Finish Dirt = 0x8E5A44, Slate = 0x6875A8, Onyx = Satin(0x5A4AA0), Vein = 0x9A6E58, Wood = 0xC98A4B, Iron = Satin(0x8C97AE),
        Brass = Satin(0xFFC93A), Soot = 0x2B2C33, Back = 0x7A4C4A;

    public static Finish Of(BlockKind kind) => kind switch
    {
        BlockKind.Slate => Slate,
        BlockKind.Crystal => Onyx,
        BlockKind.Gold => Vein,
        BlockKind.Pass => Paint(0xF5A31E),
        BlockKind.Shell or BlockKind.Tree or BlockKind.Bush => Slate.Shade(.8f),
        _ => Dirt,
    };
}
