/*
 * Tests piles, waves through a pile and towers of joints without any scene of the game. AddStack
 * and AddPiece build the objects on a bare host and hook their events to _told, which the tests
 * read as a list of words. A stack's own object is also a piece, so one pile can be laid on
 * another. Each wave test uses AddWave instead, whose pieces write their names into the same list.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>Piles on a bare host.</summary>
public sealed class StackTests : IDisposable
{
    /// <summary>
    /// Each piece lies 0.5 higher than the last. The collider grows by 0.5 and moves up by half of
    /// that, so its lower edge stays where it was: -0.5 to 0.5 becomes -0.5 to 1.
    /// </summary>
    private static readonly OverlaidObjectParametersData _steps = new()
    {
        _additionalOffsetPosition = (0, 0.5f),
        _colliderAdditionalOffset = (0, 0.25f),
        _colliderAdditionalSize = (0, 0.5f),
    };

    private readonly TestHost _host = new();
    private readonly List<string> _told = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_pile_that_lands_on_a_pile_is_taken_over_piece_by_piece()
    {
        var (plate, cone) = (AddStack("plate", "a", "b"), AddStack("cone", "c", "d", "e"));
        plate.SetSceneObjectPiece(cone.SceneObject);

        // The cone comes first as a piece of its own, and then what lay on it, in the same order.
        Assert.Equal("a b cone c d e", Names(plate));
        // The cone's own list still names its pieces, although the plate is now their parent.
        Assert.Equal("c d e", Names(cone));
        Assert.Empty(_told);
        Assert.Equal("e", plate.GetLastObject().Name);
        Assert.All(plate.GetObjectsStack().Index(), piece =>
        {
            Assert.Equal(plate.SceneObject, piece.Item.GetMainObject().Parent);
            Assert.Equal((0, 0.5f * (piece.Index + 1)), piece.Item.GetMainObject().Transform.LocalPosition);
        });
        // Six pieces on a box of height 1 give 1 + 6 × 0.5 = 4, and the offset is 6 × 0.25 = 1.5.
        Assert.Equal((1, 4), plate.Get<BoxCollider>()!.Size);
        Assert.Equal((0, 1.5f), plate.Get<BoxCollider>()!.Offset);
    }

    [Theory]
    [InlineData(true, "wrong")]
    [InlineData(false, "overflowed")]
    public void A_pile_that_is_refused_keeps_its_pieces(bool isLocked, string told)
    {
        var (plate, cone) = (AddStack("plate", "a"), AddStack("cone", "c", "d"));
        // The lock sits on the pile that is to be laid down, the limit on the pile that should
        // receive it. The two refusals are told by different events.
        if (isLocked)
            cone.Get<OverlaidStackPiece>()!._canAdditionalToStack = false;
        else
            plate._maxStackSize = 1;
        plate.SetSceneObjectPiece(cone.SceneObject);

        Assert.Equal("a", Names(plate));
        Assert.All(cone.GetObjectsStack(), piece => Assert.Equal(cone.SceneObject, piece.GetMainObject().Parent));
        Assert.Equal([told], _told);
        // The size is that of the one piece "a", so the refused pile has not changed the collider.
        Assert.Equal((1, 1.5f), plate.Get<BoxCollider>()!.Size);
    }

    [Fact]
    public void A_pile_never_lands_on_itself()
    {
        var cone = AddStack("cone", "a");
        cone.SetSceneObjectPiece(cone.SceneObject);
        Assert.Equal("a", Names(cone));
        // The parent shows that the cone was not hung below itself.
        Assert.Equal(_host.Root, cone.SceneObject.Parent);
    }

    /// <summary>
    /// Only the first case fits in all respects. The others fail one at a time: by the identifier,
    /// by lying 3 to the side and so out of reach, and by a plate that is closed.
    /// </summary>
    [Theory]
    [InlineData("right", "Pancakes")]
    [InlineData("wrong", "Soup")]
    [InlineData("wrong", "Pancakes", 3f)]
    [InlineData("wrong", "Pancakes", 0f, true)]
    public void A_dropped_piece_judges_what_is_under_it(string told, string belongsOn, float beside = 0, bool isClosed = false)
    {
        var plate = AddStack("plate");
        plate.SceneObject.Add(new ObjectIdentifier { _identifiersData = CafeId.Pancakes });
        if (isClosed)
            plate.Get<OverlaidStackPiece>()!.DisableOverlay();
        // With distance 0 the cast is a plain circle of radius 0.5 around the piece itself.
        var piece = AddPiece("a", new CircleRayCastTrigger { _circleRayCastData = new() { _maxRayRadius = 0.5f, _maxRayDistance = 0 } });
        piece._correctIdentifiersData = Enum.Parse<CafeId>(belongsOn);
        // Added after the listener from AddPiece, so "right" is told before the piece goes onto
        // the stack and can cause further entries.
        piece._correctBehaviour.Add(piece.SetToStack);
        piece.Transform.Position = (beside, 0.2f);
        _host.Frame();

        piece.CheckPurpose();
        Assert.Equal(told, _told[0]);
        Assert.Equal(told == "right" ? "a" : "", Names(plate));
    }

    /// <summary>
    /// Two pieces are below the minimum of 3, so nothing bounces. With four, the first loop goes 4
    /// 3 2 1 and the second stops one earlier, at 2.
    /// </summary>
    [Theory]
    [InlineData(2, "")]
    [InlineData(4, "4 3 2 1 4 3 2")]
    public void A_wave_goes_down_the_pile_and_leaves_out_the_lowest_each_time(int pieces, string bounces)
    {
        var wave = AddWave(pieces);
        wave.BeginScale();
        // A second start during a running wave must not add another one, so seven bounces are
        // expected and not fourteen.
        wave.BeginScale();
        _host.Play(2);
        Assert.Equal(bounces, string.Join(' ', _told));
    }

    [Fact]
    public void A_wave_can_be_stopped_and_begun_anew()
    {
        var wave = AddWave(3);
        wave.BeginScale();
        // At 0.1 seconds a piece, only "3" has bounced by now. The new wave then starts again from
        // the top with both its loops: 3 2 1 3 2.
        _host.Play(0.15f);
        wave.EndScaling();
        wave.BeginScale();
        _host.Play(2);
        Assert.Equal("3 3 2 1 3 2", string.Join(' ', _told));
    }

    [Fact]
    public void Each_piece_hangs_on_the_one_before_and_is_drawn_over_it()
    {
        var cone = _host.Root.Add("cone", new SortingGroup { Order = 5 }, new Body());
        var tower = cone.Add(new StackAdder());
        var orders = cone.Add(new StackSortingAppender { _sortingGroup = cone.Get<SortingGroup>()! });
        SceneObject[] balls =
            [.. "abc".Select(name => _host.Root.Add($"{name}", new SortingGroup(), new Body(), new HingeJoint(), new JointConfigurator()))];
        foreach (var ball in balls)
        {
            tower.ConfigureAddedStack(ball);
            orders.SetOrder(ball);
        }
        Assert.Equal(["cone", "a", "b"], balls.Select(ball => ball.Get<Joint>()!.Connected!.SceneObject.Name));
        // The first ball takes the cone's own order, 5, and each one after it is one higher.
        Assert.Equal([5, 6, 7], balls.Select(ball => ball.Get<SortingGroup>()!.Order));
    }

    private static string Names(ConfigurableObjectsStack stack) =>
        string.Join(' ', stack.GetObjectsStack().Select(piece => piece.GetMainObject().Name));

    private ConfigurableObjectsStack AddStack(string name, params string[] pieces)
    {
        var thing = AddPiece(name).SceneObject;
        thing.Add(new BoxCollider { Size = (1, 1), IsTrigger = true });
        thing.Add(new BoxColliderConfigurator());
        var stack = thing.Add(new ConfigurableObjectsStack { _overlaidObjectsParametersData = _steps });
        // The collider and its configurator are already there, so the box grows with each of these
        // pieces.
        foreach (var piece in pieces)
            stack.SetValue(AddPiece(piece));
        // Hooked after the filling, so that the pieces put in here are not told and _told starts
        // out empty.
        stack._singlePieceAddedToStack.Add(() => _told.Add("single"));
        return stack;
    }

    private OverlaidStackPiece AddPiece(string name, params ReadOnlySpan<SceneItem> parts)
    {
        var thing = _host.Root.Add(name, parts);
        var piece = thing.Add(new OverlaidStackPiece { _positionSetter = thing.Add(new PutsThere()) });
        piece._correctBehaviour.Add(() => _told.Add("right"));
        piece._wrongBehaviour.Add(() => _told.Add("wrong"));
        piece._overflowed.Add(() => _told.Add("overflowed"));
        return piece;
    }

    private SequencedDelayedAnimationPlayer AddWave(int pieces)
    {
        var wave = _host.Root.Add(new SequencedDelayedAnimationPlayer
        {
            _scaleData = new() { _loops = 2, _oncePieceScaleDuration = 0.1f, _minPiecesInStackForScaling = 3 },
        });
        // The lowest piece is "1" and the top one has the highest number, which makes the order of
        // the bounces readable.
        for (var i = 1; i <= pieces; i++)
            wave.SetValue(_host.Root.Add($"{i}", new Bounces { _told = _told }));
        return wave;
    }

    /// <summary>
    /// Sets the place at once instead of moving there, so positions can be checked without playing
    /// any time.
    /// </summary>
    private sealed class PutsThere : Component, IPositionSetter
    {
        public void SetPosition(Vector2 position) => Transform.LocalPosition = position;
    }

    /// <summary>
    /// Stands in for the visible bounce by writing the piece's name into the shared list. _told
    /// must be set when it is made, since SetScale uses it without a check.
    /// </summary>
    private sealed class Bounces : Component, ISmoothScalingBehaviour
    {
        internal List<string> _told = null!;

        public void SetScale() => _told.Add(SceneObject.Name);

        public void EndScaling() { }
    }
}
