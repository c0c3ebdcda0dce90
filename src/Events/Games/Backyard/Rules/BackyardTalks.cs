namespace Events;

/// <summary>The longer talks in the garden. Games without lessons leave them out.</summary>
sealed class BackyardTalks(DialogueService talks)
{
    static readonly PlayerDialogueConfig June = PlayerDialogueConfig.HeroLeft, Victor = PlayerDialogueConfig.BadGuy, Vivian = PlayerDialogueConfig.VictorsWife;

    static readonly PlayerDialogueScreenModel Welcome = new("victor_backyard_start_1",
        new(Victor, "backyard_welcome_0", Mood.Grin), new(Vivian, "backyard_welcome_1", Mood.Smirk),
        new(Victor, "backyard_welcome_2", Mood.Worried), new(Victor, "backyard_welcome_3", Mood.Surprised));

    static readonly PlayerDialogueScreenModel Asides = new("victor_backyard_start_2",
        new(June, "backyard_welcome_4", Mood.Smirk), new(June, "backyard_welcome_5", Mood.Happy));

    static readonly PlayerDialogueScreenModel Receipts = new("victor_backyard_end",
        new(Vivian, "backyard_end_0", Mood.Surprised), new(Victor, "backyard_end_1", Mood.Worried), new(Vivian, "backyard_end_2", Mood.Cool),
        new(Vivian, "backyard_end_3", Mood.Grumpy), new(Vivian, "backyard_end_4", Mood.Grumpy), new(Vivian, "backyard_end_5", Mood.Angry),
        new(Vivian, "backyard_end_6", Mood.Angry), new(Vivian, "backyard_end_7", Mood.Cool));

    /// <summary>Victor says that there is nothing in his garden, and Vivian hands out shovels.</summary>
    public Task WelcomeAsync(CancellationToken token) => talks.PlayAsync(Welcome, token);

    /// <summary>June's comment on the welcome.</summary>
    public Task AddAsync(CancellationToken token) => talks.PlayAsync(Asides, token);

    /// <summary>The talk after the last chest.</summary>
    public Task EndAsync(CancellationToken token) => talks.PlayAsync(Receipts, token);
}
