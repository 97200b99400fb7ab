namespace Playhouse.Core;

/// <summary>A single cloud that drifts to the left and comes in again from the right, each time at another height.</summary>
public sealed class CloudsMovement : Component
{
    /// <summary>Units in each physics step.</summary>
    internal float speed;

    private const float Edge = 19;

    protected override void OnStep()
    {
        Transform.Position -= Transform.Right * speed;
        if (Transform.Position.X <= -Edge)
            Transform.Position = (Edge, Chance.Range(5.1f, 5.9f));
    }
}
