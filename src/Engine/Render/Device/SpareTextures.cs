using Raylib_cs;

namespace Engine;

/// <summary>
/// Textures that were just freed. Faces, portraits and pages of the atlas come one after the other in the same size, and room for a new
/// one takes longer than all that is drawn into it.
/// </summary>
sealed class SpareTextures
{
    /// <summary>Frames for which a texture may wait, how many of them do, and up to how many pixels.</summary>
    const int LongestRest = 10, Most = 4, Largest = 800 * 800;

    readonly List<(uint Id, int Width, int Rows, bool Mipmaps, int Frames)> _textures = [];

    /// <summary>A texture of this size with any old content, if there is one.</summary>
    public uint? Take(int width, int rows, bool mipmaps)
    {
        var found = _textures.FindIndex(spare => (spare.Width, spare.Rows, spare.Mipmaps) == (width, rows, mipmaps));
        if (found < 0)
            return null;
        var id = _textures[found].Id;
        _textures.RemoveAt(found);
        return id;
    }

    public void Keep(uint id, int width, int rows, bool mipmaps)
    {
        if (width * rows > Largest)
        {
            Rlgl.UnloadTexture(id);
            return;
        }
        if (_textures.Count == Most)
            Unload(0);
        _textures.Add((id, width, rows, mipmaps, 0));
    }

    /// <summary>Called in each frame that is drawn.</summary>
    public void Age()
    {
        for (var i = _textures.Count - 1; i >= 0; i--)
            if (_textures[i].Frames == LongestRest)
                Unload(i);
            else
                _textures[i] = _textures[i] with { Frames = _textures[i].Frames + 1 };
    }

    void Unload(int index)
    {
        Rlgl.UnloadTexture(_textures[index].Id);
        _textures.RemoveAt(index);
    }
}
