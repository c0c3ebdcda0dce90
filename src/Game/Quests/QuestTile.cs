namespace Game;

/// <summary>The picture of a quest on a tile of its colour.</summary>
public sealed class QuestTile(Image tile, Image picture) : Component
{
    CarsConfig _visitors = CarsConfig.Highway;
    Portraits _portraits;
    Quest? _quest;

    /// <summary>Some tiles have their quest before they have a place on the screen.</summary>
    void Construct(LevelPlan level, Portraits portraits)
    {
        (_visitors, _portraits) = (level.Visitors, portraits);
        if (_quest is not null)
            Show(_quest);
    }

    public void Show(Quest quest)
    {
        _quest = quest;
        (picture.Sprite, tile.Sprite) = (PictureOf(quest), Surfaces.Panel(quest.Tones, Rect.Width * .24f, width: 5, shadow: false));
    }

    /// <summary>On levels where customers don't come by car, their own picture takes the place of the car.</summary>
    Sprite PictureOf(Quest quest) => quest.Icon == Art.Icon.Car && _visitors != CarsConfig.Highway ? _portraits.Of(_visitors.Pairs[0].Kind.Portrait) : quest.Icon;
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
