namespace LiveOps;

/// <summary>Where the game runs, as the rules of the balance name it.</summary>
public enum AppPlatform : short
{
    Editor, Android, Ios, Windows, MacOs,
}
