namespace Game;

partial class Kit
{
    /// <summary>A picture of a small model, which stands on its lower edge. The model is drawn only once, so the picture is as cheap as an icon.</summary>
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
