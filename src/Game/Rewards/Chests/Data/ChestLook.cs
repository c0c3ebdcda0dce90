using Engine;

namespace Game;

/// <summary>A chest in close-up and as an icon. Its colour tells its worth.</summary>
public sealed record ChestLook(ChestModel Model, Sprite Icon)
{
    static readonly Tones Steel = new(0xF4F8FF, 0xA9B8D4), Gold = new(0xFFE062, 0xF0A01C);

    public static readonly ChestLook
        Wooden = new(ChestModel.Wooden, Game.Icon.ChestOf(new(0xE8964E, 0xB35E2C), new(0xC9763A, 0x8E4420), Steel)),
        Blue = new(ChestModel.Blue, Game.Icon.ChestOf(new(0x5CB4FF, 0x2470DC), new(0x2E7FE8, 0x1A4CA4), Steel)),
        Violet = new(ChestModel.Violet, Game.Icon.ChestOf(new(0xB982FF, 0x7C3ED8), new(0x8A4BE0, 0x56279E), Gold)),
        Red = new(ChestModel.Red, Game.Icon.ChestOf(new(0xFF6A5E, 0xD42A34), new(0xE0343A, 0x9A1A26), Gold));
}
