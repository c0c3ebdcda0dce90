namespace Art;

/// <summary>What life has left on a face.</summary>
[Flags]
public enum FaceMarks
{
    None = 0,
    Freckles = 1,
    Wrinkles = 2,
    Stubble = 4,
    BushyBrows = 8,
}
