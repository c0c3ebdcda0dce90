namespace Engine;

/// <summary>Why nothing can be saved.</summary>
/// <param name="File">The file that can't be written.</param>
/// <param name="Failures">Saves that have failed in a row.</param>
public sealed record SaveTrouble(string File, bool IsDiskFull, int Failures);
