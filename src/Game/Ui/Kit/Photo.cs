using Engine;

namespace Game;

partial class Kit
{
    /// <summary>A thing that fills a square or stands on its lower edge. It costs no more than an icon.</summary>
    public Image Photo(Trinket thing, float size)
    {
        var photo = Make(thing.Name, new Image { TakesTaps = false }, size, size);
        photo.Node.Add(new Snapshot(thing, photo));
        return photo;
    }
}

/// <summary>Gets a picture its photograph.</summary>
sealed class Snapshot(Trinket thing, Image picture) : Component
{
    void Construct(Portraits portraits) => picture.Sprite = portraits.Of(thing);
}
