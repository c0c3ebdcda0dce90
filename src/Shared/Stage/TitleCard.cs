namespace Shared;

/// <summary>What has happened between two parts of a scene.</summary>
/// <param name="Text">Its key.</param>
/// <param name="Picture">Makes a model of it.</param>
public sealed record TitleCard(string Text, Func<Node> Picture);
