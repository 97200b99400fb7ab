/*
 * Checks the ready movements in Movements as a set: which one a state's name suggests, that those
 * which end leave the figure as drawn, and that loops close. Several tests run over Movements.All,
 * so a new movement is checked without being added here.
 */
namespace Stage.Tests;

public sealed class MovementTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Prefixes, underscores, digits and endings around the telling word do not matter, and neither
    /// does its case. A name that says nothing, such as Xyz, gives "hop".
    /// </summary>
    [Theory]
    [InlineData("Happy2", "cheer")]
    [InlineData("idle_long", "idle")]
    [InlineData("Gull_Idle", "idle")]
    [InlineData("TapReaction", "laugh")]
    [InlineData("LaughShort", "laugh")]
    [InlineData("Penguin_FellDown", "fall")]
    [InlineData("LookUp4x3", "look-up")]
    [InlineData("MoveLeft", "walk")]
    [InlineData("Hide", "vanish")]
    [InlineData("BeginCircleShow", "appear")]
    [InlineData("Eats", "eat")]
    [InlineData("End", "cheer")]
    [InlineData("Pearl_IdleOpened", "idle")]
    [InlineData("Scary1", "surprise")]
    [InlineData("Dressing_No", "shake")]
    [InlineData("Default", "still")]
    [InlineData("Xyz", "hop")]
    public void The_name_of_a_state_suggests_a_movement(string state, string movement) =>
        Assert.Equal(movement, Movements.Nearest(state).Name);

    [Fact]
    public void A_movement_that_ends_leaves_the_figure_as_it_was_drawn()
    {
        // Loops have no end to check, and clips that stay at their end are meant to keep another
        // pose.
        foreach (var clip in Movements.All.Where(c => !c.Loops && !c.StaysAtEnd))
        {
            var player = new ClipPlayer();
            var figure = _host.Root.Add(Figures.Bear(player));
            var drawn = Figures.PoseOf(figure);
            player.Play(clip, 0);
            _host.Play(clip.Length / 2);
            var middle = Figures.PoseOf(figure);
            // The extra 0.05 seconds carry the player safely past the last key.
            _host.Play(clip.Length / 2 + 0.05f);

            Assert.True(Figures.PoseOf(figure) == drawn, $"{clip} ends in another pose");
            // Halfway, the pose must differ from the drawn one, so that a clip without effect does
            // not pass. Still and Blinking are let off.
            Assert.True(middle != drawn || clip == Movements.Still || clip == Movements.Blinking, $"{clip} moves nothing");
            figure.DestroyNow();
        }
        Assert.Empty(_host.Errors);
    }

    /// <summary>
    /// A thing whose only part is a leg or a wheel stays on the ground; one with just a fin moves
    /// as a whole.
    /// </summary>
    [Theory]
    [InlineData("fin", true)]
    [InlineData("leg-left", false)]
    [InlineData("wheel-front", false)]
    public void What_has_no_head_nods_as_a_whole_unless_it_stands_on_something(string part, bool moves)
    {
        var player = new ClipPlayer();
        var figure = _host.Root.Add(new SceneObject("Thing", new SceneObject(part), player));
        player.Play(Movements.Nod, 0);
        _host.Play(0.28f);

        // Everything starts at height 0, so any other height in the middle of the nod comes from
        // the movement.
        Assert.Equal(moves, figure.Find(part)!.Transform.Position.Y != 0);
    }

    [Fact]
    public void A_loop_ends_where_it_begins()
    {
        foreach (var track in Movements.All.Where(c => c.Loops).SelectMany(c => c.Numbers.Select(n => (Clip: c, Number: n))))
        {
            var piece = 0;
            var (first, last) = (track.Number.At(0, ref piece), track.Number.At(track.Clip.Length, ref piece));
            // The remainder lets a full turn count as closed: from 0 to -360 the difference is
            // 360, which leaves 0.
            Assert.True(MathF.Abs(first - last) % 360 < 0.001f, $"{track.Clip} jumps at {track.Number.Part}");
        }
    }
}
