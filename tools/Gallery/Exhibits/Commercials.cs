namespace Gallery;

/// <summary>The commercials that the player can watch for a reward: <c>-- strip ad-tires --shot FILE</c>.</summary>
sealed class Commercials : IExhibits
{
    public IEnumerable<Exhibit> List() => Commercial.All.Select(commercial => new Exhibit("commercials", "ad-" + commercial.Name, game =>
        CommercialBreak.Open(game.Scenes.Add(new("commercial") { Unscaled = true }, activate: false), commercial, new(game, "gallery"))));
}
