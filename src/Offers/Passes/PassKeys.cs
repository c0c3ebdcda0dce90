namespace Offers;

/// <summary>Where each pass saves the days that it still pays, and when it last did.</summary>
static class PassKeys
{
    [IntPrefKey("GmPs7Dy")] public const string GemWeekDays = "GemPassWeekDays";
    [StringPrefKey("GmPs7Cl")] public const string GemWeekClaimed = "GemPassWeekClaimed";
    [IntPrefKey("GmPs30Dy")] public const string GemMonthDays = "GemPassMonthDays";
    [StringPrefKey("GmPs30Cl")] public const string GemMonthClaimed = "GemPassMonthClaimed";
    [IntPrefKey("ATRSDy")] public const string TicketDays = "AdTicketRegularSubDays";
    [StringPrefKey("ATRSCl")] public const string TicketsClaimed = "AdTicketRegularSubClaimed";
    [IntPrefKey("ATVSDy")] public const string VipTicketDays = "AdTicketVIPSubDays";
    [StringPrefKey("ATVSCl")] public const string VipTicketsClaimed = "AdTicketVIPSubClaimed";
}
