namespace Game;

/// <summary>The parts that the story has to give.</summary>
public enum DialoguePlayerType
{
    Hero, BadGuy, Girl, OldMan, Visitor, Agents, FakeWorker, Goon, Cop, VictorsWife, Sabrina, Anon, Lumberjack, Larry, Conrad,
    Trucker, TruckerClean, CultistFoam, Romano, Dolly, Roxy, Donny, Buck, Cassey, Harpert, MrsVung, Worker, Scarlett, Joey, Leo,
}
