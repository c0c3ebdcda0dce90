using Engine;

namespace Game;

/// <summary>The picture of a quest on a tile of its colour.</summary>
public sealed class QuestTile(Image tile, Image picture) : Component
{
    public void Show(Quest quest) => (picture.Sprite, tile.Sprite) = (quest.Icon, Surfaces.Panel(quest.Tones, Rect.Width * .24f, width: 5, shadow: false));
}

partial class Kit
{
    public QuestTile QuestTile(float size)
    {
        var (tile, picture) = (Icon(Art.Icon.Quest, size), Icon(Art.Icon.Quest, size * .84f));
        var both = new QuestTile(tile, picture);
        tile.Node.Add(both);
        return both.With(picture);
    }
}
