/*
 * Looks up the line renderer once at the start, then moves its two points to top and mount late in
 * each frame.
 */
namespace Playhouse.Games.Cars;

/// <summary>Draws the rod of an antenna to its top, a loose body that sways.</summary>
public sealed class AntennaBody : Component
{
    internal Transform? _top;
    internal Transform? _mount;

    private LineRenderer? _lineRenderer;

    protected override void OnStart()
    {
        if (_top == null)
            Log.Warn("Set top of antenna");
        else if (_mount == null)
            Log.Warn("Set mount of antenna");
        else if ((_lineRenderer = Get<LineRenderer>()) is { } rod)
            (rod.IsInWorld, rod.Points) = (true, [_top.Position, _mount.Position]);
    }

    protected override void OnLateFrame()
    {
        // The renderer is kept only if both ends were set, so a rod here means that neither is
        // null.
        if (_lineRenderer is { } rod)
            (rod.Points[0], rod.Points[1]) = (_top!.Position, _mount!.Position);
    }
}
