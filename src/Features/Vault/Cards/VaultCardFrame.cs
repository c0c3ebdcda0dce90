using System.Numerics;

namespace Features;

static partial class VaultParts
{
    /// <summary>The ground of a card, with a bright window that leaves room for a foot.</summary>
    internal static Node CardGround(this Kit kit, RarityLook look, Vector2 size, float inset, float foot, float radius)
    {
        var ground = kit.Surface(look.Rank < RarityLook.Unique.Rank ? Surfaces.Block(look.Tones, radius) : VaultSurfaces.Foil(size, radius)).Fill();
        var window = size - new Vector2(2 * inset, inset + foot);
        return Node.Ui("ground").Fill().With(ground, kit.Surface(Surfaces.Window(look, window, radius * .67f)).Fill(new(inset, inset, inset, foot)));
    }
}
