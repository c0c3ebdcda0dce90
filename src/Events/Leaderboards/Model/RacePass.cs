namespace Events;

/// <summary>Leads from a race to the pass of the same event, which the same points fill.</summary>
/// <param name="Ready">How many rewards can be taken there.</param>
public sealed record RacePass(Sprite Mark, int Ready, Action Show);
