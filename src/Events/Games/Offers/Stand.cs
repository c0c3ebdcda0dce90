namespace Events;

/// <summary>The salesman of the exchange has found out that he can be in several places at once. This is one of them.</summary>
/// <param name="Title">The key of what it is called.</param>
/// <param name="Ink">Around its letters.</param>
/// <param name="Head">Who works there, in his hat.</param>
/// <param name="Wall">What is behind him.</param>
/// <param name="Board">On which the goods stand.</param>
sealed record Stand(string Title, uint Ink, OfferFace Face, Action<MeshBuilder> Head, Func<Node> Wall, Finish Board, Finish Front, Finish Seams);
