namespace Stories;

/// <summary>Puts somebody's face into a picture.</summary>
sealed class Sitter(PersonLook who, Emotion mood, Image picture) : Component
{
    void Construct(Portraits portraits) => picture.Sprite = portraits.Of(who, mood);
}
