namespace Playhouse.Gameplay;

public enum ScrollType
{
    Horizontal,
    Vertical,
    Rounded,
}
