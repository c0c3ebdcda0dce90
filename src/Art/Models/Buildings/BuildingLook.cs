namespace Art;

/// <summary>How far a business has come, as one sees it from the road.</summary>
public enum BuildingLook
{
    /// <summary>Bare ground behind a fence, for sale.</summary>
    Empty,
    Built,

    /// <summary>With pennants, bunting and lamps.</summary>
    Decorated,

    /// <summary>Between palms, on new paving with a border in the colour of the business.</summary>
    Renovated,
}
