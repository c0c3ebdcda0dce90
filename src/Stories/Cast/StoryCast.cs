namespace Stories;

/// <summary>Who plays in the scenes, beside June and her opponent.</summary>
sealed class StoryCast : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } = new Dictionary<DialoguePlayerType, PersonLook>
    {
        [DialoguePlayerType.Girl] = Cast.Lily,
        [DialoguePlayerType.Visitor] = Cast.Boone,
        [DialoguePlayerType.VictorsWife] = Cast.Vivian,
        [DialoguePlayerType.Agents] = Players.Salt,
        [DialoguePlayerType.FakeWorker] = Players.RealWorker,
        [DialoguePlayerType.Goon] = Players.Alvin,
        [DialoguePlayerType.Cop] = Cast.Turner,
        [DialoguePlayerType.Anon] = Players.Nobody,
        [DialoguePlayerType.Conrad] = Cast.Conrad,
        [DialoguePlayerType.CultistFoam] = Friends.Member(0),
        [DialoguePlayerType.Trucker] = Cast.DustyOnMonday,
        [DialoguePlayerType.TruckerClean] = Cast.Dusty,
        [DialoguePlayerType.Sabrina] = Cast.Sabrina,
        [DialoguePlayerType.Lumberjack] = Cast.Jack(),
        [DialoguePlayerType.Larry] = Cast.Larry,
    };
}
