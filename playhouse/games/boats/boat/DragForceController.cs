namespace Playhouse.Games.Boats;

/// <summary>Above the water a finger can't pull harder than this; from below, it brings the boat up.</summary>
public sealed class DragForceController : AtSea
{
    private const float InAir = 50;
    private const float UnderWater = 300;

    private bool _setForce = true;

    protected override void OnStep()
    {
        var boat = Get<BoatDrag>()!;
        if (!boat.isUnderWater)
            boat.joint.MaxForce = InAir;
        else if (_setForce)
            boat.joint.MaxForce = UnderWater;
        _setForce = !boat.isUnderWater;
        boat.joint.MaxForce = MathF.Min(boat.joint.MaxForce, UnderWater);
    }
}
