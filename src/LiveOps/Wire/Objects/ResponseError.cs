namespace LiveOps;

/// <summary>Why the backend refused a call.</summary>
public enum ResponseError : byte
{
    None, MustBeNotEmpty, InvalidLength, InvalidCharacters, Duplicate, HasAlreadyChanged, NotAvailable,
    InvalidData, NotFound, InvalidCount, NotActive,
}
