namespace Playhouse.Games.Cars;

/// <summary>Gains and loses its speed gently where the follower above it does so at once: at the limits of its way.</summary>
internal sealed class GentleStart : Component
{
    /// <summary>The speed changes from so far before a limit to as far behind it, in units.</summary>
    internal float range;

    protected override void OnFrame()
    {
        if (CarWheel.instance is not { } car || SceneObject.GetAbove<FollowSceneObject>() is not { } follower)
            return;
        var x = car.Transform.Position.X;
        var ahead = Ahead(x - follower.LeftBorder) - Ahead(x - follower.RightBorder);
        Transform.LocalPosition = Transform.LocalPosition with { X = ahead };
    }

    private float Ahead(float beyond)
    {
        var near = MathF.Max(0, range - MathF.Abs(beyond));
        return near * near / (4 * range);
    }
}
