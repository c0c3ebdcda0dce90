namespace Shared;

/// <summary>Says what has happened between two parts of a scene.</summary>
/// <param name="Text">The key of the text.</param>
/// <param name="Picture">Builds a model that shows it.</param>
public sealed record TitleCard(string Text, Func<Node> Picture);
