namespace Engine;

/// <summary>Tells apart what systems say when a file can't be written, for they all say it in numbers of their own.</summary>
public static class FileErrors
{
    extension(Exception error)
    {
        /// <summary>The disk is full, or the player has no more room on it.</summary>
        public bool IsDiskFull => error.Says(windows: 112, linux: 28, mac: 28) || error.Says(windows: 39, linux: 122, mac: 69);

        /// <summary>The disk can only be read.</summary>
        public bool IsDiskLocked => error.Says(windows: 19, linux: 30, mac: 30);

        /// <summary>Another program holds the file.</summary>
        public bool IsFileInUse => error.Says(windows: 32, linux: 11, mac: 35);

        /// <summary>Another program holds the file, perhaps only for a moment. Windows has many words for that, and some are those for a file that isn't ours.</summary>
        public bool MayPass => error.IsFileInUse || OperatingSystem.IsWindows()
            && (error is UnauthorizedAccessException || error is IOException && (error.HResult & 0xFFFF) is 33 or 1175 or 1176 or 1177);

        bool Says(int windows, int linux, int mac) => error is IOException
            && (OperatingSystem.IsWindows() ? (error.HResult & 0xFFFF) == windows : error.HResult == (OperatingSystem.IsMacOS() ? mac : linux));
    }
}
