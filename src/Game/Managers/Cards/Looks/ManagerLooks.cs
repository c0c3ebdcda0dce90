namespace Game;

/// <summary>Who is on each manager's card, by the card's id.</summary>
public static partial class ManagerLooks
{
    public static IReadOnlyDictionary<string, PersonLook> All { get; } =
        new[] { Cars(), Rest(), Deals(), Fuel(), Fun(), Legends() }.SelectMany(crew => crew)
            .Concat(EventManager.All.Select(one => KeyValuePair.Create(one.Key, one.Value.Look))).ToDictionary();
}
