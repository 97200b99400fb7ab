namespace Playhouse.Games.Boats;

/// <summary>Holds one thing for the child to take, and brings the next one at once.</summary>
public class ObjectOnShelf : Component
{
    internal Template[] _templates = [];

    /// <summary>The angle of a thing that has none of its own.</summary>
    internal float _onShelfRotation = -30;
    internal int _onShelfOrder = -5;

    /// <summary>The thing's order while it arrives.</summary>
    internal int _hiddenOrder = -8;

    /// <summary>Seconds that a thing takes to arrive.</summary>
    internal float _duration = 0.5f;

    /// <summary>Both take their things from one shuffled row.</summary>
    internal ObjectOnShelf? _commonRandomWith;

    /// <summary>A new thing is there.</summary>
    internal readonly SceneEvent _onAdd = new();

    /// <summary>A finger has taken the thing.</summary>
    internal readonly SceneEvent _onTake = new();

    private protected const float Nearer = 0.01f;

    private const float _dropInScale = 0.7f;
    private const float JumpPower = 0.7f;
    private const float TurnSeconds = 0.5f;
    private const float OrderDelay = 0.3f;
    private const float NextDelay = 0.5f;
    private const float ScaleSeconds = 0.5f;
    private const int TakenOrder = 1;

    private URandom? rand;

    private protected ObjectDrag? _onshelf { get => field.Alive(); set; }

    private URandom Random => rand ??= _commonRandomWith?.Random ?? new URandom(0, _templates.Length - 1);

    protected override void OnStart()
    {
        SceneObject.GetAbove<Animator>()?.KeepsState = true;
        AddOnShelf();
    }

    public void AddOnShelf()
    {
        if (_templates.Length == 0 || _onshelf != null)
            return;
        _onAdd.Raise();
        var thing = _templates[Random.Next() % _templates.Length].Make(SceneObject).Get<ObjectDrag>();
        if (thing == null)
            return;
        _onshelf = thing;
        thing.Transform.Scale = Vector3.One * _dropInScale;
        thing.Transform.LocalPosition = thing._onShelfOffset;
        thing.SetOrder(_hiddenOrder);
        thing.Get<ObjectView>()?.Enabled = false;
        thing.Enabled = false;
        thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        thing.Stop();
        thing.SetActive(false);
        MoveObject();
        RotateObject();
        Delay(() => thing.Alive()?.SetOrder(_onShelfOrder), OrderDelay);
    }

    public virtual void MoveObject() =>
        _onshelf?.Transform.JumpLocalTo(_onshelf._onShelfOffset with { Z = Nearer }, JumpPower, 1, _duration).OnDone(GiveToChild);

    public void RotateObject()
    {
        if (_onshelf is { } thing)
            thing.Transform.TurnLocalTo(float.IsInfinity(thing._onShelfRotation) ? _onShelfRotation : thing._onShelfRotation, TurnSeconds);
    }

    /// <summary>A finger takes the thing.</summary>
    public void DropOut()
    {
        if (_onshelf is not { } thing)
            return;
        if (thing.Transform.Parent == Transform)
        {
            thing.ResetParent();
            thing.SetOrder(TakenOrder);
            thing.Play();
            thing.SetActive(true);
            thing.SetScale(1, ScaleSeconds);
            thing.Get<ObjectView>()?.Enabled = true;
        }
        else
        {
            thing.SetScale(1, 0);
        }
        _onshelf = null;
        _onTake.Raise();
        Island.opened?.CheckObjectsCount();
        Delay(AddOnShelf, NextDelay);
    }

    /// <summary>It answers fingers only once it has arrived.</summary>
    private protected void GiveToChild() => _onshelf?.Enabled = true;
}
