namespace Playhouse.Games.Boats;

/// <summary>Limits how hard a finger pulls the boat: less in the air than under water, from where it must come up.</summary>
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
