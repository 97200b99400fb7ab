namespace Playhouse.Games.Cars;

/// <summary>Gains and loses its speed gently where its follower, on which it hangs, does so at once: at the limits of its way.</summary>
internal sealed class GentleStart : Component
{
    internal FollowSceneObject _follower = null!;

    /// <summary>The speed changes from so far before a limit to as far behind it, in units.</summary>
    internal float range;

    protected override void OnFrame()
    {
        if (CarWheel.instance is not { } car)
            return;
        var x = car.Transform.Position.X;
        var ahead = Ahead(x - _follower.LeftBorder) - Ahead(x - _follower.RightBorder);
        Transform.LocalPosition = Transform.LocalPosition with { X = ahead };
    }

    private float Ahead(float beyond)
    {
        var near = MathF.Max(0, range - MathF.Abs(beyond));
        return near * near / (4 * range);
    }
}
