namespace Playhouse.Shell;

/// <summary>One sentence, and a button or two.</summary>
internal static class AlertScreens
{
    public static ScreenData[] All => [];
}
