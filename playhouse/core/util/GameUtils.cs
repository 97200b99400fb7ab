namespace Playhouse.Core;

/// <summary>What kind of screen the game runs on.</summary>
public static class GameUtils
{
    public enum GameAspectRatio
    {
        FourToThree,
        SixteenToNine,
        NineteenToNine,
    }

    public static GameAspectRatio GetAspectRatio() => GetAspectRatio(Screen.Width, Screen.Height);

    /// <summary>Large and on a machine with memory for large pictures.</summary>
    public static bool IsRetinaScreen() => Math.Max(Screen.Width, Screen.Height) > 1300 && ThisDevice.MemoryMiB > 1000;

    /// <summary>Upright screens count as the longest.</summary>
    internal static GameAspectRatio GetAspectRatio(int width, int height) => (width / (float)height) switch
    {
        >= 2.1f => GameAspectRatio.NineteenToNine,
        >= 1.7f => GameAspectRatio.SixteenToNine,
        > 1.3f => GameAspectRatio.FourToThree,
        _ => GameAspectRatio.NineteenToNine,
    };
}
