namespace Playhouse.Shell;

/// <summary>Settings, languages, and what grown-ups should read.</summary>
internal static class ParentScreens
{
    public static ScreenData[] All => [];
}
