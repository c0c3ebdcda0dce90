namespace Features;

/// <param name="Address">Of the chat's service. With a token, messages can be answered there, and files uploaded.</param>
/// <param name="MessageUrl">Takes plain messages without a token.</param>
/// <param name="Channel">The id of the channel that gets everything.</param>
sealed record TeamChatSettings(string? Address = null, string? MessageUrl = null, string? Token = null, string? Channel = null);
