namespace Art;

/// <summary>The measures that an expression is made of, in heights of the head unless they are shares. Y runs down.</summary>
enum FaceFeature
{
    BrowHeight, BrowInner, BrowOuter, BrowArch,
    /// <summary>One brow up, the other down.</summary>
    BrowTilt,
    /// <summary>How far the upper lids cover the eyes, as a share.</summary>
    Lids,
    /// <summary>Lids that fall towards the nose.</summary>
    LidSlant,
    GazeX, GazeY,
    /// <summary>Stars instead of irises, as a share.</summary>
    Stars,
    /// <summary>The same with hearts.</summary>
    Hearts,
    MouthWidth,
    /// <summary>Where the corners are, above or below the middle of the mouth.</summary>
    MouthCorners,
    /// <summary>One corner up, the other down.</summary>
    MouthTilt,
    /// <summary>Where the line between the lips is pulled to.</summary>
    MouthBend,
    MouthOpening,
    /// <summary>From a laugh to an O, as a share.</summary>
    MouthRoundness,
}
