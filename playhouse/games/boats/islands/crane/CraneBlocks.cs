using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The box of blocks. One of each kind peeps out: the hook takes the kind that is touched, or into which it dips.</summary>
public sealed class CraneBlocks : Component, ITriggerEnter, ITriggerExit, IDrag
{
    internal Hook hookDrag = null!;

    /// <summary>One for each slot of the box.</summary>
    internal Template[] _blockTemplates = [];

    /// <summary>The block that peeps out of each slot. Its name is its kind.</summary>
    internal Transform[] _peeping = [];

    /// <summary>The shortest time in which the hook comes for a block, in seconds.</summary>
    internal float _minPickUpDuration = 0.2f;

    /// <summary>The height to which the hook dips for a block.</summary>
    internal Transform _pickUpPosition = null!;

    private const float HopHeight = 0.35f;
    private const float HopSeconds = 0.5f;

    private readonly List<CraneBlock> _blocksList = [];
    private readonly List<CraneBlock> _blocksPool = [];

    /// <summary>The hook has left the box since it took the last block.</summary>
    private bool _canCreate = true;
    private Sound? _sound;

    /// <summary>The slot that was tapped last.</summary>
    private int _wantedSlot;
    private Tween? _hop;

    /// <summary>The hook is on its way to the box after a tap.</summary>
    public bool isClicked { get; set; }

    /// <summary>The box was tapped while the hook still took a block to the ship: it comes next.</summary>
    public bool IsWanted { get; private set; }

    protected override void OnWake() => _sound = Get<Sound>();

    protected override void OnFrame()
    {
        if (IsWanted && !hookDrag.shipContainer.Clicked)
            SendHook(_wantedSlot);
    }

    protected override void OnDisable() => IsWanted = false;

    public void OnTriggerEnter(Collider other)
    {
        // Sent by a tap, it comes for one block, here or beside the box.
        if (other.SceneObject.Name != ConstantsBoat.cranGameHook || !_canCreate || isClicked || CraneBlock.Clicked || hookDrag.hasBlock)
            return;
        _canCreate = false;
        CreateBlock(SlotAt(other.Transform.Position)).PickUp();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Name == ConstantsBoat.cranGameHook)
            _canCreate = true;
    }

    /// <summary>A finger drags a block out of the box, as soon as the hook is free.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        if (hookDrag.IsFree)
            hookDrag.DragBlock(CreateBlock(SlotAt(Camera.Main!.ToWorld(pointer.PressPosition))), pointer);
    }

    /// <summary>Hands out a block of the kind in this slot: one from the pool, if there is any.</summary>
    public CraneBlock CreateBlock(int slot)
    {
        var kind = KindIn(slot);
        var block = _blocksPool.Find(used => used._kind == kind);
        if (block != null)
        {
            _blocksPool.Remove(block);
        }
        else
        {
            block = _blockTemplates[slot].Make(SceneObject)
                .Add(new CraneBlock { hook = hookDrag, _kind = kind, minPickUpDuration = _minPickUpDuration });
            _blocksList.Add(block);
        }
        ResetBlock(block);
        block.Transform.Position = _peeping[slot].Position;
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

    /// <summary>Hides a block until its kind is needed again.</summary>
    public void AddBlockToPool(CraneBlock block)
    {
        if (_blocksPool.Contains(block))
            return;
        block.DropBlock();
        block.SceneObject.Active = false;
        _blocksPool.Add(block);
    }

    /// <summary>Takes all blocks from the ship, and lets the hook pick up the others again.</summary>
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

    /// <summary>A new list: to know how many there are, use <see cref="CountOnShip"/>.</summary>
    public List<CraneBlock> GetBlocksOnShip() => _blocksList.FindAll(static block => block.IsOnDeck);

    /// <param name="column">The middle of one column. Left out, all count.</param>
    public int CountOnShip(float? column = null)
    {
        var count = 0;
        foreach (var block in _blocksList)
            if (block.IsOnDeck && (column is not { } x || MathF.Abs(block.Transform.Position.X - x) < BlockStack.Side / 2))
                count++;
        return count;
    }

    /// <summary>Whether a block that may be picked up lies there.</summary>
    public bool IsOnBlock(Vector2 place)
    {
        foreach (var block in _blocksList)
            if (block.canPickUp && block.SceneObject.ActiveInTree && block.Contains(place))
                return true;
        return false;
    }

    /// <summary>After a tap, the hook fetches a block of the kind that was touched, in place of the one that it may carry.</summary>
    public void PickUp(Vector2 place)
    {
        var slot = SlotAt(place);
        Hop(_peeping[slot]);
        SendHook(slot);
    }

    /// <summary>The block of this kind that peeps out.</summary>
    public Transform Find(string kind) => _peeping.First(one => one.SceneObject.Name == kind);

    public void Hop(Transform peeping)
    {
        _hop?.Finish();
        _hop = peeping.Punch((0, HopHeight, 0), HopSeconds, swings: 3);
    }

    private string KindIn(int slot) => _peeping[slot].SceneObject.Name;

    private int SlotAt(Vector2 place)
    {
        var nearest = 0;
        for (var i = 1; i < _peeping.Length; i++)
            if (Vector2.Distance(_peeping[i].Position, place) < Vector2.Distance(_peeping[nearest].Position, place))
                nearest = i;
        return nearest;
    }

    private void SendHook(int slot)
    {
        _wantedSlot = slot;
        var ship = hookDrag.shipContainer;
        IsWanted = hookDrag.hasBlock && ship.Clicked;
        if (IsWanted || hookDrag.IsLed || isClicked)
            return;
        if (hookDrag.hasBlock && ship.IsReadyToSail)
            ship.AskToLeave();
        if (hookDrag.catchedBlock?._kind == KindIn(slot))
            return;
        hookDrag.StopMoveByClick();
        isClicked = true;
        hookDrag.ResetPosition(Fetch, Hook.ReturnSeconds);
    }

    public float GetMoveTime(float positionX) => MathF.Max(hookDrag.GetMoveTime(positionX), _minPickUpDuration);

    private void Fetch()
    {
        var place = _pickUpPosition.Position with { X = _peeping[_wantedSlot].Position.X };
        var duration = GetMoveTime(Transform.Position.X);
        hookDrag.MoveByClickX(place.X, duration, () => hookDrag.MoveByClickY(place.Y, _minPickUpDuration, () =>
        {
            if (hookDrag.catchedBlock is { } unwanted)
                AddBlockToPool(unwanted);
            CreateBlock(_wantedSlot).PickUp();
            isClicked = false;
            hookDrag.ResetPosition(null, Hook.ReturnSeconds);
            hookDrag.TakeWaitingFinger();
        }));
    }
}
