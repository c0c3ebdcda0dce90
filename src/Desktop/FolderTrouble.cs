using Engine;

namespace Desktop;

/// <summary>Says why the game can't use the player's files, and what helps.</summary>
static class FolderTrouble
{
    const string Elsewhere = "Or start the game with --data and another folder.";

    public static bool Explains(Exception exception) => exception is IOException or UnauthorizedAccessException;

    /// <summary>Says what went wrong in the system's own words, for they name the file.</summary>
    public static string Explain(Exception exception, string folder) => exception is GameIsOpenException
        ? exception.Message
        : $"The game can't keep its files in {folder}:\n{exception.Message}\n\n{GetHelp(exception)}";

    static string GetHelp(Exception exception) =>
        exception.IsDiskFull ? "The disk is full. Please delete something big." :
        exception.IsDiskLocked ? $"The disk is locked. Please unlock it. {Elsewhere}" :
        $"Please make sure that all in there is yours to read and to write. {Elsewhere}";
}
