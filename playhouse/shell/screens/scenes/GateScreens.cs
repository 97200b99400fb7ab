namespace Playhouse.Shell;

/// <summary>The sums that keep children out.</summary>
internal static class GateScreens
{
    public static ScreenData[] All => [];
}
