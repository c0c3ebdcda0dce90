namespace Game;

/// <summary>The parts that the story has to give.</summary>
public enum DialoguePlayerType
{
    Hero, BadGuy, Girl, OldMan, Visitor, Agents, FakeWorker, Goon, Cop, VictorsWife, Sabrina, Anon, Lumberjack, GirlNaked, Larry, Conrad,
    Trucker, TruckerClean, GirlWithPhone, CultistFoam, HeroCultistUnmasked, Scarlett, Romano, Dolly, Mayor, TaxOfficer, Biker, Roxy, Donny,
    Buck, Cassey, MafiaJoe, MafiaLeo, MafiaLeoAlive, Harpert, MrsVung, Worker,
}
