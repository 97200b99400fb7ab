/*
 * Raises or lowers the sea's ForceFactor while the boat is in the trigger, and on exit puts back
 * the value read at the start.
 */
namespace Playhouse.Games.Boats;

/// <summary>Where the sea pushes the boat harder, such as over a sandbank.</summary>
public sealed class ChangeBoatSpeed : Component, ITriggerStay, ITriggerExit
{
    internal float _forceFactor = 120;
    internal float _onSandForceFactor = 200;

    private float _initForceFactor;

    protected override void OnStart() => _initForceFactor = BoatFloat.instance?.ForceFactor ?? 0;

    public void OnTriggerStay(Collider other)
    {
        // Set anew on every stay, so a change of onSand counts while the boat is still inside.
        if (other.IsBoat() && BoatFloat.instance is { } sea)
            sea.ForceFactor = BoatDrag.instance is { onSand: true } ? _onSandForceFactor : _forceFactor;
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.IsBoat())
            BoatFloat.instance?.ForceFactor = _initForceFactor;
    }
}
