namespace Playhouse.Shell;

/// <summary>The look of something new: a badge, and things that show only while it is new, or only when it isn't.</summary>
public sealed class NewContentItemView : Component
{
    /// <summary>Makes the badge, if there is to be one. Its animator has the flags "CanShow" and "IsAnimated".</summary>
    internal InstantiatableObject? _markerTemplate;
    internal SceneObject[] _objectsToEnable = [];
    internal SceneObject[] _objectsToDisable = [];

    private SceneObject? _markerObject;

    public bool HasMarker => _markerObject != null;

    private Animator? MarkerAnimator => _markerObject?.Get<Animator>() is { IsRunning: true } animator ? animator : null;

    public void UpdateState(bool isNew)
    {
        _markerObject?.Destroy();
        _markerObject = isNew ? _markerTemplate?.Make() : null;
        foreach (var thing in _objectsToEnable)
            thing.Active = isNew;
        foreach (var thing in _objectsToDisable)
            thing.Active = !isNew;
    }

    /// <summary>The badge makes its entrance.</summary>
    public void LetShow() => MarkerAnimator?.Set("CanShow", true);

    /// <summary>True shows the badge without an entrance.</summary>
    public void SetAnimated(bool isAnimated) => MarkerAnimator?.Set("IsAnimated", isAnimated);
}
