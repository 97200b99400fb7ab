using Director;
using Playhouse.Games.Shapes;
using static Playhouse.Tests.Games.Shapes.FieldRig;

namespace Playhouse.Tests.Games.Shapes;

public sealed class PieceTests : IDisposable
{
    private readonly FieldRig _rig = new([Pair("circle") + Piece("square", (-3, 3))]);
    private readonly Driver _fingers = new();

    public PieceTests()
    {
        _rig.Field.StartLevel(1);
        _rig.Play(1);
    }

    private Shape Circle => _rig.Shapes.Single(shape => shape.FormId == "circle");
    private Shape Square => _rig.Shapes.Single(shape => shape.FormId == "square");
    private Hole Hole => _rig.Holes.Single();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_shape_snaps_as_soon_as_its_middle_is_over_its_hole()
    {
        _fingers.Carry(new Place(PixelOf(Circle)), new Place(PixelOf(Hole) - (60, 0)));
        _fingers.Play(0.3f);
        Assert.Equal((Vector2)Hole.Transform.Position, (Vector2)Circle.Transform.Position);
    }

    [Theory]
    [InlineData(0.25f, ShapeMode.Drag)]
    [InlineData(0.35f, ShapeMode.Fly)]
    public void A_finger_is_wider_than_a_point(float beside, ShapeMode mode)
    {
        _fingers.Press(new Place(PixelOf(Circle) - ((Circle.Radius + beside) * 100, 0)));
        _fingers.Frame();
        Assert.Equal(mode, Circle.Mode);
    }

    [Theory]
    [InlineData(0.3f, ShapeMode.Fly, 0)]
    [InlineData(0.4f, ShapeMode.Return, 1)]
    public void Let_go_elsewhere_it_glides_back_and_counts_as_missed_unless_it_is_there_already(float away, ShapeMode mode, int misses)
    {
        var (square, home) = (Square, Square.Transform.Position);
        var missed = 0;
        square.MissedEvent.Add(_ => missed++);
        square.OnPointerDown(PixelOf(square));
        square.OnPointerDrag(PixelOf(square) + (away * 100, 0));
        square.OnPointerUp(default);
        Assert.Equal(mode, square.Mode);
        _rig.Play(0.6f);
        Assert.Equal((home, ShapeMode.Fly, misses), (square.Transform.Position, square.Mode, missed));
    }

    [Fact]
    public void Caught_on_its_way_home_it_stays_in_the_finger_and_still_belongs_there()
    {
        var home = Circle.Transform.Position;
        FlyHome();
        var caught = Circle.Transform.Position;
        _fingers.Press(new Place(PixelOf(Circle)));
        _fingers.Play(0.1f);
        Assert.Equal((caught, ShapeMode.Drag), (Circle.Transform.Position, Circle.Mode));
        _fingers.Release();
        _fingers.Play(0.7f);
        Assert.Equal((home, ShapeMode.Fly), (Circle.Transform.Position, Circle.Mode));
    }

    [Fact]
    public void Caught_on_its_way_home_it_fits_into_its_hole_at_once()
    {
        FlyHome();
        _fingers.Drag(new Place(PixelOf(Circle)), new Place(PixelOf(Hole)), seconds: 0.1f);
        _fingers.Frame();
        Assert.Equal((ShapeMode.Fix, Hole), (Circle.Mode, Circle.Hole));
    }

    private void FlyHome()
    {
        _fingers.Drag(new Place(PixelOf(Circle)), new Place(PixelOf(Circle) - (0, 400)));
        _fingers.Play(0.1f);
        Assert.Equal(ShapeMode.Return, Circle.Mode);
    }

    [Theory]
    [InlineData("square", "", "")]
    [InlineData("circle", "Big", "")]
    [InlineData("circle", "", "Red")]
    public void A_hole_of_another_form_size_or_color_refuses_it(string form, string size, string color)
    {
        var missed = 0;
        Circle.MissedEvent.Add(_ => missed++);
        (Hole.FormId, Hole.SizeId, Hole.ColorId) = (form, size, color);
        _fingers.Drag(new Place(PixelOf(Circle)), new Place(PixelOf(Hole)));
        _fingers.Frame();
        _fingers.Frame();
        Assert.Equal((ShapeMode.Return, 1), (Circle.Mode, missed));
    }

