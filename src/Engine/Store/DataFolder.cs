namespace Engine;

/// <summary>A folder for the player's files, for his eyes only. They are read and written whole, and no name leads out of it.</summary>
public sealed class DataFolder
{
    const string Unfinished = ".new";

    const UnixFileMode Owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    readonly Lock _writing = new();

    public DataFolder(string path)
    {
        Path = System.IO.Path.GetFullPath(path);
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(Path);
        else
            Directory.CreateDirectory(Path, Owner | UnixFileMode.UserExecute);
    }

    public string Path { get; }

    /// <summary>A folder inside this one, made when it is missing. A file in its place is put aside.</summary>
    public DataFolder Folder(string name)
    {
        if (Exists(name))
            PutAside(name);
        return new(Locate(name));
    }

    /// <summary>The names of the files directly in the folder, in alphabetical order.</summary>
    public IReadOnlyList<string> List() =>
        [.. Directory.EnumerateFiles(Path)
            .Select(file => System.IO.Path.GetFileName(file))
            .Where(name => !name.EndsWith(Unfinished))
            .Order(StringComparer.Ordinal)];

    public bool Exists(string name) => File.Exists(Locate(name));

    public void Delete(string name)
    {
        if (Exists(name))
            File.Delete(Locate(name));
    }

    /// <summary>Makes room for a new file and loses nothing: neither this one nor what was put aside before.</summary>
    /// <returns>Where it lies now.</returns>
    public string PutAside(string name)
    {
        var aside = Locate(name) + ".unreadable";
        for (var i = 2; File.Exists(aside); i++)
            aside = $"{Locate(name)}.unreadable{i}";
        File.Move(Locate(name), aside);
        return aside;
    }

    /// <summary>The whole file, or null when there is none.</summary>
    public byte[]? Read(string name) => Exists(name) ? File.ReadAllBytes(Locate(name)) : null;

    /// <summary>Reads a file even while it is being written, as the log always is.</summary>
    public string? ReadText(string name)
    {
        if (!Exists(name))
            return null;
        using var reader = new StreamReader(new FileStream(Locate(name), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        return reader.ReadToEnd();
    }

    public async Task<byte[]?> ReadAsync(string name, CancellationToken token = default) =>
        Exists(name) ? await File.ReadAllBytesAsync(Locate(name), token) : null;

    /// <summary>
    /// Puts the content beside the old file and swaps it in once it is safely on the disk, so that a reader finds
    /// either all of the old or all of the new. The old file can be kept under another name.
    /// </summary>
    public void Write(string name, ReadOnlySpan<byte> content, string? keepOldAs = null, CancellationToken token = default)
    {
        var path = Locate(name);
        lock (_writing)
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            using (var file = Insist(() => Create(path + Unfinished)))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            token.ThrowIfCancellationRequested();
            Insist(() => Swap(path, keepOldAs is null ? null : Locate(keepOldAs)));
        }
    }

    /// <summary>The same for what is too large to be held whole: it is written piece by piece.</summary>
    public void Write(string name, Action<Stream> write)
    {
        var path = Locate(name);
        lock (_writing)
        {
            using (var file = Insist(() => Create(path + Unfinished)))
            {
                write(file);
                file.Flush(flushToDisk: true);
            }
            Insist(() => Swap(path, null));
        }
    }

    public void WriteText(string name, string text) => Write(name, System.Text.Encoding.UTF8.GetBytes(text));

    public Task WriteAsync(string name, ReadOnlyMemory<byte> content, CancellationToken token = default) =>
        Task.Run(() => Write(name, content.Span, token: token), token);

    /// <summary>
    /// Tries again for a while, because virus scanners and backups hold files for a moment. After the last save of all, no later one would
    /// make up for a failure.
    /// </summary>
    static T Insist<T>(Func<T> use)
    {
        const int longestPause = 640;
        for (var pause = 10; ; pause *= 2)
            try
            {
                return use();
            }
            catch (Exception error) when (error.MayPass && pause <= longestPause)
            {
                Thread.Sleep(pause);
            }
    }

    static bool Swap(string path, string? old)
    {
        if (old is not null && File.Exists(path))
            File.Replace(path + Unfinished, path, old);
        else
            File.Move(path + Unfinished, path, overwrite: true);
        return true;
    }

    static FileStream Create(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = Owner;
        return new(path, options);
    }

    string Locate(string name)
    {
        var path = System.IO.Path.GetFullPath(System.IO.Path.Combine(Path, name));
        return path.StartsWith(Path + System.IO.Path.DirectorySeparatorChar)
            ? path
            : throw new ArgumentException($"'{name}' is no name inside the data folder", nameof(name));
    }
}
