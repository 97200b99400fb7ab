namespace Playhouse.Games.Boats;

/// <summary>Points away from something: a part of the palm that goes with its trunk.</summary>
public sealed class CatapultPalmLookAt : Component
{
    internal Transform _target = null!;

    private const float Upright = 90;

    protected override void OnFrame() =>
        Transform.Rotation = Quaternion.AboutZ(CatapultPalmController.AngleOf(Transform.Position - _target.Position) - Upright);
}
