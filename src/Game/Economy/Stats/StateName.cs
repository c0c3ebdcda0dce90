namespace Game;

/// <summary>The states that the highway runs through, in the order of the story.</summary>
public enum StateName
{
    None = -1,
    Nevada = 0,
    Oregon = 1,
    California = 2,
}
