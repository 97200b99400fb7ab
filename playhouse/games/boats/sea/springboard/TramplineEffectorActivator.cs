namespace Playhouse.Games.Boats;

/// <summary>The beginning of a springboard: only a boat that comes this way is sped up.</summary>
public sealed class TramplineEffectorActivator : BoatDetection
{
    public bool isFromStart { get; private set; }

    protected override void OnBoatStay(BoatDrag boat) => isFromStart = true;

    protected override void OnBoatExit(BoatDrag boat) => isFromStart = false;
}
