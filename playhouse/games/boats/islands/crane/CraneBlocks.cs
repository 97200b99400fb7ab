using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The box of blocks: one of each kind peeps out, and the hook brings up the one that is touched, or over which it dips.</summary>
public sealed class CraneBlocks : Component, ITriggerEnter, ITriggerExit, IDrag
{
    internal Hook hookDrag = null!;

    /// <summary>One of each kind.</summary>
    internal Template[] _blockTemplates = [];

    /// <summary>In the same order, those that peep out. Their names are the kinds.</summary>
    internal Transform[] _peeping = [];

    /// <summary>Seconds that the hook's way to it takes at least.</summary>
    internal float _minPickUpDuration = 0.2f;

    /// <summary>To where the hook goes for a block.</summary>
    internal Transform _pickUpPosition = null!;

    private const float HopHeight = 0.35f;
    private const float HopSeconds = 0.5f;

    private readonly List<CraneBlock> _blocksList = [];
    private readonly List<CraneBlock> _blocksPool = [];

    /// <summary>The hook has been away since it took the last one.</summary>
    private bool _canCreate = true;
    private Sound? _sound;

    /// <summary>Of the one that the child has touched last.</summary>
    private int _wantedKind;
    private Tween? _hop;

    /// <summary>The hook is on its way to it, since the child has tapped it.</summary>
    public bool isClicked { get; set; }

    /// <summary>The child has tapped it while the hook still brought a block away.</summary>
    public bool IsWanted { get; private set; }

    protected override void OnWake() => _sound = Get<Sound>();

    protected override void OnFrame()
    {
        if (IsWanted && !hookDrag.shipContainer.Clicked)
            PickUp(_wantedKind);
    }

    protected override void OnDisable() => IsWanted = false;

