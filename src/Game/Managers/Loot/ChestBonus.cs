namespace Game;

/// <summary>By how many percent there is more in a chest than in others of its kind. Only whole pieces are added.</summary>
/// <param name="Managers">More cards.</param>
/// <param name="Resource">More of what managers are upgraded with.</param>
public readonly record struct ChestBonus(int Managers, int Resource)
{
    /// <summary>The argument of a chest's reward that says so.</summary>
    public const string OfManagers = "managersBonus", OfResource = "resourceBonus";

    public static ChestBonus Of(Reward chest) => new(chest.TryGetArg(OfManagers, out var managers) ? managers : 0, chest.TryGetArg(OfResource, out var resource) ? resource : 0);

    public int MoreManagers(int amount) => More(amount, Managers);
    public int MoreResource(int amount) => More(amount, Resource);

    static int More(int amount, int percent) => amount + amount * percent / 100;
}
