using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class WandsTracingTests : WandsTests
{
    private bool _isComplete;

    [Theory]
    [InlineData("circle", 1)]
    [InlineData("star", 1)]
    [InlineData("star", 5)]
    [InlineData("heart", 1)]
    [InlineData("heart", 5)]
    [InlineData("moon", 5)]
    public void A_quick_and_wobbly_trace_completes_a_shape_either_way_round(string shape, int strokes)
    {
        foreach (var (start, way) in ((float, int)[])[(0, 1), (0.37f, -1), (0.8f, 1)])
        {
            Begin(shape);

            Trace(start, way, strokes, wobble: TracingFinger.Wobble);

            PlayUntil(() => _isComplete, seconds: 0.3f);
            Drawing.SceneObject.Destroy();
        }
    }

    [Theory]
    [InlineData("circle", 0)]
    [InlineData("heart", 0.3f)]
    [InlineData("star", 0.5f)]
    [InlineData("moon", 0.95f)]
    public void One_stroke_over_most_of_a_shape_is_not_enough_and_a_second_one_completes_it(string shape, float start)
    {
        Begin(shape);

        Trace(start, share: 0.9f, wobble: TracingFinger.Wobble);
        Trace(start, share: 0.5f);
        Running.Play(0.3f);
        Assert.Equal((false, 0.9f), (_isComplete, MathF.Round(Drawing.GetDrawedLineLength(), 1)));

        Trace(start + 0.88f, share: 0.1f);
        PlayUntil(() => _isComplete, seconds: 0.3f);
    }

    [Theory]
    [InlineData(85, true)]
    [InlineData(95, false)]
    public void A_stroke_starts_near_the_path_or_not_at_all_and_the_hand_comes_again(int aside, bool draws)
    {
        Begin("circle");

        Running.Drag(PlaceAt(0.25f, aside), PlaceAt(0.3f));

        Assert.Equal(draws, PaintedPixels > 0);
        Running.Play(5.7f);
        Assert.True(Drawing._tutorialFinger._hand.Alpha > 0);
    }

    [Fact]
    public void The_hand_waits_from_the_moment_when_the_shape_is_there()
    {
        MakeSheet();
        Running.Press((960, 100));
        Pick(MagicWandType.Green, seconds: 0.1f);
        Running.Release();
        PlayUntil(() => Shape.IsGrown);

        Running.Play(Drawing._tutorialStartDeleay);
        Assert.Equal(0, Drawing._tutorialFinger._hand.Alpha);
        Running.Play(0.8f);
        Assert.True(Drawing._tutorialFinger._hand.Alpha > 0);
    }

    [Fact]
    public void A_finger_that_comes_before_the_shape_draws_once_that_is_there()
    {
        MakeSheet();
        Pick(MagicWandType.Green, seconds: 0);
        Running.Press((960, 540));
        for (var i = 0; i < 40; i++)
            Running.Move((960 + 60 * MathF.Sin(i), 540 + 60 * MathF.Cos(i * 0.7f)), seconds: 0);
        Assert.Equal(0, PaintedPixels);

        Running.Move((1300, 540), seconds: 0.2f);
        Running.Play(0.2f);
        Running.Move((1300, 630), seconds: 0.2f);
        Running.Release();
        Assert.InRange(Drawing.GetDrawedLineLength(), 0.01f, 0.1f);
    }

    [Fact]
    public void A_tap_draws_a_dot_and_many_of_them_a_whole_shape()
    {
        Begin("circle");
        Running.Press(PlaceAt(0));
        Assert.True(PaintedPixels > 0);
        Running.Release();

        for (var place = 0.024f; place < 1; place += 0.024f)
            Running.Tap(PlaceAt(place));
        PlayUntil(() => _isComplete, seconds: 0.3f);
    }

    [Fact]
    public void A_late_frame_does_not_lose_the_path_and_a_jump_across_the_shape_is_ignored()
    {
        Begin("circle");

        Running.Press(PlaceAt(0));
        Running.Move(PlaceAt(0.15f), seconds: 0);
        Running.Move(PlaceAt(0.3f), seconds: 0);
        Running.Release();
        Assert.Equal(0.3f, Drawing.GetDrawedLineLength(), 0.01f);

        Running.Press(PlaceAt(0.5f));
        Running.Move(PlaceAt(0), seconds: 0.2f);
        Running.Release();
        Assert.InRange(Drawing.GetDrawedLineLength(), 0.3f, 0.45f);
    }

    [Fact]
    public void Lost_focus_keeps_what_was_traced()
    {
        Begin("circle");
        Running.Press(PlaceAt(0));
        Running.Move(PlaceAt(0.1f), seconds: 0.2f);
        Running.Move(PlaceAt(0.2f), seconds: 0.2f);
        var painted = PaintedPixels;

        Host.Current.Focus(false);
        Host.Current.Focus(true);
        Running.Move(PlaceAt(0.3f), seconds: 0.2f);
        Running.Release();

        Assert.Equal((painted, 0.2f), (PaintedPixels, MathF.Round(Drawing.GetDrawedLineLength(), 2)));
        Trace(0.2f, share: 0.8f);
        PlayUntil(() => _isComplete, seconds: 0.3f);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0)]
    [InlineData(1)]
    public void The_hand_draws_the_whole_shape_and_any_drag_leaves_only_what_the_child_drew(float begin)
    {
        Begin("circle", begin);
        Running.Drag(PlaceAt(0.5f), PlaceAt(0.55f));
        var own = PaintedPixels;

        Signals.Get<ShowTutorialSignal>().Dispatch();
        Running.Play(4.4f);
        Assert.True(Drawing._tutorialFinger._hand.Alpha > 0);
        Assert.True(PaintedPixels > 0.95f * Shape.FullLength * 100 * 58);

        Running.Carry((1800, 100), (1700, 100));
        Running.Play(0.5f);
        Assert.Equal((own, 0), (PaintedPixels, Drawing._tutorialFinger._hand.Alpha));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stroke_goes_on_where_it_was_when_the_hand_has_come_into_it(bool isHelping)
    {
        Begin("star");
        if (isHelping)
            CallHand();
        Running.Press(PlaceAt(0));
        for (var share = 0f; share < 1; share += 0.01f)
        {
            if (share is > 0.39f and < 0.4f)
                Signals.Get<ShowTutorialSignal>().Dispatch();
            Running.Move(PlaceAt(share), seconds: 0.03f);
        }
        Running.Release();

        PlayUntil(() => _isComplete, seconds: 0.3f);
    }

    [Fact]
    public void A_finger_that_has_lost_the_path_draws_again_once_it_is_back()
    {
        Begin("circle");
        Running.Press(PlaceAt(0));
        Running.Move(PlaceAt(0.2f), seconds: 0.3f);
        Running.Move(PlaceAt(0.4f, aside: 300), seconds: 0.3f);
        Running.Move(PlaceAt(0.6f), seconds: 0.3f);
        for (var share = 0.6f; share < 0.8f; share += 0.01f)
            Running.Move(PlaceAt(share), seconds: 0.03f);
        Running.Release();

        Assert.InRange(Drawing.GetDrawedLineLength(), 0.35f, 0.6f);
    }

    [Theory]
    [InlineData("star", 0.35f)]
    [InlineData("moon", 0.55f)]
    public void A_shape_is_whole_though_the_finger_cuts_a_corner(string shape, float cut)
    {
        Begin(shape);
        Running.Press(PlaceAt(0));
        for (var share = 0f; share < 1.05f; share += 0.01f)
            if (share < cut || share > cut + 0.1f)
                Running.Move(PlaceAt(share % 1), seconds: 0.03f);
        Running.Release();

        PlayUntil(() => _isComplete, seconds: 0.3f);
    }

    [Fact]
    public void Taps_and_drags_beside_the_path_leave_the_hand_to_a_child_who_needs_it_and_a_stroke_goes_on_from_where_it_began()
    {
        Begin("circle");
        CallHand();

        for (var tap = 0; tap < 3; tap++)
            Running.Drag(PlaceAt(0.5f), PlaceAt(0.515f), seconds: 0.2f);
        Running.Drag(PlaceAt(0.5f, aside: 95), PlaceAt(0.6f), seconds: 0.5f);
        Running.Play(0.3f);
        Assert.Equal((1, true), (Drawing._tutorialFinger._hand.Alpha, Drawing.GetDrawedLineLength() < 0));

        Running.Drag(PlaceAt(0.5f), PlaceAt(0.6f), seconds: 0.5f);
        Running.Play(0.4f);
        Assert.Equal((0, 0.1f), (Drawing._tutorialFinger._hand.Alpha, MathF.Round(Drawing.GetDrawedLineLength(), 2)));
    }

    private void CallHand()
    {
        var hand = Drawing._tutorialFinger._hand;
        var caller = Drawing.SceneObject.Add(new HandCaller { _hand = hand, _call = Drawing.StartTutorialImmediately });
        Drawing._caller = caller;
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        caller.ReportFailure();
        Running.Play(4);
    }

    private void Begin(string shape, float tutorialBegin = 0.1f)
    {
        MakeSheet(shape, tutorialBegin);
        _isComplete = false;
        Drawing.CompleteShape.Add(() => _isComplete = true);
        Pick(MagicWandType.Green);
    }
}
