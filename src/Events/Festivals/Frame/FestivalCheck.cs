namespace Events;

/// <summary>When the game starts, finds the texts that a festival lacks. Otherwise, its signs would be empty.</summary>
sealed class FestivalCheck
{
    public FestivalCheck(IEnumerable<IFestival> festivals)
    {
        string[] faults =
        [
            .. from look in festivals.Select(festival => festival.Plan.Look)
               from part in new[] { "title", "invitation", "prizes", "feed", "page_1", "page_2", "page_3", "rule_stars", "soon", "closing" }
               where $"{look.Name}_{part}".Localized() == ""
               select $"Add the text \"{look.Name}_{part}\" to those of the festival.",
        ];
        if (faults is not [])
            throw new InvalidOperationException(string.Join('\n', faults));
    }
}
