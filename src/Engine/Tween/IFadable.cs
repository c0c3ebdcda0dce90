namespace Engine;

/// <summary>Can be seen through: graphics, texts and groups.</summary>
public interface IFadable
{
    float Alpha { get; set; }
}

/// <summary>Has a colour of its own.</summary>
public interface ITinted
{
    Color Color { get; set; }
}

/// <summary>Has a place: a node, one of its components or the transform itself.</summary>
public interface IPlaced
{
    Transform Transform { get; }
}
