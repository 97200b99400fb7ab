/*
 * Keeps a box as an asset; ScreenPositionClamper.ChangeData copies it as the background's size.
 */
namespace Playhouse.Gameplay;

public class BoundsData : Asset
{
    internal Bounds _boundsExtents;

    public Bounds BoundsExtents => _boundsExtents;
}
