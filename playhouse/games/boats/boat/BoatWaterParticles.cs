/*
 * Thickens or stops the wake and moves it to one end of the hull, going by the boat's sideways
 * speed. OnFrame works only between InitializeParticles, which OnBoatsLoaded calls, and
 * DisablePooling, which the start of a scene load calls.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>The wake, at whichever end of the hull leaves one.</summary>
public sealed class BoatWaterParticles : Component, IBoatSpray
{
    internal ParticleEmitter _waterParticles = null!;
    internal float _rightSidePositionX = 2;
    internal float _leftSidePositionX = -2;

    private const float DropsPerUnit = 3;
    private const float Tilt = 5;

    private BoatDrag _boat = null!;
    private bool _canPool;

    protected override void OnWake() => _boat = SceneObject.GetAbove<BoatDrag>()!;

    protected override void OnStart()
    {
        SceneTransition.OnSceneLoadStart += DisablePooling;
        SceneTransition.OnBoatsLoaded += InitializeParticles;
    }

    protected override void OnFrame()
    {
        if (!_canPool)
            return;
        // With no BoatFloat or no height at this place the pattern fails, so the boat counts as
        // out of the water.
        var isInWater = BoatFloat.instance?.water.HeightAt(Transform.Position.X) is { } surface && Transform.Position.Y < surface;
        var speed = _boat.rigid.Velocity.X;
        _waterParticles.RatePerUnit = isInWater && MathF.Abs(speed) > 1 ? DropsPerUnit : 0;
        // The rate is already 0 here, and the emitter keeps its last side and tilt. A speed of -4
        // would give x -2 and tilt -5.
        if (MathF.Abs(speed) <= 1)
            return;
        _waterParticles.Transform.LocalPosition = (speed > 0 ? _rightSidePositionX : _leftSidePositionX, _waterParticles.Transform.LocalPosition.Y, 0);
        _waterParticles.Transform.LocalAngles = (0, 0, MathF.Sign(speed) * Tilt);
    }

    protected override void OnDestroy()
    {
        // The events would otherwise keep calling a destroyed component.
        SceneTransition.OnSceneLoadStart -= DisablePooling;
        SceneTransition.OnBoatsLoaded -= InitializeParticles;
    }

    public void InitializeParticles() => SetPooling(true);

    public void DisablePooling() => SetPooling(false);

    private void SetPooling(bool isOn)
    {
        _canPool = isOn;
        _waterParticles.SceneObject.Active = isOn;
    }
}
