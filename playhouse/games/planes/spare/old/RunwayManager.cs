/*
 * Keeps a window of road blocks around the plane and decides which of them stand up. In each frame
 * OnFrame turns the plane's place into BlockIndex, then opens the road, closes it or lets the
 * delay run down. The setters of BlockIndex and VisibleRange only mark what has changed;
 * OnUpdateState acts on the marks, first filling the window, then showing or hiding its blocks.
 * Blocks in use are in mBlocks under their index, and those that leave the window go back to
 * mPool.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes.Old;

/// <summary>Lets a road rise out of land and water ahead of a plane that flies low, and sink again when it climbs.</summary>
public sealed class RunwayManager : StateComponent
{
    internal Vector3 mOriginPosition;
    internal float mBlockWidth = 80;
    internal int mBlockRange = 2;

    // Heights over the origin.
    internal float mActivationY = -3;
    internal float mDeactivationY = -3;

    /// <summary>How many blocks ahead of the plane the road begins.</summary>
    internal int mActivationDistance = 3;

    /// <summary>Seconds after it has closed until it may open again.</summary>
    internal float mActivationDelay = 3;
    internal SceneObject? mContainer;

    /// <summary>The piece for land, and the one for water.</summary>
    internal Template?[] _templates = [];

    /// <summary>
    /// Stands for no visible block, as its index is far from where a plane gets.
    /// </summary>
    private static readonly RangeI _nowhere = new(int.MinValue, int.MinValue);

    private readonly Dictionary<int, RunwayBlock> mBlocks = [];
    private readonly BlockPool mPool = new();
    private int _waterLayer = ObjectLayers.Everything;
    private bool mVisibility;
    private float mActivationTime;
    private bool _invalidBlocks;
    private bool _invalidVisibleRange;
    private bool _immediatelyUpdateFlag;

    public int BlockIndex
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            _invalidBlocks = true;
            InvalidateState();
        }
    } = int.MinValue;

    public RangeI VisibleRange
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            _invalidVisibleRange = true;
            InvalidateState();
        }
    }

    protected override void OnWake()
    {
        _waterLayer = ObjectLayers.Mask("Water");
        base.OnWake();
    }

    protected override void OnEnable() => Redraw();

    protected override void OnFrame()
    {
        var plane = PlaneData.instance?.currentPlaneBehaviour?.Transform;
        var place = (plane?.Position ?? Vector3.Zero) - mOriginPosition;
        BlockIndex = BlockManager.IndexAt(place.X, mBlockWidth);
        // Open runs again in each low frame, which is how the range follows the plane. Close runs
        // once, since it clears mVisibility. The delay runs down only in frames that do neither,
        // so after closing, such frames must add up to mActivationDelay before the road can open,
        // even if the plane is low again at once.
        if (place.Y < mActivationY && mActivationTime <= 0)
            Open(goesRight: plane == null || (plane.LocalRotation * Vector3.Right).X > 0);
        else if (place.Y > mDeactivationY && mVisibility)
            Close();
        else
            mActivationTime -= Clock.FrameTime;
        base.OnFrame();
    }

    /// <summary>The next change is seen without a movement.</summary>
    public void SetImmediatelyUpdateFlag() => _immediatelyUpdateFlag = true;

    protected override void OnExpose()
    {
        base.OnExpose();
        BlockIndex = int.MinValue;
        VisibleRange = RangeI.Zero;
        // Has to come after the two assignments, because their setters raise the flags that are
        // cleared here.
        mVisibility = _invalidBlocks = _invalidVisibleRange = _immediatelyUpdateFlag = false;
    }

    protected override void OnDispose()
    {
        // The pool doesn't hold the blocks in use, so these are destroyed on their own.
        mPool.DestroyAll();
        foreach (var block in mBlocks.Values)
            block.SceneObject.Destroy();
        mBlocks.Clear();
    }

    protected override void OnUpdateState()
    {
        // New blocks have no state yet, so a rebuild is followed by UpdateVisibility even if the
        // range is the same. When nothing is marked, the early return also leaves a waiting
        // _immediatelyUpdateFlag for the next change.
        if (_invalidBlocks)
            RebuildBlocks();
        else if (!_invalidVisibleRange)
            return;
        _invalidBlocks = _invalidVisibleRange = false;
        UpdateVisibility();
    }

    /// <summary>Its end ahead goes on with the plane, the other one stays where it was opened.</summary>
    private void Open(bool goesRight)
    {
        // With a distance of 3, opening to the right at block 10 gives the range 13 to 13, and at
        // block 12 it has grown to 13 to 15. To the left, block 10 gives 7 to 7, and block 8 then
        // gives 5 to 7. mVisibility is read before it is set, as it tells a new road from one that
        // goes on.
        var ahead = BlockIndex + (goesRight ? mActivationDistance : -mActivationDistance);
        var range = mVisibility ? VisibleRange : new RangeI(ahead, ahead);
        mVisibility = true;
        VisibleRange = goesRight ? range with { Max = ahead } : range with { Min = ahead };
    }

    private void Close()
    {
        mVisibility = false;
        mActivationTime = mActivationDelay;
        VisibleRange = _nowhere;
    }

    private void RebuildBlocks()
    {
        // Only the neighbours just outside the window are given back. With a range of 2, a step
        // from block 10 to 11 releases 8, tries 14 in vain and allocates 13.
        Release(BlockIndex - mBlockRange - 1);
        Release(BlockIndex + mBlockRange + 1);
        for (var i = BlockIndex - mBlockRange; i <= BlockIndex + mBlockRange; i++)
            if (!mBlocks.ContainsKey(i))
                Allocate(i);
    }

    private void Release(int index)
    {
        if (!mBlocks.Remove(index, out var block))
            return;
        mPool.Give(block.SceneObject);
        block.Dispose();
    }

    private void Allocate(int index)
    {
        var place = mOriginPosition with { X = mBlockWidth * index };
        // If no block can be had, the index stays out of mBlocks, and the next rebuild tries it
        // again.
        if (mPool.Take(_templates, GetTemplateName(place), mContainer.Alive())?.Get<RunwayBlock>() is not { } block)
            return;
        block.Expose();
        mBlocks.Add(index, block);
        block.Transform.Position = place;
    }

    private string GetTemplateName(Vector2 place)
    {
        // The slot is 1 where the query finds a collider on the water layer, otherwise 0. A
        // missing template gives an empty name.
        var slot = ColliderQuery.Topmost(place, _waterLayer) != null ? 1 : 0;
        return _templates.ElementAtOrDefault(slot)?.Key ?? "";
    }

    private void UpdateVisibility()
    {
        // Taken once for the whole pass, so all blocks change in the same manner and the next
        // change is animated again.
        var isAtOnce = _immediatelyUpdateFlag;
        _immediatelyUpdateFlag = false;
        foreach (var (index, block) in mBlocks)
            Show(block, VisibleRange.Contains(index), isAtOnce);
    }

    private static void Show(RunwayBlock block, bool isShown, bool isAtOnce)
    {
        if (isShown && isAtOnce)
            block.ImmediatelyShow();
        else if (isShown)
            block.Show();
        else if (isAtOnce)
            block.ImmediatelyHide();
        else
            block.Hide();
    }
}