    [Fact]
    public void A_tap_that_slips_is_no_miss_even_over_a_wrong_hole_and_shows_the_right_one()
    {
        var (missed, told) = (0, 0);
        Circle.MissedEvent.Add(_ => missed++);
        Circle.TappedEvent.Add(_ => told++);
        Hole.FormId = "square";
        Circle.Transform.Position = Hole.Transform.Position + (0.2f, 0, -1);
        var home = Circle.Transform.Position;

        _fingers.Carry(new Place(PixelOf(Circle)), new Place(PixelOf(Circle) + (45, 0)));
        _fingers.Release();
        _fingers.Play(0.6f);
        Assert.Equal((home, 0, 1, Hole.Scale), (Circle.Transform.Position, missed, told, Hole.LocalScale));

        _fingers.Tap(new Place(PixelOf(Square)));
        _fingers.Play(0.1f);
        Assert.True(Hole.LocalScale > Hole.Scale);
    }

    [Fact]
    public void One_finger_at_a_time_drags_and_another_must_come_down_anew()
    {
        _fingers.Press(new Place(PixelOf(Circle)), finger: 1);
        _fingers.Press(new Place(PixelOf(Square)), finger: 2);
        _fingers.Frame();
        Assert.Equal((ShapeMode.Drag, ShapeMode.Fly), (Circle.Mode, Square.Mode));

        _fingers.Release(finger: 1);
        _fingers.Play(0.2f);
        Assert.Equal((ShapeMode.Fly, ShapeMode.Fly), (Circle.Mode, Square.Mode));
    }

    [Fact]
    public void A_finger_that_lifts_in_a_pause_lets_go_after_it_even_if_the_next_one_is_there()
    {
        var place = new Place(PixelOf(Circle));
        _fingers.Press(place);
        _fingers.Frame();
        _rig.Field.Pause();
        _fingers.Release();
        _fingers.Play(0.1f);
        Assert.Equal(ShapeMode.Drag, Circle.Mode);

        _fingers.Press(new Place(new Vector2(960, 100)));
        _fingers.Play(0.1f);
        _rig.Field.Continue();
        _fingers.Frame();
        Assert.Equal(ShapeMode.Fly, Circle.Mode);
    }

    [Fact]
    public void A_finger_that_comes_too_early_has_the_shape_in_hand_once_it_can_fly()
    {
        _rig.Field.StartLevel(1);
        _rig.Play(0.25f);
        Assert.Equal(ShapeMode.None, Circle.Mode);
        var goal = PixelOf(Circle) + (300, -200);
        _fingers.Carry(new Place(PixelOf(Circle) + (20, 0)), new Place(goal + (20, 0)));
        _fingers.Play(0.5f);
        Assert.Equal(ShapeMode.Drag, Circle.Mode);
        Assert.InRange((PixelOf(Circle) - goal).Length, 0, 1);
    }

    [Fact]
    public void A_used_piece_comes_back_from_the_pool_as_new()
    {
        var pool = _rig.Field.mShapePool!;
        var (used, told) = (Circle, 0);
        used.DisappearEvent.Add(_ => told++);
        used.Disappear();
        pool.Free(used.SceneObject);
        var again = pool.Allocate("circle")!.Get<Shape>()!;
        _rig.Play(1);

        Assert.Same(used, again);
        Assert.Equal((0, ShapeMode.None, again.Scale, ""), (told, again.Mode, again.LocalScale, again.FormId));
        Assert.Null(pool.Allocate("hexagon"));
    }

    [Fact]
    public void A_trail_goes_back_once_nothing_has_it()
    {
        var pool = new ObjectPool { mTemplates = new() { _items = [new("circle", () => new("Trail", new Trail()))] } };
        _rig.Root.Add("Trails", pool);
        var manager = pool.SceneObject.Add(new TrailManager { mPool = pool });
        var trail = manager.CreateTrail("circle")!;
        trail.Source = Circle.Transform;
        _rig.Play(0.1f);
        Assert.Equal((Circle.Transform.Position, true), (trail.Transform.Position, trail.SceneObject.Active));

        trail.Source = null;
        _rig.Play(0.1f);
        Assert.False(trail.SceneObject.Active);
        Assert.Same(trail, manager.CreateTrail("circle"));
    }

    [Fact]
    public void The_editor_keeps_a_place_and_its_distance_from_the_anchor_in_step()
    {
        var editor = new HoleEditor { Anchor = EntityAnchor.TopRight };
        _rig.Root.Add("Edited", at: (8.6f, 4.4f), editor);
        _rig.Play(0.1f);
        Assert.Equal((-1, -1), Rounded(editor.AnchorPosition));

        editor.AnchorPosition = (-2, -3);
        _rig.Play(0.1f);
        Assert.Equal((8, 2), Rounded(editor.Transform.Position + new Vector3(0.4f, -0.4f)));

        static (int, int) Rounded(Vector2 at) => ((int)MathF.Round(at.X), (int)MathF.Round(at.Y));
    }
}
