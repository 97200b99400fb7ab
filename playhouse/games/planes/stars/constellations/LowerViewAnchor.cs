namespace Playhouse.Games.Planes;

/// <summary>Keeps something far away in the lower part of the picture, where the plane doesn't cover it.</summary>
internal sealed class LowerViewAnchor : Component
{
    /// <summary>Its height in the picture, as a share from below.</summary>
    private const float Share = 0.22f;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var depth = Transform.Position.Z - camera.Transform.Position.Z;
        Transform.Position = Transform.Position with { Y = camera.FromViewport((0.5f, Share, depth)).Y };
    }
}
