using System.Security.Cryptography;

namespace Engine;

/// <summary>The raw keys in one file of a data folder. A damaged file is put aside and gives way to the last good one.</summary>
public sealed class KeyValueStore : MemoryStore
{
    readonly DataFolder _folder;
    readonly string _name;
    readonly Action<string> _report;
    readonly Lock _saving = new();

    /// <param name="report">Is told when a file was damaged or a save failed.</param>
    public KeyValueStore(DataFolder folder, string name, Action<string> report)
    {
        (_folder, _name, _report) = (folder, name, report);
        if (TryLoad(_name))
            return;
        var damaged = PutAside(_name);
        if (TryLoad(LastGood))
        {
            _report($"{_name} could not be read: the last good save is used");
            return;
        }
        var older = PutAside(LastGood);
        LostFile = damaged ?? older;
        if (LostFile is not null)
            _report($"{_name} and the last good save could not be read: the store starts empty");
    }

    /// <summary>Where the content lies that couldn't be read, if the store had to start empty.</summary>
    public string? LostFile { get; }

    string LastGood => _name + ".last";

    public override bool Save() => Write(Capture());

    public override void SaveInBackground()
    {
        var state = Capture();
        Task.Run(() => Write(state));
    }

    (int Version, byte[] Content) Capture()
    {
        lock (Gate)
            return (Version, HasChanges ? Encode() : []);
    }

    bool Write((int Version, byte[] Content) state)
    {
        lock (_saving)
        {
            // A later save may have been quicker.
            if (state.Version <= SavedVersion)
                return true;
            try
            {
                _folder.Write(_name, state.Content, keepOldAs: LastGood);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Trouble = new(Path.Combine(_folder.Path, _name), error.IsDiskFull, (Trouble?.Failures ?? 0) + 1);
                _report($"{_name} could not be saved: {error.Message}");
                return false;
            }
            Trouble = null;
            SavedVersion = state.Version;
            return true;
        }
    }

    string? PutAside(string name) => _folder.Exists(name) ? _folder.PutAside(name) : null;

    /// <summary>A hash of all that follows, then the entries.</summary>
    byte[] Encode()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(new byte[SHA256.HashSizeInBytes]);
        writer.Write(Values.Count);
        foreach (var (key, value) in Values)
        {
            writer.Write(key);
            switch (value)
            {
                case int number:
                    writer.Write('i');
                    writer.Write(number);
                    break;
                case float number:
                    writer.Write('f');
                    writer.Write(number);
                    break;
                case string text:
                    writer.Write('s');
                    writer.Write(text);
                    break;
            }
        }
        var content = stream.ToArray();
        SHA256.HashData(content.AsSpan(SHA256.HashSizeInBytes), content);
        return content;
    }

    bool TryLoad(string name)
    {
        var content = _folder.Read(name);
        if (content is null || content.Length <= SHA256.HashSizeInBytes)
            return false;
        var hash = content.AsSpan(0, SHA256.HashSizeInBytes);
        if (!hash.SequenceEqual(SHA256.HashData(content.AsSpan(hash.Length))))
            return false;

        using var reader = new BinaryReader(new MemoryStream(content, hash.Length, content.Length - hash.Length));
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var key = reader.ReadString();
            Values[key] = reader.ReadChar() switch
            {
                'i' => reader.ReadInt32(),
                'f' => reader.ReadSingle(),
                _ => (object)reader.ReadString(),
            };
        }
        return true;
    }
}
