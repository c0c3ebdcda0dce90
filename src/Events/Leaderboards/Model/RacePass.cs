namespace Events;

/// <summary>The way from a race to the pass of its event, which the same points fill.</summary>
/// <param name="Ready">Prizes that wait in it.</param>
public sealed record RacePass(Sprite Mark, int Ready, Action Show);
