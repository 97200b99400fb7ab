namespace Playhouse.Games.Cars;

/// <summary>An end of a strand of goo. While it is sticky, it waits for one kind of object.</summary>
public sealed class GooStickTrigger : Component, ITriggerEnter
{
    internal bool _isActive;
    internal Collider _collider = null!;

    /// <summary>The splash that is seen when it lets go.</summary>
    internal Template? _unstickParticle;
    internal StickToObjects targetStickObject;

    private SceneObject? _tempParent;
    private Vector3 _tempLocalPosition;
    private SceneObject? _originParent;
    private Vector3 _originLocalPosition;
    private bool _originIsActive;
    private StickToObjects _originTargetStickObject;

    /// <summary>It has touched something to stick to.</summary>
    public event Action<Transform, Collider>? OnEnter;

    public bool IsActive
    {
        get => _isActive;
        set => _isActive = _collider.Enabled = value;
    }

    protected override void OnWake()
    {
        Init();
        IsActive = _isActive;
        (_originParent, _originLocalPosition) = (_tempParent, _tempLocalPosition);
        (_originIsActive, _originTargetStickObject) = (_isActive, targetStickObject);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Name.StartsWith(targetStickObject.ToString(), StringComparison.Ordinal))
            OnEnter?.Invoke(Transform, other);
    }

    /// <summary>Remembers its parent and its place, to which it returns when it lets go.</summary>
    public void Init() => (_tempParent, _tempLocalPosition) = (SceneObject.Parent, Transform.LocalPosition);

    /// <summary>Lets go of what it stuck to.</summary>
    public void ResetParent()
    {
        SceneObject.SetParent(_tempParent);
        ShowParticle();
    }

    /// <summary>Puts it back to how it was at first.</summary>
    public void ResetTrigger()
    {
        Tweens.Kill(Transform);
        SceneObject.SetParent(_originParent);
        Transform.LocalPosition = _originLocalPosition;
        targetStickObject = _originTargetStickObject;
        IsActive = _originIsActive;
    }

    public void MoveToLastPosition(Action onComplete, float time) => Transform.MoveLocalTo(_tempLocalPosition, time).OnDone(onComplete);

    public void ShowParticle() => _unstickParticle?.Make(Transform.Position, parent: Scenes.Active.Root);
}
