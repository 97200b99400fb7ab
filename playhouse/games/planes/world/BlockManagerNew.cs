using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>Lays out the land below the plane, island after island without end, from the pieces of its world.</summary>
public sealed class BlockManagerNew : SoleComponent<BlockManagerNew>
{
    internal SceneObject? _camera;
    internal Vector3 _cameraOffset;
    internal SceneObject _blockContainer = null!;
    internal Vector3 _blockOffset;
    internal List<BlockItem> _templates = [];
    internal float _blockLength = 150;
    internal float _blockFreeSpace = 10;

    /// <summary>How many places behind the camera a block is switched off.</summary>
    internal int _activeBlocks = 2;

    private readonly List<Block> _blocks = [];
    private int _currentBlockPosition;
    private bool _isShowedNext;
    private bool _isShowedPrev;

    private float Pitch => _blockLength + _blockFreeSpace;

    protected override void OnWake()
    {
        PublishIfFirst();
        Init();
    }

    protected override void OnFrame()
    {
        var x = (_camera.Alive()?.Transform.Position - _cameraOffset ?? Vector3.Zero).X;
        FollowCamera(x);
        ShowNeighbor(x);
    }

    public static SceneObject? GetCurrentBlock() => instance?.GetBlock(instance._currentBlockPosition);

    public static SceneObject? GetCurrentBlockHangar() => instance is { _blocks.Count: > 0 } manager
        ? manager._blocks[Math.Abs(manager._currentBlockPosition % manager._blocks.Count)].Hangar
        : null;

    /// <summary>Makes each piece twice, so that the neighbor of a block is never the block itself.</summary>
    private void Init()
    {
        if (_templates.Count == 0)
        {
            Log.Error($"{SceneObject.Path} has no blocks to lay out");
            return;
        }
        var world = VehicleHolder.Current?.IslandType ?? IslandType.None;
        var item = _templates.Find(item => item.islandType == world) ?? _templates[0];
        for (var i = 0; i < 2; i++)
            _blocks.Add(Make(item, place: 2 * i));
        _activeBlocks = Math.Clamp(_activeBlocks, 1, _blocks.Count);
    }

    private Block Make(BlockItem item, int place)
    {
        var island = item.island.Make(_blockContainer);
        var subIsland = item.subIsland.Make(_blockContainer);
        var hangar = item.hangar.Make(_blockContainer);
        hangar.Active = subIsland.Active = false;
        island.Transform.Position = (island.Transform.Position - _blockOffset) with { X = Pitch * place };
        subIsland.Transform.SetPositionX(Pitch * (place + 1));
        island.Active = place == 0;
        return new Block(island, subIsland, hangar);
    }

    private SceneObject? GetBlock(int place)
    {
        if (_blocks.Count == 0)
            return null;
        var pair = (int)MathF.Floor(place / 2f);
        var block = _blocks[Math.Abs(pair % _blocks.Count)];
        return place % 2 == 0 ? block.Island : block.SubIsland;
    }

    private void FollowCamera(float x)
    {
        var from = Pitch * _currentBlockPosition;
        if (x >= from + Pitch / 2)
            _currentBlockPosition++;
        else if (x <= from - Pitch / 2)
            _currentBlockPosition--;
        else
            return;
        _isShowedNext = _isShowedPrev = false;
        // It may have come from afar, past the moment at which this block is due.
        GetBlock(_currentBlockPosition + _activeBlocks)?.Active = false;
        Show(_currentBlockPosition);
    }

    /// <summary>Shows the neighbor on the side of the current block on which the camera is.</summary>
    private void ShowNeighbor(float x)
    {
        var middle = _blockFreeSpace / 2 + Pitch * _currentBlockPosition;
        if (x >= middle && !_isShowedNext)
            TurnOn(_currentBlockPosition + 1, side: 1);
        else if (x < middle && !_isShowedPrev)
            TurnOn(_currentBlockPosition - 1, side: -1);
    }

    private void TurnOn(int place, int side)
    {
        GetBlock(place - side * _activeBlocks)?.Active = false;
        Show(place);
        _isShowedNext = side > 0;
        _isShowedPrev = side < 0;
    }

    private void Show(int place)
    {
        if (GetBlock(place) is not { } block)
            return;
        block.Active = true;
        block.Transform.SetPositionX(Pitch * place);
    }

    /// <summary>The land of one world.</summary>
    /// <param name="subIsland">Lies between two islands.</param>
    internal sealed record BlockItem(Template island, Template subIsland, Template hangar, IslandType islandType);

    private sealed record Block(SceneObject Island, SceneObject SubIsland, SceneObject Hangar);
}
