namespace Playhouse.Shell;

/// <summary>The shapes of screens that layouts tell apart.</summary>
public enum ScreenResolutionType
{
    Type16X9,
    Type195X9,
    Type4X3,
}
