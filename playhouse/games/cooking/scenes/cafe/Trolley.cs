/*
 * Moves a trolley through its mover, and turns the wheels by the distance really covered in each
 * frame, whichever way it moves.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Holds a room, folded up, and rolls where it is sent.</summary>
internal sealed class Trolley : Component
{
    internal CookingRoom _room = null!;
    internal ToPositionMover _way = null!;
    internal Transform[] _wheels = [];

    /// <summary>In units.</summary>
    private const float WheelRadius = 0.42f;

    private float _x;

    protected override void OnStart()
    {
        // Keeps the starting place, to which RollHome returns.
        _way._mover.SetCurrentPositionAsInit();
        _x = Transform.LocalPosition.X;
    }

    protected override void OnLateFrame()
    {
        // Rolling 0.42 units to the right, one wheel radius, turns the wheels by about -57.3
        // degrees.
        var rolled = Transform.LocalPosition.X - _x;
        _x += rolled;
        foreach (var wheel in _wheels)
            wheel.Angle -= rolled / WheelRadius * Calc.ToDegrees;
    }

    public void RollTo(float x)
    {
        _way._mover._sequenceData._vector3values = [Transform.LocalPosition with { X = x }];
        _way.Begin();
    }

    public void RollHome() => _way.ResetToDefault();
}