    public void OnTriggerEnter(Collider other)
    {
        // It may have come for the one that lies beside the box.
        if (other.SceneObject.Name != ConstantsBoat.cranGameHook || !_canCreate || CraneBlock.Clicked)
            return;
        if (isClicked && hookDrag.catchedBlock is { } unwanted)
        {
            hookDrag.hasBlock = false;
            hookDrag.catchedBlock = null;
            AddBlockToPool(unwanted);
        }
        if (hookDrag.hasBlock)
            return;
        _canCreate = false;
        CreateBlock(isClicked ? _wantedKind : KindAt(other.Transform.Position)).PickUp();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Name == ConstantsBoat.cranGameHook)
            _canCreate = true;
    }

    /// <summary>A finger draws one out of the box, as soon as the hook has time for it.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        if (hookDrag.IsFree)
            hookDrag.Draw(CreateBlock(KindAt(Camera.Main!.ToWorld(pointer.PressPosition))), pointer);
    }

    /// <summary>One that has been used before, if there is any.</summary>
    public CraneBlock CreateBlock(int kind)
    {
        var name = _peeping[kind].SceneObject.Name;
        var block = _blocksPool.Find(used => used._kind == name);
        if (block != null)
            _blocksPool.Remove(block);
        else
        {
            block = _blockTemplates[kind].Make(SceneObject)
                .Add(new CraneBlock { hook = hookDrag, _kind = name, minPickUpDuration = _minPickUpDuration });
            _blocksList.Add(block);
        }
        ResetBlock(block);
        block.Transform.Position = _peeping[kind].Position;
        _sound?.PlaySoundClip(0);
        return block;
    }

    public void ResetBlock(CraneBlock block)
    {
        block.Transform.SetParent(Transform);
        block.Transform.Position = Transform.Position;
        block.Transform.Angle = 0;
        block.SceneObject.Active = true;
    }

    /// <summary>It is hidden until the hook needs it.</summary>
    public void AddBlockToPool(CraneBlock block)
    {
        if (_blocksPool.Contains(block))
            return;
        block.DropBlock();
        block.SceneObject.Active = false;
        _blocksPool.Add(block);
    }

    /// <summary>Takes all blocks from the ship. The others may be picked up again.</summary>
    public void PoolBlocks()
    {
        foreach (var block in _blocksList)
            if (block != hookDrag.catchedBlock && (block.isOnShip || block.IsCargo))
                AddBlockToPool(block);
        DisableBlocksPickUp(false);
    }

    public void DisableBlocksPickUp(bool value)
    {
        foreach (var block in _blocksList)
            block.canPickUp = !value && block != hookDrag.catchedBlock;
    }

    public void ClearList()
    {
        foreach (var block in _blocksList)
            block.SceneObject.Destroy();
        _blocksList.Clear();
        _blocksPool.Clear();
    }

    /// <summary>Those that may be picked up.</summary>
    public List<CraneBlock> GetBlocksOnShip() => _blocksList.FindAll(static block => block is { isOnShip: true, canPickUp: true });

    /// <inheritdoc cref="GetBlocksOnShip"/>
    public int CountOnShip()
    {
        var count = 0;
        foreach (var block in _blocksList)
            if (block is { isOnShip: true, canPickUp: true })
                count++;
        return count;
    }

    /// <summary>Those in the column around this place.</summary>
    public int CountOnShip(float x)
    {
        var count = 0;
        foreach (var block in _blocksList)
            if (block is { isOnShip: true, canPickUp: true } && MathF.Abs(block.Transform.Position.X - x) < BlockStack.Side / 2)
                count++;
        return count;
    }

    /// <summary>Whether one lies there.</summary>
    public bool IsOnBlock(Vector2 place)
    {
        foreach (var block in _blocksList)
            if (block.canPickUp && block.SceneObject.ActiveInTree && block.Get<Collider>()!.Contains(place))
                return true;
        return false;
    }

    /// <summary>A tap: the hook comes and fetches the one that is touched, and brings back what it may carry.</summary>
    public void PickUp(Vector2 place)
    {
        var kind = KindAt(place);
        Hop(_peeping[kind]);
        PickUp(kind);
    }

    /// <summary>The one of this kind that peeps out.</summary>
    public Transform Find(string kind) => _peeping.First(one => one.SceneObject.Name == kind);

    public void Hop(Transform peeping)
    {
        _hop?.Finish();
        _hop = peeping.Punch((0, HopHeight, 0), HopSeconds, swings: 3);
    }

    private int KindAt(Vector2 place)
    {
        var nearest = 0;
        for (var i = 1; i < _peeping.Length; i++)
            if (Vector2.Distance(_peeping[i].Position, place) < Vector2.Distance(_peeping[nearest].Position, place))
                nearest = i;
        return nearest;
    }

    private void PickUp(int kind)
    {
        _wantedKind = kind;
        var ship = hookDrag.shipContainer;
        IsWanted = hookDrag.hasBlock && ship.Clicked;
        if (IsWanted || hookDrag.IsLed || isClicked)
            return;
        if (hookDrag.hasBlock && ship.IsFull)
            ship.AskToLeave();
        if (hookDrag.catchedBlock?._kind == _peeping[kind].SceneObject.Name)
            return;
        hookDrag.StopMoveByClick();
        isClicked = true;
        hookDrag.ResetPosition(Fetch, Hook.ReturnSeconds);
    }

    public float GetMoveTime(float positionX) => MathF.Max(hookDrag.GetMoveTime(positionX), _minPickUpDuration);

    private void Fetch()
    {
        var place = _pickUpPosition.Position with { X = _peeping[_wantedKind].Position.X };
        var duration = GetMoveTime(Transform.Position.X);
        hookDrag.MoveByClickX(place.X, duration, () => hookDrag.MoveByClickY(place.Y, _minPickUpDuration, () =>
        {
            isClicked = false;
            hookDrag.ResetPosition(null, Hook.ReturnSeconds);
            hookDrag.TakeWaitingFinger();
        }));
    }
}
