namespace Stories;

/// <summary>The room in which a state stands as a model.</summary>
sealed class Showroom : Place
{
    public static Place Make(Kit kit, Texture wall, params ReadOnlySpan<Node> parts)
    {
        var room = Kit.Make("showroom", new Showroom { CloseButton = kit.CloseButton().At(Corner.TopRight, -29, -22) });
        var stage = kit.Upright("stage").With(parts);
        room.Node.Add(new Fitted(stage) { Spreads = true });
        return room.Furnish(kit.Tiled(wall, 380), kit.Surface(Papers.Night).Fill().Shining(.75f), stage);
    }
}
