namespace Playhouse.Games.Boats;

/// <summary>Keeps its object where it stands beside its target, in the same frame even if the target has a link too.</summary>
public class LinkPosition : Component
{
    internal Transform? target;

    /// <summary>Whether it follows to the sides, and up and down.</summary>
    internal bool x = true;
    internal bool y = true;

    private protected Vector3 _offset;

    private readonly List<LinkPosition> subscribes = [];
    private bool _subscribed;

    public bool CanChangeByX { get => x; set => x = value; }

    public bool CanChangeByY { get => y; set => y = value; }

    protected override void OnWake()
    {
        if (!Enabled || target == null)
            return;
        if (target.Get<LinkPosition>() is { } leader)
        {
            leader.subscribes.Add(this);
            _subscribed = true;
        }
        _offset = Transform.Position - target.Position;
    }

    // After everything else has moved, and the bodies are where they are drawn.
    protected override void OnLateFrame()
    {
        if (!_subscribed)
            UpdatePosition();
    }

    public virtual void UpdatePosition()
    {
        if (target.Alive() is { } leader)
            Place(leader.Position + _offset);
    }

    /// <summary>Goes there as far as <see cref="x"/> and <see cref="y"/> allow, and takes its own followers along.</summary>
    private protected void Place(Vector3 position)
    {
        if (x || y)
            Transform.SetPositionXY(x ? position.X : Transform.Position.X, y ? position.Y : Transform.Position.Y);
        UpdateSubscribes();
    }

    private protected void UpdateSubscribes()
    {
        foreach (var follower in subscribes)
            if (follower.IsRunning)
                follower.UpdatePosition();
    }
}
