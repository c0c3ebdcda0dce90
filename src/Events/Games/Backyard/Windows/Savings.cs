namespace Events;

/// <summary>Victor's five chests, in the order in which they are won.</summary>
public static class Savings
{
    public static readonly IReadOnlyList<(string Name, ChestModel Chest)> All =
    [
        ("backyard_small_change", ChestModel.Wooden), ("backyard_lunch_money", ChestModel.Blue), ("backyard_rainy_day", ChestModel.Violet),
        ("backyard_nest_egg", ChestModel.Red), ("backyard_pension", ChestModel.Gold),
    ];
}
