namespace Gallery;

/// <summary>How the scenes of Oregon shall look.</summary>
sealed partial class OregonArt : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("oregon-art", "oregon-faces", Faces);
        yield return new("oregon-art", "oregon-cast", Company);
        yield return new("oregon-art", "oregon-bill", Bill);
    }
}
