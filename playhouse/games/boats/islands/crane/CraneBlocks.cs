using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The pile of blocks: the hook that dips into it brings one up.</summary>
public sealed class CraneBlocks : Component, ITriggerEnter, ITriggerExit
{
    internal Hook hookDrag = null!;

    /// <summary>Those of the blocks that there are.</summary>
    internal Template[] _blockTemplates = [];

    /// <summary>Seconds that the hook's way to it takes at least.</summary>
    internal float _minPickUpDuration = 0.2f;

    /// <summary>To where the hook goes for a block.</summary>
    internal Transform _pickUpPosition = null!;

    private readonly List<CraneBlock> _blocksList = [];
    private readonly List<CraneBlock> _blocksPool = [];

    /// <summary>The hook has been away since it took the last one.</summary>
    private bool _canCreate = true;
    private Sound? _sound;
    private URandom? _order;

    /// <summary>The hook is on its way to it, since the child has tapped it.</summary>
    public bool isClicked { get; set; }

    /// <summary>The child has tapped it while the hook still brought a block away.</summary>
    public bool IsWanted { get; private set; }

    protected override void OnWake() => _sound = Get<Sound>();

    protected override void OnFrame()
    {
        if (IsWanted && !hookDrag.shipContainer.Clicked)
            PickUp();
    }

    protected override void OnDisable() => IsWanted = false;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Name != ConstantsBoat.cranGameHook || hookDrag.hasBlock || !_canCreate)
            return;
        // It has come for the one that lies beside the pile.
        if (CraneBlock.Clicked)
            return;
        _canCreate = false;
        CreateBlock().PickUp();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Name == ConstantsBoat.cranGameHook)
            _canCreate = true;
    }

    /// <summary>One that has been used before, if there is any.</summary>
    public CraneBlock CreateBlock()
    {
        if (_blocksPool.Count > 0)
        {
            var used = Chance.Pick(_blocksPool);
            ResetBlock(used);
            _blocksPool.Remove(used);
            return used;
        }
        _order ??= new URandom(0, _blockTemplates.Length - 1);
        var made = _blockTemplates[_order.Next()].Make(SceneObject);
        made.Transform.Position = Transform.Position;
        made.Transform.Angle = 0;
        var block = made.Add(new CraneBlock { hook = hookDrag, minPickUpDuration = _minPickUpDuration });
        _blocksList.Add(block);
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

    /// <summary>Whether one lies there.</summary>
    public bool IsOnBlock(Vector2 place)
    {
        foreach (var block in _blocksList)
            if (block.canPickUp && block.SceneObject.ActiveInTree && block.Get<Collider>()!.Contains(place))
                return true;
        return false;
    }

    /// <summary>A tap: the hook comes and fetches one.</summary>
    public void PickUp()
    {
        IsWanted = hookDrag.hasBlock && hookDrag.shipContainer.Clicked;
        if (hookDrag.hasBlock || hookDrag.IsLed || isClicked)
            return;
        hookDrag.StopMoveByClick();
        isClicked = true;
        hookDrag.ResetPosition(Fetch, Hook.ReturnSeconds);
    }

    public float GetMoveTime(float positionX) => MathF.Max(hookDrag.GetMoveTime(positionX), _minPickUpDuration);

    private void Fetch()
    {
        var place = _pickUpPosition.Position;
        var duration = GetMoveTime(Transform.Position.X);
        hookDrag.MoveByClickX(place.X, duration, () => hookDrag.MoveByClickY(place.Y, _minPickUpDuration, () =>
        {
            isClicked = false;
            hookDrag.ResetPosition(null, Hook.ReturnSeconds);
            hookDrag.TakeWaitingFinger();
        }));
    }
}
