namespace Game;

/// <summary>A chest in close-up and as an icon. Its colour tells its worth.</summary>
public sealed record ChestLook(ChestModel Model, Sprite Icon, RarityLook Rarity)
{
    static readonly Tones Steel = new(0xF4F8FF, 0xA9B8D4), Gold = new(0xFFE062, 0xF0A01C);

    public static readonly ChestLook
        Wooden = new(ChestModel.Wooden, Art.Icon.ChestOf(new(0xE8964E, 0xB35E2C), new(0xC9763A, 0x8E4420), Steel), RarityLook.Common),
        Soapy = Wooden with { Model = ChestModel.Soapy },
        SpareRoll = Wooden with { Model = ChestModel.SpareRoll },
        Blue = new(ChestModel.Blue, Art.Icon.ChestOf(new(0x5CB4FF, 0x2470DC), new(0x2E7FE8, 0x1A4CA4), Steel), RarityLook.Rare),
        Violet = new(ChestModel.Violet, Art.Icon.ChestOf(new(0xB982FF, 0x7C3ED8), new(0x8A4BE0, 0x56279E), Gold), RarityLook.Epic),
        Red = new(ChestModel.Red, Art.Icon.ChestOf(new(0xFF6A5E, 0xD42A34), new(0xE0343A, 0x9A1A26), Gold), RarityLook.Legendary),
        Fuel = Wooden with { Model = ChestModel.Fuel },
        BlueFuel = Blue with { Model = ChestModel.BlueFuel },
        VioletFuel = Violet with { Model = ChestModel.VioletFuel },
        Third = new(ChestModel.Bronze, Art.Icon.ChestOf(new(0xD07A50, 0x9A4626), new(0xB05C36, 0x70301A), new(0xFFC9A0, 0xE08A5A)), RarityLook.Common),
        Second = new(ChestModel.Silver, Art.Icon.ChestOf(new(0xDCE6F8, 0x94A6CC), new(0xB4C4E2, 0x6E82AE), new(0xFFFFFF, 0xC8D6EE)), RarityLook.Rare),
        First = new(ChestModel.Gold, Art.Icon.ChestOf(new(0xFFDC5A, 0xF09A14), new(0xFFC02E, 0xC87A0C), new(0xFFF6B8, 0xFFD24A)), RarityLook.Legendary);
}
