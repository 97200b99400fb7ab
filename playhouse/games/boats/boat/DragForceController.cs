namespace Playhouse.Games.Boats;

/// <summary>Limits how hard a finger pulls the boat: less in the air than under water, from where it must come up.</summary>
public sealed class DragForceController : SeaOnlyComponent
{
    private const float InAir = 50;
    private const float UnderWater = 300;

    private bool _setForce = true;

    protected override void OnStep()
    {
        if (!Boat.isUnderWater)
            Boat.joint.MaxForce = InAir;
        else if (_setForce)
            Boat.joint.MaxForce = UnderWater;
        _setForce = !Boat.isUnderWater;
        Boat.joint.MaxForce = MathF.Min(Boat.joint.MaxForce, UnderWater);
    }
}
