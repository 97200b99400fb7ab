namespace Playhouse.Shell;

/// <summary>How a screen's panel comes and goes.</summary>
public enum ScreenShowType
{
    Move,
    Scale,
}
