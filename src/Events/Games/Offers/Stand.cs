namespace Events;

/// <summary>The counter of one event, where a raccoon sells the backend's offers for it.</summary>
/// <param name="Title">The text key of its name.</param>
/// <param name="Ink">The outline of letters.</param>
/// <param name="Head">Builds the raccoon's head with his hat.</param>
/// <param name="Wall">Makes what is behind him.</param>
/// <param name="Board">The top of the counter.</param>
sealed record Stand(string Title, uint Ink, OfferFace Face, Action<MeshBuilder> Head, Func<Node> Wall, Finish Board, Finish Front, Finish Seams);
