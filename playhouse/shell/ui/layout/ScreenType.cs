namespace Playhouse.Shell;

/// <summary>The shapes of screens for which the vehicles' scenes have layouts.</summary>
public enum ScreenType
{
    Type4x3 = 0,
    Type16x9 = 1,
    Type18x9 = 2,
    Type19_5x9 = 3,
}
