using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ReactionTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly CancellationTokenSource _cancelling = new();
    private readonly SceneObject _toy;
    private int _completed;

    public ReactionTests() => _toy = _host.Root.Add("Toy");

    public void Dispose()
    {
        _cancelling.Dispose();
        _host.Dispose();
    }

    [Theory]
    [InlineData(typeof(SequentialPlaybackAsync), 4)]
    [InlineData(typeof(SequentialPlaybackForUIAsync), 4)]
    [InlineData(typeof(ParallelPlaybackAsync), 3)]
    public void A_player_is_done_when_its_pieces_are(Type kind, float seconds)
    {
        var player = (BasePlaybackAsync)Activator.CreateInstance(kind)!;
        player._visualizers = [Pause(1), Pause(3)];
        player._onComplete.Add(() => _completed++);
        var playing = _toy.Add(player).Play(_cancelling.Token);
        _host.Play(seconds - 0.1f);
        Assert.Equal((false, 0), (playing.IsCompleted, _completed));
        _host.Play(0.2f);
        Assert.Equal((true, 1), (playing.IsCompletedSuccessfully, _completed));
    }

    [Fact]
    public void An_error_in_one_piece_lets_those_beside_it_play()
    {
        var player = _toy.Add(new ParallelPlaybackAsync { _visualizers = [new Broken(), Pause(1)] });
        player._onComplete.Add(() => _completed++);
        var playing = player.Play(_cancelling.Token);
        _host.Play(0.9f);
        Assert.False(playing.IsCompleted);
        _host.Play(0.2f);
        Assert.Equal((true, 0), (playing.IsFaulted, _completed));
    }

    [Theory]
    [InlineData(false, 1, 1.5f, 1.5f, 3)]
    [InlineData(false, 2, 0.5f, 3, 3)]
    [InlineData(true, 1, 2, 1.5f, 6)]
    public void A_sequence_gives_each_step_an_equal_share_of_its_time(bool isRelative, int loops, float underWay, float seconds, float end)
    {
        var moving = _toy.Add(new SequencedMoverAsync { _sequenceData = ThreeSteps(isRelative, loops) }).Visualize(_cancelling.Token);
        _host.Play(0.75f);
        Assert.Equal(underWay, _toy.Transform.LocalPosition.X, 0.05f);
        _host.Play(seconds - 0.75f + 0.05f);
        Assert.Equal((end, true), (_toy.Transform.LocalPosition.X, moving.IsCompletedSuccessfully));
    }

    [Fact]
    public void A_movement_of_a_figure_is_a_piece_as_long_as_its_clip()
    {
        var hopping = _toy.Add(new ClipPlayerAsync { _clip = Movements.Hop }).Visualize(_cancelling.Token);
        _host.Play(Movements.Hop.Length - 0.1f);
        Assert.Equal((true, false), (_toy.Get<ClipPlayer>()!.IsPlaying, hopping.IsCompleted));
        _host.Play(0.2f);
        Assert.Equal((false, true), (_toy.Get<ClipPlayer>()!.IsPlaying, hopping.IsCompletedSuccessfully));
    }

    [Theory]
    [InlineData(0.7f)]
    [InlineData(2)]
    public void A_mover_glides_back_to_the_place_that_it_was_told_to_keep(float seconds)
    {
        _toy.Transform.LocalPosition = (-2, 1, 5);
        var mover = _toy.Add(new SequencedMoverAsync { _sequenceData = ThreeSteps() });
        mover.SetCurrentPositionAsInit();
        mover.Visualize(_cancelling.Token).Forget();
        _host.Play(seconds);
        var farthest = _toy.Transform.LocalPosition.X;
        mover.ResetToDefault();
        _host.Play(0.5f);
        Assert.True(_toy.Transform.LocalPosition.X < farthest);
        _host.Play(1.1f);
        Assert.Equal(new Vector3(-2, 1, 0), _toy.Transform.LocalPosition);
    }

    /// <summary>All go 3 to the right in 1.5 seconds.</summary>
    [Theory]
    [InlineData("steps")]
    [InlineData("jump")]
    [InlineData("hand")]
    public void Cut_short_a_movement_leaves_its_thing_and_is_no_error(string kind)
    {
        foreach (var cut in (string[])["never", "cancelled", "ended", "removed", "destroyed"])
        {
            var (toy, completed) = (_host.Root.Add("Toy"), 0);
            using var cancelling = new CancellationTokenSource();
            var (visualizer, end) = AddMovement(toy, kind, () => completed++);
            var moving = visualizer.Visualize(cancelling.Token);
            _host.Play(0.7f);
            var at = toy.Transform.Position.X;
            Assert.InRange(at, 0.5f, 2.9f);

            if (cut == "cancelled")
                cancelling.Cancel();
            else if (cut == "ended")
                end?.Invoke();
            else if (cut == "removed")
                ((Component)visualizer).DestroyComponentNow();
            else if (cut == "destroyed")
                toy.Destroy();
            _host.Play(1);

            var isWhole = cut == "never" || (cut == "ended" && end == null);
            Assert.Equal(isWhole ? 3 : at, toy.Transform.Position.X, 0.05f);
            Assert.True(moving.IsCompletedSuccessfully);
            if (kind == "jump")
                Assert.Equal(isWhole ? 1 : 0, completed);
        }
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_cancelled_pause_ends_the_whole_player()
    {
        var player = _toy.Add(new SequentialPlaybackAsync { _visualizers = [Pause(1), Pause(1)] });
        player._onComplete.Add(() => _completed++);
        var playing = player.Play(_cancelling.Token);
        _host.Play(0.5f);
        _cancelling.Cancel();
        _host.Frame();
        Assert.Equal((true, 0), (playing.IsCanceled, _completed));
    }

    [Fact]
    public void Answers_that_were_chosen_together_react_one_after_the_other_without_those_that_are_gone()
    {
        var provider = _toy.Add(new TaskVisualIdentifierProvider { _rootTransform = _toy.Transform });
        var answer = new VisualIdentifierData(1, new Template("Answer", MakeAnswer));
        provider.InitialProvider(new VisualBaseGameplayData(answer, answer, answer));
        var answers = _toy.Transform.Children.Select(thing => thing.SceneObject).ToArray();
        answers[1].DestroyNow();

        var together = new VisualIdentifiersCollection([.. answers.Select(thing => new VisualIdentifier(thing.StableId, []))]);
        var reactions = _toy.Add(new ByVisualIdentifiersProvider { _visualizationProvider = provider }).GetActionVisualizers(together);
        reactions.Correct(_cancelling.Token).Forget();

        Assert.Equal((true, false), (IsReacting(0), IsReacting(2)));
        _host.Play(1.1f);
        Assert.Equal((false, true), (IsReacting(0), IsReacting(2)));

        bool IsReacting(int index) => answers[index].Get<TaskActionVisualizer>()!.IsReacting;
    }

    private static SceneObject MakeAnswer()
    {
        var answer = new SceneObject("Answer", new TaskActionInvoker());
        answer.AddReactions(right: [new WaiterAsync { _durationData = new DurationData { _duration = 1 } }], wrong: []);
        return answer;
    }

    private static SequenceData ThreeSteps(bool isRelative = false, int loops = 1) => new()
    {
        _duration = 1.5f,
        _vector3values = [(1, 0), (2, 0), (3, 0)],
        _isRelative = isRelative,
        _loopsCount = loops,
    };

    private (IVisualizer Visualizer, Action? End) AddMovement(SceneObject toy, string kind, Action completed)
    {
        if (kind == "steps")
            return (toy.Add(new SequencedMoverAsync { _sequenceData = ThreeSteps() }), null);
        if (kind == "jump")
        {
            var jumper = toy.Add(new JumperAsync { _jumpData = new JumpData { _duration = 1.5f } });
            jumper._jumpCompleted.Add(completed);
            jumper.SetPosition((3, 0));
            return (jumper, jumper.EndJump);
        }
        var hand = _host.Root.Add("Hand", at: (3, 0));
        var mover = toy.Add(new MoverToCharacter { _duration = 1.5f });
        mover.SetTargetByObject(_host.Root.Add("Bear", new TransformProvider { _target = hand.Transform }).Add("Paw"));
        return (mover, mover.EndMoving);
    }

    private WaiterAsync Pause(float seconds) => _toy.Add(new WaiterAsync { _durationData = new DurationData { _duration = seconds } });

    private sealed class Broken : IVisualizer
    {
        public Task Visualize(CancellationToken cancellation) => throw new InvalidOperationException("torn");
    }
}
