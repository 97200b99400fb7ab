namespace Playhouse.Games.Planes;

/// <summary>A gap with the places of a bridge's parts. It comes in from the right, and leaves to the left.</summary>
public sealed class Bridge : Component
{
    /// <summary>From the middle of the picture to where it waits unseen.</summary>
    internal float _scrollXOffset = 20;

    /// <summary>Its parts, in an order in which they can be built.</summary>
    internal List<BridgePart> _bridgeParts = [];
    internal SceneObject? _levelBounds;

    private Tween? _scrolling;

    public IReadOnlyList<BridgePart> BridgeParts => _bridgeParts;

    public SceneObject? LevelBounds => _levelBounds;

    /// <summary>Whether a part of it is in its place.</summary>
    internal bool IsBegun => _bridgeParts.Exists(static part => part.IsAccepted);

    protected override void OnDisable() => _scrolling?.Kill();

    /// <summary>Brings it into the picture. Its parts come once it has arrived.</summary>
    public void ScrollIn(float duration) => Scroll(0, duration).OnDone(static () => CraneController.instance?.StartBridge());

    public void ScrollOut(float duration) => Scroll(-_scrollXOffset, duration).OnDone(ResetBridge);

    /// <summary>Hides it, as if nobody had built it.</summary>
    public void ResetBridge()
    {
        ResetParts();
        Transform.LocalPosition = (_scrollXOffset, 0, 0);
        SceneObject.Active = false;
    }

    public void ResetParts()
    {
        foreach (var part in _bridgeParts)
        {
            part.ResetPart();
            part.Transform.LocalPosition = Vector3.Zero;
            part.PartTargetPlace.Clear();
        }
    }

    /// <summary>Hides the parts that are not in their places. They can be built in later.</summary>
    internal void PutPartsAway()
    {
        foreach (var part in _bridgeParts)
        {
            if (part.IsAccepted)
                continue;
            part.ResetPart();
            part.Transform.LocalPosition = Vector3.Zero;
            part.SceneObject.Active = false;
        }
    }

    /// <summary>Shows it in the middle again, complete.</summary>
    internal void ShowBuilt()
    {
        _scrolling?.Kill();
        SceneObject.Active = true;
        Transform.LocalPosition = Vector3.Zero;
        foreach (var part in _bridgeParts)
            part.StandInPlace();
    }

    private Tween Scroll(float x, float duration)
    {
        _scrolling?.Kill();
        return _scrolling = Transform.MoveLocalXTo(x, duration).Ease(Ease.InOutSine);
    }
}
