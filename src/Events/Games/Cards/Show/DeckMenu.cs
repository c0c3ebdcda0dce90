using System.Numerics;

namespace Events;

/// <summary>The menu that lists all that a deck can give.</summary>
sealed class DeckMenu(int deck, IReadOnlyList<Reward> prizes) : Component
{
    const float Slot = 236;

    /// <summary>Degrees by which it lies askew.</summary>
    public static float Tilt(bool lies) => lies ? -.8f : -1.6f;

    /// <summary>Lays the prizes out. A landscape window has room for more of them side by side.</summary>
    public void Fit(bool lies)
    {
        var (kit, columns) = (new Kit(), Math.Min(lies ? 7 : 4, prizes.Count));
        var rows = (prizes.Count + columns - 1) / columns;
        var size = new Vector2(Math.Max(4, columns) * (Slot + 22) + 130, rows * (Slot + 22) + (lies ? 300 : 356));
        this.Sized(size.X, size.Y);
        Transform.LocalRotation = Rotations.Euler(0, 0, Tilt(lies));
        Transform.LocalScale = new(lies ? .96f : 1);
        Node.Holding(kit.Surface(CardSurfaces.Menu(size)).Fill(),
            kit.Text("cards_menu", Letters.Title(lies ? 92 : 108, 0x8E1038), deck).Sized(size.X - 300, 130).At(Corner.Top, 0, lies ? -34 : -38),
            kit.Grid(columns, Slot, Slot, [.. prizes.Select(prize => kit.RewardPreview(prize, Slot).Node)])
                .Sized(columns * (Slot + 22) - 22, rows * (Slot + 22) - 22).At(Corner.Top, 0, lies ? -166 : -194),
            kit.Row(16, kit.Icon(CardIcons.Bomb, 104), kit.Text("cards_menu_bomb", Letters.Value(50, 0x6A2436)).Sized(size.X - 420, 70)).Sized(size.X - 200, 100).At(Corner.Bottom, 0, lies ? 24 : 40),
            kit.Surface(CardSurfaces.Kiss).Sized(190, 130).At(Corner.TopRight, Corner.Center, -120, -84));
    }
}
