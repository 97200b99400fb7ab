namespace Playhouse.Games.Planes;

/// <summary>What the pilot refuses hops off him, and flies out of the picture by itself.</summary>
public sealed class BouncesOff : Component
{
    /// <summary>Shown while it flies.</summary>
    internal SceneObject? _wings;

    internal readonly SceneEvent _bounced = new();

    // From the middle of the picture, out of its widest view.
    private const float Aside = 14;
    private const float Up = 4;

    private const float HopHeight = 1.6f;
    private const float HopSeconds = 0.6f;
    private const float AwaySeconds = 1.3f;

    /// <summary>Ends when it is out of sight.</summary>
    public Tween Fly()
    {
        // With the picture, since the plane is soon far away.
        Transform.SetParent(PlaneCamera.instance?.Transform);
        var side = Transform.LocalPosition.X < 0 ? -1 : 1;
        var hop = Transform.LocalPosition + (side * 1.5f, 0.4f, 0);
        return new Sequence()
            .Call(_bounced.Raise)
            .Append(Transform.JumpLocalTo(hop, HopHeight, count: 1, HopSeconds))
            .Join(Transform.TurnLocalTo(-360 * side, HopSeconds))
            .Call(() => _wings?.Active = true)
            .Append(Transform.MoveLocalTo(hop with { X = side * Aside, Y = Up }, AwaySeconds).Ease(Ease.InQuad));
    }
}
