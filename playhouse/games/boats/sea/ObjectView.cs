namespace Playhouse.Games.Boats;

/// <summary>Switches off what is far from the camera, so that a long row of things costs no more than a short one.</summary>
public sealed class ObjectView : Component
{
    /// <summary>Half of what is kept awake around the camera.</summary>
    internal const float viewWidth = 25;

    /// <summary>How much farther away it stays awake; a negative number for less.</summary>
    internal float width = 10;

    // What is switched.
    internal bool disableRenderer;
    internal bool disableCollider2D;
    internal bool disableRigidbody2D;
    internal bool disableAnimator;
    internal bool disableChildren;

    internal readonly SceneEvent CallWhenOut = new();
    internal readonly SceneEvent CallWhenIn = new();

    private readonly List<SceneObject> _children = [];
    private bool _active = true;

    protected override void OnStep()
    {
        var isInView = Camera.Main is { } camera && MathF.Abs(Transform.Position.X - camera.Transform.Position.X) < viewWidth + width;
        if (isInView != _active)
            Activate(isInView);
    }

    /// <summary>It is awake wherever the camera is, until it is enabled again.</summary>
    public void ActivateAndDisable()
    {
        Activate(true);
        Enabled = false;
    }

    private void Activate(bool isInView)
    {
        _active = isInView;
        (isInView ? CallWhenIn : CallWhenOut).Raise();
        if (!isInView)
            RememberChildren();
        Switch<Renderer>(disableRenderer);
        Switch<Body>(disableRigidbody2D);
        Switch<Collider>(disableCollider2D);
        Switch<Animator>(disableAnimator);
        if (disableChildren)
            foreach (var child in _children)
                child.Active = isInView;
    }

    /// <summary>Notes which children are on, so that those which are off by themselves stay off when it comes back.</summary>
    private void RememberChildren()
    {
        _children.Clear();
        foreach (var child in Transform.Children)
            if (child.SceneObject.Active)
                _children.Add(child.SceneObject);
    }

    private void Switch<T>(bool isSwitched) where T : Component
    {
        if (isSwitched)
            Get<T>()?.Enabled = _active;
    }
}
