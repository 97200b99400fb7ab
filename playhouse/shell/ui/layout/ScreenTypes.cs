namespace Playhouse.Shell;

public static class ScreenTypes
{
    /// <param name="aspect">Width over height; null, where nothing is shown, counts as 4:3.</param>
    public static ScreenType Of(float? aspect) => aspect switch
    {
        > 2.1f => ScreenType.Type19_5x9,
        > 1.9f => ScreenType.Type18x9,
        > 1.6f => ScreenType.Type16x9,
        _ => ScreenType.Type4x3,
    };
}
