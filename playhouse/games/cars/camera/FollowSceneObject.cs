namespace Playhouse.Games.Cars;

/// <summary>Stays above or below the car, between two limits.</summary>
public sealed class FollowSceneObject : Component
{
    /// <summary>Where its way ends on the left, in the parent's own units.</summary>
    internal float leftHLimit;

    /// <inheritdoc cref="leftHLimit"/>
    internal float rightHLimit;

    /// <summary>The limit in the world.</summary>
    public float LeftBorder { get; private set; }

    /// <inheritdoc cref="LeftBorder"/>
    public float RightBorder { get; private set; }

    protected override void OnWake() => (LeftBorder, RightBorder) = (InWorld(leftHLimit), InWorld(rightHLimit));

    protected override void OnFrame()
    {
        if (CarWheel.instance is { } car)
            Transform.Position = Transform.Position with { X = Calc.Clamp(car.Transform.Position.X, LeftBorder, RightBorder) };
    }

    private float InWorld(float x)
    {
        var place = Transform.LocalPosition with { X = x };
        return (Transform.Parent?.ToWorld(place) ?? place).X;
    }
}
