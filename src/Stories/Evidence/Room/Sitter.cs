namespace Stories;

/// <summary>Gets a picture somebody's face.</summary>
sealed class Sitter(PersonLook who, Emotion mood, Image picture) : Component
{
    void Construct(Portraits portraits) => picture.Sprite = portraits.Of(who, mood);
}
