namespace Gallery;

/// <summary>The people of Oregon, in all their moods.</summary>
sealed partial class OregonArt : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("oregon-art", "oregon-faces", Faces);
        yield return new("oregon-art", "oregon-cast", Company);
    }
}
