namespace Playhouse.Games.Boats;

/// <summary>Lets toys out of the pinata.</summary>
public sealed class PinataToyShoot : Component
{
    /// <summary>The loose things that may come out.</summary>
    internal Template[] _toyTemplates = [];

    /// <summary>The order of a toy that still comes out.</summary>
    internal int _onShelfOrder = -5;
    internal float _toyTimeOut = 0.3f;

    /// <summary>Throws a toy up, and as far to either side at most.</summary>
    internal Vector2 _force = (0, 100);

    /// <summary>Both take their toys from one shuffled row.</summary>
    internal PinataToyShoot? _commonRandomWith;

    /// <summary>A toy comes.</summary>
    internal readonly SceneEvent _onAdd = new();

    private const float GrowSeconds = 0.5f;
    private const int FreeOrder = 1;
    private const float Depth = -1;

    private ObjectDrag? _toy;
    private URandom? rand;

    private URandom Random => rand ??= _commonRandomWith?.Random ?? new URandom(0, _toyTemplates.Length - 1);

    public void ShootAToy()
    {
        InitAToy();
        DropOut();
    }

    public void InitAToy()
    {
        if (_toyTemplates.Length == 0)
            return;
        _onAdd.Raise();
        var toy = _toyTemplates[Random.Next() % _toyTemplates.Length].Make(SceneObject).Get<ObjectDrag>()!;
        toy.Transform.LocalPosition = toy._onShelfOffset;
        toy.Get<ObjectView>()?.Enabled = true;
        toy.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        toy.Enabled = true;
        toy.willDestroy = true;
        toy.Timeout(_toyTimeOut, () =>
        {
            if (toy == _toy)
                toy.SetOrder(_onShelfOrder);
        });
        _toy = toy;
    }

    public void DropOut()
    {
        if (_toy.Alive() is not { } toy)
            return;
        if (toy.Transform.Parent == Transform)
        {
            toy.ResetParent();
            toy.SetOrder(FreeOrder);
            toy.SetScale(1, GrowSeconds);
        }
        else
        {
            toy.SetScale(1, 0);
        }
        toy.AddForce((Chance.Range(-_force.X, _force.X), _force.Y));
        toy.Transform.LocalPosition = toy.Transform.LocalPosition with { Z = Depth };
        _toy = null;
        Island.opened?.CheckObjectsCount();
    }
}
