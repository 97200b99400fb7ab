/*
 * Follows the camera's x and changes the layout only when the index of the nearest block changes.
 * The blocks just outside the range then go back to the BlockPool, and gaps within it are filled
 * from there. A block is either placed, in mBlocks, or idle, in mPool, so disposal has to empty
 * both.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Lays out blocks of land around the camera, in the order of their templates, and takes them from a pool.</summary>
public sealed class BlockManager : ResettableComponent
{
    internal Vector3 mOriginPosition;
    internal float mBlockWidth = 80;

    /// <summary>How many blocks there are on each side of the one below the camera.</summary>
    internal int mBlockRange = 1;
    internal SceneObject? mCamera;
    internal SceneObject? mContainer;
    internal Template?[]? _templates;

    private readonly Dictionary<int, SceneObject> mBlocks = [];
    private readonly BlockPool mPool = new();
    /// <summary>
    /// No block has this index, so the first frame lays out the whole range.
    /// </summary>
    private int _blockIndex = int.MinValue;

    public int BlockTypesCount => _templates?.Length ?? 0;

    public int BlockIndex => _blockIndex;

    protected override void OnFrame()
    {
        var way = mCamera.Alive() is { } camera ? camera.Transform.Position.X - mOriginPosition.X : 0;
        var index = IndexAt(way, mBlockWidth);
        if (index == _blockIndex)
            return;
        _blockIndex = index;
        // Giving back comes before filling, so a block can return at once: with range 1 and three
        // templates, going from 0 to 1 frees block -1, and block 2 needs the same template.
        Release(index - mBlockRange - 1);
        Release(index + mBlockRange + 1);
        for (var i = index - mBlockRange; i <= index + mBlockRange; i++)
            if (!mBlocks.ContainsKey(i))
                Allocate(i);
    }

    public SceneObject? GetBlock(int theIndex) => mBlocks.GetValueOrDefault(theIndex);

    /// <summary>The nearest block, halves counting away from the middle.</summary>
    internal static int IndexAt(float way, float width) => (int)((way + (way > 0 ? width : -width) / 2) / width);

    protected override void OnExpose() => _blockIndex = int.MinValue;

    protected override void OnDispose()
    {
        mPool.DestroyAll();
        foreach (var block in mBlocks.Values)
            block.Destroy();
        mBlocks.Clear();
    }

    private void Release(int index)
    {
        if (mBlocks.Remove(index, out var block))
            mPool.Give(block);
    }

    private void Allocate(int index)
    {
        // Without a matching template the index stays a gap, which is tried again at the next
        // change.
        if (mPool.Take(_templates, NameAt(index), mContainer.Alive()) is not { } block)
            return;
        mBlocks.Add(index, block);
        block.Transform.Position = mOriginPosition with { X = mBlockWidth * index };
    }

    private string NameAt(int index)
    {
        if (BlockTypesCount == 0)
            return "";
        // The remainder keeps the sign of the index: with three templates, -1 becomes slot 2.
        var slot = index % BlockTypesCount;
        return _templates![slot < 0 ? slot + BlockTypesCount : slot]?.Key ?? "";
    }
}
