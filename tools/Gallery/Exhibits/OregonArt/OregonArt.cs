namespace Gallery;

/// <summary>Who plays in Oregon, in all moods.</summary>
sealed partial class OregonArt : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("oregon-art", "oregon-faces", Faces);
        yield return new("oregon-art", "oregon-cast", Company);
    }
}
