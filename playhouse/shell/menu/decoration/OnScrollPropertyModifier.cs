namespace Playhouse.Shell;

/// <summary>Changes a decoration by how near a platform is to the middle of the menu.</summary>
public class OnScrollPropertyModifier : Component
{
    /// <summary>The distance from the middle, in world units, from which on nothing changes any more.</summary>
    internal float _maxInterpolationPosition = 3;

    /// <summary>The platform; without one the decoration stays as it is.</summary>
    public Transform? TargetTransform { get; set; }

    protected override void OnLateFrame()
    {
        if (TargetTransform.Alive() is { } target)
            ChangeProperty(Calc.InverseLerp(_maxInterpolationPosition, 0, MathF.Abs(target.Position.X)));
    }

    /// <param name="percentage">1 in the middle, 0 far from it.</param>
    public virtual void ChangeProperty(float percentage) { }
}
