/*
 * Sends scripted fingers to a draggable toy and checks where it comes to rest and which events it
 * tells. Play reads a script and remembers where each finger is; Send turns world points into
 * pixels through the main camera, which the constructor therefore adds first. The toy's handlers
 * write words into one list, whose order the tests compare. AssertSettlesAt lets the glide finish
 * before it measures.
 */
using System.Globalization;
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class DragAndDropTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private readonly List<string> _heard = [];
    /// <summary>
    /// The last world point of each finger, so that "1 up" needs no place. A finger has to be given
    /// a point before it can be lifted.
    /// </summary>
    private readonly Dictionary<int, Vector2> _fingers = [];
    private readonly Cancellable _toy;

    public DragAndDropTests()
    {
        _host.Root.Add("Camera", new Camera());
        // It starts at a depth of 2, so that a test can see a drag bring it to 0.
        _toy = AddToy((1, 1, 2));
        _toy.OnPointerDownHandle += () => _heard.Add("down");
        // IsDrag is written along with the word because its timing matters: it is still false when
        // the beginning is told and still true when the end is.
        _toy.OnBeginDragHandle += () => _heard.Add($"begin:{_toy.IsDrag}");
        _toy.OnDraggingHandle += () => _heard.Add("drag");
        _toy.OnEndDragHandle += () => _heard.Add($"end:{_toy.IsDrag}");
        _toy.OnPointerUpHandle += () => _heard.Add("up");
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(DragType.ComprehensiveDrag, 4, -1)]
    [InlineData(DragType.HorizontalDrag, 4, 1)]
    [InlineData(DragType.VerticalDrag, 1, -1)]
    public void It_glides_the_way_of_the_finger_as_far_as_its_axis_allows(DragType type, float x, float y)
    {
        _toy._typeOfDrag = type;
        // The finger takes the toy half a unit right of and above its centre and keeps that
        // offset: 4.5 and -0.5 lead to 4 and -1. A locked axis stays at 1.
        Play("1 down 1.5 1.5, 1 move 4.5 -0.5, 1 up");
        _host.Play(0.25f);
        // A quarter of a second later it must still be on its way, which a toy that jumps to the
        // finger would fail.
        Assert.True(Vector2.Distance((x, y), _toy.Transform.Position) > 0.1f);
        AssertSettlesAt(_toy, x, y);
        Assert.Equal(0, _toy.Transform.Position.Z);
    }

    [Theory]
    [InlineData("1 down 1 1, 1 up", "down up", 1)]
    [InlineData("1 down 1 1, 1 move 2 1, 1 move 3 1, 1 up", "down begin:False drag drag end:True up", 3)]
    [InlineData("1 down 1 1, 2 down 0.5 1, 2 move -5 1, 2 up, 1 move 3 1, 1 up", "down begin:False drag end:True up", 3)]
    [InlineData("1 down 1 1, 2 down 0.5 1, 1 up, 2 move 1.5 1, 2 move 2.5 1, 2 up", "down up down begin:False drag end:True up", 2)]
    public void One_finger_at_a_time_holds_it_and_is_told_of(string way, string heard, float x)
    {
        // In the last case the second finger takes over only with its first move after the other
        // has left. It holds the toy at 1.5, half a unit right of its centre, so 2.5 ends at 2.
        Play(way);
        Assert.Equal(heard, string.Join(' ', _heard));
        Assert.False(_toy.IsDrag);
        AssertSettlesAt(_toy, x, 1);
    }

    [Fact]
    public void Two_fingers_drag_two_toys()
    {
        var other = AddToy((-4, 0));
        Play("1 down 1 1, 2 down -4 0, 1 move 2 2, 2 move -5 -3, 1 move 3 3");
        AssertSettlesAt(_toy, 3, 3);
        AssertSettlesAt(other, -5, -3);
    }

    [Fact]
    public void It_keeps_up_with_a_finger_that_moves_in_every_frame()
    {
        _toy._smooth = 0.06f;
        Play("1 down 1 1");
        for (var frame = 1; frame <= 30; frame++)
            Send(1, PointerInputKind.Move, (1 - frame * 0.25f, 1));
        // After 30 frames the finger is at 1 - 7.5 = -6.5, and the toy may trail it by two frames'
        // way at most.
        Assert.InRange(_toy.Transform.Position.X, -6.5f, -6.5f + 2 * 0.25f);
    }

    [Fact]
    public void A_drag_makes_no_garbage()
    {
        var (toy, x) = (AddToy((-4, 0)), -3f);
        Play("1 down -4 0, 1 move -3 0");
        // The drag has already begun, so only its moves are measured. Each call shifts x further,
        // and the toy must settle at whatever x came to.
        Assert.Equal(0, Garbage.Of(() => Send(1, PointerInputKind.Move, (x += 0.1f, 0))));
        AssertSettlesAt(toy, x, 0);
    }

    [Fact]
    public void A_cancelled_drag_moves_no_further_and_has_no_end()
    {
        Play("1 down 1 1, 1 move 2 1");
        _toy.Cancel();
        Play("1 move 5 1, 1 up");
        AssertSettlesAt(_toy, 2, 1);
        Assert.Equal("down begin:False drag up", string.Join(' ', _heard));
        // Cancelling leaves the flag as it was, while the "up" is still told.
        Assert.True(_toy.IsDrag);
    }

    [Theory]
    [InlineData("pointers")]
    [InlineData("toy")]
    public void It_can_be_taken_again_when_it_never_heard_that_the_finger_left(string switchedOff)
    {
        Play("1 down 1 1");
        (Pointers.Enabled, _toy.Enabled) = (switchedOff != "pointers", switchedOff != "toy");
        // This lift goes unheard by the toy, as either the pointers or the toy itself is switched
        // off. Another finger must then be able to take it.
        Play("1 up");
        Pointers.Enabled = _toy.Enabled = true;
        Play("2 down 1 1, 2 move 3 2");
        AssertSettlesAt(_toy, 3, 2);
    }

    private Cancellable AddToy(Vector3 at) => _host.Root.Add("Toy", at, new BoxCollider { Size = (2, 2) }).Add(new Cancellable());

    /// <summary>A frame for each step, like "1 down 2 3" or "1 up": finger, kind and a point of the world.</summary>
    private void Play(string way)
    {
        foreach (var step in way.Split(", ").Select(step => step.Split(' ')))
        {
            var finger = int.Parse(step[0]);
            if (step.Length > 2)
                _fingers[finger] = (Number(step[2]), Number(step[3]));
            Send(finger, Enum.Parse<PointerInputKind>(step[1], ignoreCase: true), _fingers[finger]);
        }

        static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }

    private void Send(int finger, PointerInputKind kind, Vector2 world) => _driver.Send(kind, Camera.Main!.ToScreen(world), finger);

    private void AssertSettlesAt(DragAndDrop toy, float x, float y)
    {
        _host.Play(0.5f);
        Assert.Equal(x, toy.Transform.Position.X, 0.001f);
        Assert.Equal(y, toy.Transform.Position.Y, 0.001f);
        Assert.Empty(_host.Errors);
    }

    private sealed class Cancellable : DragAndDrop
    {
        public void Cancel() => CancelDrag();
    }
}
