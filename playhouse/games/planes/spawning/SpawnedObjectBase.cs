namespace Playhouse.Games.Planes;

/// <summary>A thing that a <see cref="Spawner"/> brings, and takes back once it is far away.</summary>
public abstract class SpawnedObjectBase : Component
{
    /// <summary>Raised when the plane has come into it.</summary>
    public readonly SceneEvent<SpawnedObjectBase> OnCollide = new();

    /// <summary>Raised when its spawner may take it back.</summary>
    public readonly SceneEvent<SpawnedObjectBase> OnAway = new();

    /// <summary>Raised when it is as new again.</summary>
    public readonly SceneEvent<SpawnedObjectBase> OnReset = new();

    private protected bool isAway = true;
    private protected bool isPauseAway;
    private protected int hitCounter;
    private protected float _awayDistance;
    private protected string _playerTag = "";
    private protected bool _isMoveAllowed;
    private protected Vector2 _direction;
    private protected Animator? _anim;

    private SpawnItem? _item;
    private SceneObject? _cameraObject;

    public SpawnItem SpawnItem => _item ?? throw new InvalidOperationException($"{this} was never initialised by its spawner");

    /// <summary>Whether it stays however far away it is.</summary>
    public bool PauseAway { get => isPauseAway; set => isPauseAway = value; }

    public SceneObject GetCamera() => _cameraObject!;

    public virtual void Spawn(Vector3 position, Quaternion rotation, Vector2 moveDirection) { }

    public virtual void Reset() => _anim?.Reset();

    /// <summary>Shows a hit.</summary>
    public virtual void SetAnimationTrigger() { }

    public virtual void Init(SceneObject camera, SpawnItem item, float awayDistance, string playerTag)
    {
        _cameraObject = camera;
        _item = item;
        _awayDistance = awayDistance;
        _playerTag = playerTag;
        _anim = SceneObject.GetBelow<Animator>(Search.All);
    }

    public virtual void OnChildContact(SpawnedChildsCollisionBridge child) { }
}
